/**
 * Numbers are written alike in every language: 1,234,567.5. Written by hand, since the platform's own
 * number formats take longer to load than all the rest of a screen, and some take the device's digits.
 */
export function formatNumber(value: number, mostDecimals = 3) {
  const rounded = Number.isFinite(value) ? Number(value.toFixed(mostDecimals)) : 0;
  const [whole, decimals] = String(rounded || 0).split('.');
  return whole!.replace(/\B(?=(\d{3})+$)/g, ',') + (decimals ? `.${decimals}` : '');
}

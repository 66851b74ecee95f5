/** Whether a field says yes or names an amount. The server writes some of its zeros as "0.00". */
export function saysYes(value: unknown) {
  if (typeof value !== 'string') return !!value;
  const text = value.trim();
  return text !== '' && text.toLowerCase() !== 'false' && Number(text) !== 0;
}

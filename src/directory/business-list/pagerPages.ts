/** The numbers on a pager. Those behind the gap are left out, but for the last one. */
export function getPages(current: number, last: number): (number | 'gap')[] {
  if (last <= 1) return [];
  const start = last <= 4 ? 1 : Math.max(1, current - 1);
  const end = Math.min(start + 3, last);
  const pages = Array.from({ length: end - start + 1 }, (_, i) => start + i);
  return end < last ? [...pages, 'gap', last] : pages;
}

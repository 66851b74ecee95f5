/** A name for an order, by which the server knows a repeated one. */
export function createOrderKey(kind: string, now = Date.now, random = Math.random) {
  const time = Math.max(0, now()).toString(36);
  return `${kind}-${time}-${randomPart(random)}${randomPart(random)}`.slice(0, 80);
}

export const createOrderGroupIdempotencyKey = (now = Date.now, random = Math.random) =>
  createOrderKey('mobile-group', now, random);

const randomPart = (random: () => number) => {
  const value = Math.min(Math.max(Number(random()) || 0, 0), 0.999999999);
  return Math.floor(value * 0xffffffff)
    .toString(36)
    .padStart(7, '0');
};

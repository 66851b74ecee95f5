import type { MessageKey, TextLookup } from '@/i18n/i18n';

const KNOWN = new Map<string, MessageKey>([
  ['motorcycle', 'explore.motorcycle'],
  ['motorbike', 'explore.motorcycle'],
  ['scooter', 'explore.scooter'],
  ['bicycle', 'explore.bicycle'],
  ['car', 'explore.car'],
  ['van', 'explore.van'],
  ['truck', 'explore.truck'],
]);

/** The server names a driver's vehicle in English. Any other word stays as it is. */
export function nameVehicle(vehicle: string, text: TextLookup) {
  const known = KNOWN.get(vehicle.trim().toLowerCase());
  return known ? text(known) : vehicle;
}

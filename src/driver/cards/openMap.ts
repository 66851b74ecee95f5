import type { OrderCustomer } from '@/core/records/order';
import { openMapSearch } from '@/platform/mapLinks';

type Place = Pick<OrderCustomer, 'position' | 'address'>;

/** What a map service is asked for: the point where it is known, else the address. */
export const findMapQuery = ({ position, address }: Place) =>
  position ? `${position.latitude},${position.longitude}` : address;

/** A device that can open neither a map nor a web page has nothing to offer instead. */
export const openMap = (place: Place) => {
  const query = findMapQuery(place);
  if (query) void openMapSearch(query).catch(() => undefined);
};

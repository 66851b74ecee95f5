import { normalizePositiveId } from '@/core/records/positiveId';
import type { SavedAddress } from '@/core/records/savedAddress';
import { locate } from '@/platform/locate';
import { kilometresBetween, type Position } from '@/platform/position';

const NEAR_METERS = 200;

interface Facts {
  /** Where the phone is, as far as it may tell. */
  position: Position | null;
  lastOrderAddressId: unknown;
}

/**
 * Where an order most likely goes: to a place where the customer is, else to where the last order
 * went, else to their default address.
 */
export const chooseCheckoutAddress = (addresses: SavedAddress[], facts: Facts) =>
  findNearestAddressForLocation(addresses, facts.position) ??
  findAddress(addresses, facts.lastOrderAddressId) ??
  addresses.find((address) => address.is_default) ??
  addresses[0] ??
  null;

export function findAddress(addresses: SavedAddress[], addressId: unknown) {
  const id = normalizePositiveId(addressId);
  return id ? addresses.find((address) => normalizePositiveId(address.id) === id) : undefined;
}

/** Of two at the same distance, the first. */
export function findNearestAddressForLocation(
  addresses: SavedAddress[],
  position: Position | null | undefined,
  radius = NEAR_METERS,
) {
  let nearest: SavedAddress | null = null;
  let shortest = Infinity;
  for (const address of addresses) {
    const distance = distanceMeters(position, getAddressCoordinates(address));
    if (distance > radius || distance >= shortest) continue;
    nearest = address;
    shortest = distance;
  }
  return nearest;
}

/** Infinity when one of the places isn't known. */
export const distanceMeters = (from?: Position | null, to?: Position | null) =>
  from && to ? kilometresBetween(from, to) * 1000 : Infinity;

export const getAddressCoordinates = (address: SavedAddress | null | undefined) =>
  address?.position ?? null;

/** Where the phone is. Nobody is asked for a permission, and nobody waits long. */
export const getCurrentLocationForAddressSelection = () => locate({ asks: false, last: 'first' });

// No screen calls what follows yet.

export const getSelectedAddressCoordinates = getAddressCoordinates;

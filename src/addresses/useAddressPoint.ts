import { useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import { useLocale } from '@/i18n/LocaleProvider';
import { useKeptState } from '@/kit/keptState';
import { findFix } from '@/platform/locate';
import { offersLocation } from '@/platform/location';
import type { Position } from '@/platform/position';

import { reverseGeocode, waitForRest } from './geocoding';

/** Erbil. */
const DEFAULT_MAP_CENTER: Position = { latitude: 36.191113, longitude: 44.009167 };

/** Where a simulated phone is until it is told something else. */
const SIMULATOR_DEFAULT_LOCATION: Position = { latitude: 37.785834, longitude: -122.406417 };

/** In metres. Whom a phone finds no better than that has to check the pin, or it's for another street. */
const ROUGH = 200;

export type LocationStatusName =
  'idle' | 'detecting' | 'selected' | 'rough' | 'denied' | 'simulator';

interface AddressPoint {
  position: Position;
  /** Whether it is where the customer wants to be served, and not just where the map begins. */
  chosen: boolean;
  /** What the place is called, where that is known without asking. */
  name: string;
  status: LocationStatusName;
}

const NOWHERE: AddressPoint = {
  position: DEFAULT_MAP_CENTER,
  chosen: false,
  name: '',
  status: 'idle',
};

/**
 * The point of an address, and what the place is called. It is chosen on the map, by a search, or by
 * asking the device where it is.
 */
export function useAddressPoint(saved?: { position?: Position; name: string }) {
  const { locale } = useLocale();
  const [point, setPoint] = useKeptState<AddressPoint>('point', {
    ...NOWHERE,
    ...saved,
    position: saved?.position ?? DEFAULT_MAP_CENTER,
    chosen: !!saved?.position,
  });
  const { position, chosen, name, status } = point;

  const { data: found = '' } = useQuery({
    queryKey: ['place-name', position, locale],
    async queryFn({ signal }) {
      await waitForRest(signal);
      return reverseGeocode(position, locale);
    },
    enabled: chosen && !name,
  });

  /** Counts what the customer chose. An answer to a question from before that comes too late. */
  const picks = useRef(0);
  /** Something that takes its time, unless the customer chooses a point meanwhile. */
  async function unlessPicked<T>(answer: Promise<T>, apply: (answer: T) => void) {
    const before = picks.current;
    const answered = await answer;
    if (picks.current === before) apply(answered);
  }

  function applySelectedLocation(picked: Position, known = '') {
    picks.current += 1;
    setPoint({ position: picked, chosen: true, name: known, status: 'selected' });
  }

  function requestUserLocation() {
    if (!offersLocation) return setPoint((earlier) => ({ ...earlier, status: 'denied' }));
    // A search that is still under way is no longer what the customer wants.
    picks.current += 1;
    setPoint((earlier) => ({ ...earlier, status: 'detecting' }));
    return unlessPicked(findFix(), (fix) => {
      if (!fix) return setPoint((earlier) => ({ ...earlier, status: 'denied' }));
      const { accuracy, ...found } = fix;
      if (isIosSimulatorDefaultLocation(found)) {
        return setPoint({ ...NOWHERE, status: 'simulator' });
      }
      const isRough = !!accuracy && accuracy >= ROUGH;
      const status = isRough ? 'rough' : 'selected';
      setPoint({ position: found, chosen: !isRough, name: '', status });
    });
  }

  return {
    position,
    chosen,
    status,
    /** What the map calls the place; empty while nobody knows. */
    detected: name || (chosen ? found : ''),
    applySelectedLocation,
    requestUserLocation,
    unlessPicked,
  };
}

function isIosSimulatorDefaultLocation({ latitude, longitude }: Position) {
  const { latitude: north, longitude: east } = SIMULATOR_DEFAULT_LOCATION;
  return Math.abs(latitude - north) < 0.0005 && Math.abs(longitude - east) < 0.0005;
}

/*
 * Asks for permission each time the map opens, looks for the user once it is granted, and keeps
 * the position in state. `press` serves the location button and works from what that first step
 * has left behind.
 */
import { useEffect, useState } from 'react';

import { offerSettings } from '@/core/chrome/offerSettings';
import { showAlert } from '@/core/chrome/showAlert';
import { useText } from '@/i18n/LocaleProvider';
import { locate } from '@/platform/locate';
import { askToLocate, offersLocation } from '@/platform/location';
import type { Position } from '@/platform/position';

/** Where the user is. The device asks them whether it may tell when the map opens. */
export function useOwnPosition(mapIsOpen: boolean) {
  const text = useText();
  const [position, setPosition] = useState<Position>();
  const [allowed, setAllowed] = useState(false);

  async function search() {
    const found = await locate({ last: 'otherwise' });
    // A search that finds nothing leaves the former position in place.
    if (found) setPosition(found);
  }

  useEffect(() => {
    if (!mapIsOpen || !offersLocation) return;
    askToLocate()
      .then((granted) => {
        setAllowed(granted);
        // Returned, so that a failed search also ends in the `catch` below.
        if (granted) return search();
      })
      .catch((error) => console.warn('Error requesting location permission:', error));
  }, [mapIsOpen]);

  /** Brings the user's place, or says why it isn't known. */
  function press(show: (place: Position) => void) {
    if (!offersLocation) {
      return showAlert(text, 'map.locationUnavailableText', 'map.locationUnavailable');
    }
    if (!allowed) {
      return offerSettings(text, text('map.locationRefused'), text('map.locationRefusedText'));
    }
    if (position) show(position);
    else void search();
  }
  return { position, press };
}

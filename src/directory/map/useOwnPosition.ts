import { useEffect, useState } from 'react';

import { showAlert } from '@/core/chrome/showAlert';
import { useText } from '@/i18n/LocaleProvider';
import { showDialog } from '@/platform/dialogs';
import { openAppSettings } from '@/platform/links';
import { locate } from '@/platform/locate';
import { askToLocate, offersLocation } from '@/platform/location';
import type { Position } from '@/platform/position';

/** Where the user is. The device asks them whether it may tell when the map opens. */
export function useOwnPosition(mapIsOpen: boolean) {
  const text = useText();
  const [position, setPosition] = useState<Position>();
  const [allowed, setAllowed] = useState(false);

  async function search() {
    const found = await locate({ asks: false, last: 'otherwise' });
    if (found) setPosition(found);
  }

  useEffect(() => {
    if (!mapIsOpen || !offersLocation) return;
    askToLocate()
      .then((granted) => {
        setAllowed(granted);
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
      return showDialog({
        title: text('map.locationRefused'),
        text: text('map.locationRefusedText'),
        buttons: [
          { text: text('common.cancel'), style: 'cancel' },
          { text: text('navigation.settings'), onPress: () => void openAppSettings() },
        ],
      });
    }
    if (position) show(position);
    else void search();
  }
  return { position, press };
}

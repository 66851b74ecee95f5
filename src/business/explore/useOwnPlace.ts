import { useEffect, useState } from 'react';

import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { onForeground } from '@/platform/appState';
import { openAppSettings } from '@/platform/links';
import { locate } from '@/platform/locate';
import { canAskToLocate, offersLocation } from '@/platform/location';
import type { Position } from '@/platform/position';
import { showToast } from '@/platform/toast';

/** Where the user is, asked for once when the map opens, and again when they wish. */
export function useOwnPlace() {
  const text = useText();
  const [busy, setBusy] = useState(offersLocation);
  const [place, setPlace] = useState<Position | null>();
  /** The user was asked, and still nobody knows. */
  const missing = place === null;

  function show(found: Position | null) {
    setBusy(false);
    // A search that fails leaves the last place.
    setPlace((known) => found ?? known ?? null);
  }
  useEffect(() => {
    if (offersLocation) void locate().then(show);
  }, []);
  useEffect(() => {
    // They can have allowed it in the device's settings.
    if (missing)
      return onForeground(() => void locate({ asks: false }).then((found) => found && show(found)));
  }, [missing]);

  const complain = (title: MessageKey, reason?: MessageKey) =>
    showToast({ kind: 'info', title: text(title), text: reason && text(reason) });

  return {
    position: place ?? undefined,
    busy,
    missing,
    /** Asks again, or opens the settings where the device no longer asks. */
    async enable() {
      if (!offersLocation) return;
      if (!(await canAskToLocate().catch(() => true))) {
        const isOpen = await openAppSettings().catch(() => false);
        if (!isOpen) complain('map.locationRefused', 'map.locationRefusedText');
        return;
      }
      setBusy(true);
      const found = await locate();
      show(found);
      if (!found) complain('map.locationUnavailable');
    },
  };
}

import { offerSettings } from '@/core/chrome/offerSettings';
import type { TextLookup } from '@/i18n/i18n';
import { canAskToLocateInBackground } from '@/platform/backgroundLocation';
import { showDialog } from '@/platform/dialogs';
import {
  askToLocate,
  askToLocateExactly,
  canAskToLocate,
  offersLocation,
} from '@/platform/location';

import {
  getBackgroundPermissionState,
  isBackgroundTrackingSupported,
  requestBackgroundPermissions,
} from '../location/backgroundTracking';
import { showDriverAlert } from '../driverAlert';

/** Whether the driver lets the app know where they are during a shift; there is none without. */
export async function askToBeFollowed(text: TextLookup) {
  if (!offersLocation) return true;
  if (!(await askToLocate().catch(() => false))) {
    const reason = text('delivery.shiftNeedsLocation');
    if (await canAskToLocate().catch(() => true)) showDriverAlert(text, reason);
    else offerSettings(text, text('delivery.deliveryManagement'), reason);
    return false;
  }
  if (!(await askToLocateExactly().catch(() => true))) {
    offerSettings(text, text('delivery.seenRoughly'), text('delivery.exactLocationHint'));
  }
  if (isBackgroundTrackingSupported() && (await getBackgroundPermissionState()) !== 'granted') {
    await askForAlways(text);
  }
  return true;
}

/** The phone's own question says nothing of why, and has its answer on a page of the settings. */
async function askForAlways(text: TextLookup) {
  const title = text('delivery.bgLocationTitle');
  if (!(await canAskToLocateInBackground().catch(() => true))) {
    return offerSettings(text, title, text('delivery.bgLocationLimitedHint'));
  }
  await new Promise<void>((resolve) =>
    showDialog({
      title,
      text: text('delivery.bgLocationExplain'),
      buttons: [{ text: text('delivery.continue'), onPress: resolve }],
      onDismiss: resolve,
    }),
  );
  await requestBackgroundPermissions();
}

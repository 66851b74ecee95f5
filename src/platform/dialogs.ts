import { noteCover } from './cover';
import type { Dialog } from './dialogTypes';
import { openDialog } from './openDialog';

/** What waits for an answer; the first one is open. */
const row: Dialog[] = [];
let closeFirst: (() => void) | undefined;

/**
 * Asks the user something, or tells them. Several stand in a row; what reads like one of them, or is
 * of its kind, comes in its place. The phone's back button answers like the cancel button.
 */
export function showDialog(dialog: Dialog) {
  if (row.some((other) => isSameNotice(other, dialog))) return;
  const place = row.findIndex(({ kind }) => kind && kind === dialog.kind);
  if (place < 0) row.push(dialog);
  else row[place] = dialog;
  if (row[0] === dialog) openFirst();
}

function openFirst() {
  closeFirst?.();
  closeFirst = undefined;
  const [dialog] = row;
  if (!dialog) return;
  const cancel = dialog.buttons.find(({ style }) => style === 'cancel');
  noteCover();
  closeFirst = openDialog(dialog, (button = cancel) => {
    row.shift();
    noteCover();
    openFirst();
    if (button) button.onPress?.();
    else dialog.onDismiss?.();
  });
}

/** Two that say the same and start nothing. */
function isSameNotice(one: Dialog, other: Dialog) {
  const isNotice = [one, other].every(
    ({ buttons, onDismiss }) => !onDismiss && buttons.every(({ onPress }) => !onPress),
  );
  return isNotice && one.title === other.title && one.text === other.text;
}

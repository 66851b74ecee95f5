/*
 * Holds two changes that are sent to the server: the switch sends `is_active` by itself, and the
 * save sends the whole form. After success, both put the result into the kept menu at once and
 * then load it again. After a failure, the menu is loaded again only if no answer came, since the
 * change may have gone through.
 */
import { answerOf } from '@/core/api/answerOf';
import { useServerChange } from '@/core/api/useServerChange';
import { showAlert, showFailure, showMessage } from '@/core/chrome/showAlert';
import type { useDraft } from '@/core/forms/drafts';
import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';

import { loadOwnSettings } from '../loadOwnMenu';
import { saveMenuSettings, saveMenuSettingsForm } from '../ownMenuApi';
import { readOwnSettings } from '../records/menuSettings';
import type { OwnMenu } from '../records/ownMenu';
import { useSavedMenu } from '../useOwnMenu';
import { withReason } from '../withReason';
import {
  isPicked,
  settingsDraftOf,
  writeSettings,
  writeSettingsForm,
  type SettingsDraft,
} from './settingsDraft';

/** Sends the form of a menu's settings, and its switch, which needs no other button. */
export function useSettingsChanges(
  businessId: Id,
  menu: OwnMenu,
  draft: ReturnType<typeof useDraft<SettingsDraft>>,
) {
  const text = useText();
  const { reload, keepSettings } = useSavedMenu(businessId);

  /** Without an answer, it may have been done all the same. */
  const reloadInDoubt = (error: Error) => void (answerOf(error) || reload());

  const status = useServerChange({
    of: ['menu status', businessId],
    // Nothing else of the form goes along, so edits that aren't saved yet stay unsaved when the
    // switch is used.
    send: (by, is_active: boolean) => saveMenuSettings(by, { is_active, business_id: businessId }),
    onDone(_answer, is_active) {
      keepSettings({ is_active });
      void reload();
    },
    onFailed(error) {
      reloadInDoubt(error);
      showFailure(text, error, 'menuSettings.errorSaving');
    },
  });

  const save = useServerChange({
    of: ['menu settings', businessId],
    async send(by, _typed: SettingsDraft) {
      // The settings are loaded afresh before each save, so that the draft is put over what the
      // server has now and not over what was opened.
      const now = await loadOwnSettings(businessId, menu);
      const stored = settingsDraftOf(now.settings, now.own_banner);
      const saved = draft.putOver(stored);
      // The plain body has no banner in it, so a new or removed one needs the form. A picked
      // picture is an object and never equals a stored address.
      await (saved.banner === stored.banner
        ? saveMenuSettings(by, writeSettings(saved, businessId))
        : saveMenuSettingsForm(by, writeSettingsForm(saved, businessId)));
      return saved;
    },
    async onDone(saved, typed) {
      const { banner } = saved;
      // Writing and reading back gives the kept menu the values as they were sent, such as "09:30"
      // for "9:30". A picked banner is shown from its own `uri` until the reload.
      keepSettings(
        readOwnSettings(writeSettings(saved, businessId), {}),
        isPicked(banner) ? banner.uri : banner,
      );
      draft.settle(typed);
      // Awaited, so that the owner hears of the save only after the reload.
      await reload();
      showAlert(text, 'menuSettings.saved');
    },
    onFailed(error) {
      reloadInDoubt(error);
      showMessage(text, withReason(text, error, 'menuSettings.errorSaving'));
    },
  });

  return { status, save };
}

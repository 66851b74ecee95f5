import { useServerChange } from '@/core/api/useServerChange';
import { showAlert, showMessage } from '@/core/chrome/showAlert';
import type { useDraft } from '@/core/forms/drafts';
import { useText } from '@/i18n/LocaleProvider';

import { loadOwnSettings } from '../loadOwnMenu';
import { saveMenuSettings, saveMenuSettingsForm } from '../ownMenuApi';
import { readOwnSettings } from '../records/menuSettings';
import type { OwnMenu } from '../records/ownMenu';
import { useSavedMenu } from '../useOwnMenu';
import { withReason } from '../withReason';
import { joinSettings } from './joinSettings';
import {
  isPicked,
  settingsDraftOf,
  writeSettings,
  writeSettingsForm,
  type SettingsDraft,
} from './settingsDraft';

/** Sends the form of a menu's settings, and its switch, which needs no other button. */
export function useSettingsChanges(
  businessId: string,
  menu: OwnMenu,
  draft: ReturnType<typeof useDraft<SettingsDraft>>,
) {
  const text = useText();
  const { reload, keepSettings } = useSavedMenu(businessId);

  const status = useServerChange({
    of: ['menu status', businessId],
    send: (by, is_active: boolean) => saveMenuSettings(by, { is_active, business_id: businessId }),
    onDone(_answer, is_active) {
      keepSettings({ is_active });
      void reload();
    },
    onFailed: () => showAlert(text, 'menuSettings.errorSaving'),
  });

  const save = useServerChange({
    of: ['menu settings', businessId],
    async send(by, _typed: SettingsDraft) {
      const now = await loadOwnSettings(businessId, menu);
      const stored = settingsDraftOf(now.settings, now.own_banner);
      const joined = await joinSettings(draft.versions(stored), text);
      if (!joined) return null;
      await (joined.banner === stored.banner
        ? saveMenuSettings(by, writeSettings(joined, businessId))
        : saveMenuSettingsForm(by, writeSettingsForm(joined, businessId)));
      return joined;
    },
    async onDone(saved, typed) {
      if (!saved) return;
      const { banner } = saved;
      keepSettings(
        readOwnSettings(writeSettings(saved, businessId), {}),
        isPicked(banner) ? banner.uri : banner,
      );
      draft.settle(typed);
      await reload();
      showAlert(text, 'menuSettings.saved');
    },
    onFailed: (error) =>
      showMessage(text, withReason(text, text('menuSettings.errorSaving'), error)),
  });

  return { status, save };
}

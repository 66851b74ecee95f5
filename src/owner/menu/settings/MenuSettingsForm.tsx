import { useState } from 'react';

import { showAlert, showMessage } from '@/core/chrome/showAlert';
import { FormFoot } from '@/core/forms/FormFoot';
import { typeOver, versionsOf, withoutSaved, type Unsaved } from '@/core/forms/unsaved';
import { watchUser } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { CURRENCY_CODES } from '@/i18n/money';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';
import { LoadFailure } from '@/kit/LoadFailure';
import { ScrollView } from '@/kit/scrolling';
import { Section } from '@/kit/Section';
import { Segments } from '@/kit/Segments';
import { Switch } from '@/kit/Switch';
import { Text } from '@/kit/Text';
import { useOneAtATime } from '@/kit/useOneAtATime';

import { loadOwnSettings } from '../loadOwnMenu';
import { saveMenuSettings, saveMenuSettingsForm } from '../ownMenuApi';
import { readOwnSettings } from '../records/menuSettings';
import type { OwnMenu, OwnSettings } from '../records/ownMenu';
import { useSavedMenu } from '../useOwnMenu';
import { withReason } from '../withReason';
import { BannerField } from './BannerField';
import { DeliveryRules } from './DeliveryRules';
import { joinSettings } from './joinSettings';
import {
  isReadable,
  settingsDraftOf,
  writeSettings,
  writeSettingsForm,
  type SettingsDraft,
} from './settingsDraft';
import { WorkingHours } from './WorkingHours';

/** What isn't saved yet. It outlives a look at another tab or business. */
export interface UnsavedSettings {
  unsaved: Unsaved<SettingsDraft>;
  onChange: (update: (unsaved: Unsaved<SettingsDraft>) => Unsaved<SettingsDraft>) => void;
}

interface Props extends UnsavedSettings {
  businessId: string;
  menu: OwnMenu;
  /** Asks for the settings again. */
  onRetry: () => void;
}

/** On which terms a business takes orders. Nobody edits what couldn't be read: a save would undo it. */
export function MenuSettingsForm({ menu, onRetry, ...editor }: Props) {
  const text = useText();
  return menu.settings ? (
    <SettingsEditor menu={menu} settings={menu.settings} {...editor} />
  ) : (
    <LoadFailure title={text('menuSettings.loadError')} onRetry={onRetry} />
  );
}

interface EditorProps extends UnsavedSettings {
  businessId: string;
  menu: OwnMenu;
  settings: OwnSettings;
}

/** Shows the settings as they are, and over them what was typed, whatever is loaded meanwhile. */
function SettingsEditor({ businessId, menu, settings, unsaved, onChange }: EditorProps) {
  const text = useText();
  const { reload, keepSettings } = useSavedMenu(businessId);
  const [tried, setTried] = useState(false);
  const stored = settingsDraftOf(settings, menu.banner);
  const { typed: draft } = versionsOf(unsaved, stored);
  const change = (changes: Partial<SettingsDraft>) =>
    onChange((before) => typeOver(before, stored, changes));

  const { run: turn, busy: turning } = useOneAtATime(async (is_active: boolean) => {
    const hasChangedHands = watchUser();
    keepSettings({ is_active });
    try {
      await saveMenuSettings({ is_active, business_id: businessId });
      keepSettings({ is_active });
      void reload();
    } catch {
      keepSettings({ is_active: !is_active });
      if (!hasChangedHands()) showAlert(text, 'menuSettings.errorSaving');
    }
  });

  const { run: save, busy } = useOneAtATime(async () => {
    const hasChangedHands = watchUser();
    try {
      const now = await loadOwnSettings(businessId, menu);
      const versions = versionsOf(unsaved, settingsDraftOf(now.settings, now.banner));
      const joined = await joinSettings(versions, text);
      if (!joined) return;
      await (joined.pickedBanner || joined.bannerRemoved
        ? saveMenuSettingsForm(writeSettingsForm(joined, businessId))
        : saveMenuSettings(writeSettings(joined, businessId)));
      keepSettings(readOwnSettings(writeSettings(joined, businessId), {}), joined.banner);
    } catch (error) {
      if (hasChangedHands()) return;
      return showMessage(text, withReason(text, text('menuSettings.errorSaving'), error));
    }
    onChange((before) => withoutSaved(before, unsaved.typed));
    await reload();
    if (!hasChangedHands()) showAlert(text, 'menuSettings.saved');
  });

  function submit() {
    if (isReadable(draft)) return void save();
    setTried(true);
    const areHoursWrong = !isReadable({ ...draft, delivery_rules: [] });
    showAlert(text, areHoursWrong ? 'menuSettings.wrongTime' : 'menuSettings.wrongAmount');
  }

  const { is_active, is_always_open, currency, whatsapp } = draft;
  return (
    <AboveKeyboard>
      <ScrollView contentContainerStyle={{ gap: 12, paddingHorizontal: 16, paddingBottom: 24 }}>
        <Section
          icon="solar:eye-linear"
          title={text('menuSettings.menuStatus')}
          subtitle={text(
            is_active ? 'menuSettings.menuActiveDesc' : 'menuSettings.menuInactiveDesc',
          )}
        >
          <Switch
            text={text(is_active ? 'menuSettings.menuActive' : 'menuSettings.menuInactive')}
            on={is_active}
            disabled={turning || busy}
            onChange={(on) => void turn(on)}
          />
        </Section>
        <BannerField draft={draft} change={change} />
        <Section icon="solar:settings-linear" title={text('menuSettings.general')}>
          <Text preset="label">{text('menuSettings.currency')}</Text>
          <Segments
            label={text('menuSettings.currency')}
            choices={CURRENCY_CHOICES}
            value={currency}
            onChange={(chosen) => change({ currency: chosen })}
          />
          <Field
            latin
            label={text('menuSettings.whatsapp')}
            placeholder="9647501234567"
            keyboardType="phone-pad"
            value={whatsapp}
            onChangeText={(number) => change({ whatsapp: number })}
          />
          <Switch
            text={text('menuSettings.alwaysOpen')}
            on={is_always_open}
            onChange={(on) => change({ is_always_open: on })}
          />
        </Section>
        {is_always_open ? null : (
          <WorkingHours
            days={draft.working_hours}
            onChange={(working_hours) => change({ working_hours })}
            tried={tried}
          />
        )}
        <DeliveryRules
          rules={draft.delivery_rules}
          onChange={(delivery_rules) => change({ delivery_rules })}
          tried={tried}
        />
      </ScrollView>
      <FormFoot>
        {/* A save sends the switch along as the server has it, which may not have heard yet. */}
        <Button text={text('menuSettings.save')} busy={busy} disabled={turning} onPress={submit} />
      </FormFoot>
    </AboveKeyboard>
  );
}

const CURRENCY_CHOICES = CURRENCY_CODES.map((code) => ({ value: code, text: code }));

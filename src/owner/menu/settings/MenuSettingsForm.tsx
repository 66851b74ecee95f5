/*
 * Lets an owner edit the settings of a menu, or offers to load them again when they couldn't be
 * read. The stored settings become a draft, the form checks it, and a save may first ask about
 * prices. The switch that shows or hides the menu goes its own way: it is sent at once, without
 * the save button. The two ways exclude each other, as each is blocked while the other is busy.
 */
import { askFirst } from '@/core/chrome/askFirst';
import { useDraft } from '@/core/forms/drafts';
import { FormFoot } from '@/core/forms/FormFoot';
import { UnsavedNote } from '@/core/forms/UnsavedNote';
import type { Id } from '@/core/records/serverRecord';
import type { MessageKey } from '@/i18n/i18n';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { CURRENCY_CODES } from '@/i18n/money';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';
import { LoadFailure } from '@/kit/LoadFailure';
import { Locked } from '@/kit/Locked';
import { ScrollView } from '@/kit/scrolling';
import { Section } from '@/kit/Section';
import { Segments } from '@/kit/Segments';
import { Switch } from '@/kit/Switch';
import { Text } from '@/kit/Text';
import { useHeldForm } from '@/kit/useForm';

import type { OwnMenu, OwnSettings } from '../records/ownMenu';
import { BannerField } from './BannerField';
import { DeliveryRules } from './DeliveryRules';
import { checkSettings, settingsDraftOf, type SettingsDraft } from './settingsDraft';
import { askAboutPrices } from './settingsQuestion';
import { useSettingsChanges } from './useSettingsChanges';
import { WorkingHours } from './WorkingHours';

interface Props {
  businessId: Id;
  menu: OwnMenu;
  /** Asks for the settings again. */
  onRetry: () => void;
}

/** On which terms a business takes orders. Nobody edits what couldn't be read: a save would undo it. */
export function MenuSettingsForm({ businessId, menu, onRetry }: Props) {
  const text = useText();
  // The editor is a component of its own, so its hooks run only with settings that are there.
  return menu.settings ? (
    <SettingsEditor businessId={businessId} menu={menu} settings={menu.settings} />
  ) : (
    <LoadFailure title={text('menuSettings.loadError')} onRetry={onRetry} />
  );
}

/**
 * Takes the settings apart from the menu, where they may be null.
 */
interface EditorProps extends Pick<Props, 'businessId' | 'menu'> {
  settings: OwnSettings;
}

/** Later on, it would come as a surprise. */
const KEPT_FOR_MS = 60 * 60 * 1000;

/** Shows the settings as they are, and over them what was typed, whatever is loaded meanwhile. */
function SettingsEditor({ businessId, menu, settings }: EditorProps) {
  const text = useText();
  const { locale } = useLocale();
  // Takes the menu's own banner, not the one it shows: a picture lent by the business would
  // otherwise pass for its own in the draft.
  const stored = settingsDraftOf(settings, menu.own_banner);
  // The key holds the business, so that drafts of two businesses don't mix.
  const draft = useDraft(`${businessId}/menu settings`, stored, KEPT_FOR_MS);
  // `scroller` belongs to the scroll view below; the rest goes to the sections as their form.
  const { scroller, ...form } = useHeldForm(draft.values, draft.change, checkSettings(text));
  const { status, save } = useSettingsChanges(businessId, menu, draft);
  const { values, change } = form;

  function send(typed: SettingsDraft) {
    // Tells the question whether the rules were edited or are still those that were stored.
    const areRulesNew = draft.changed.includes('delivery_rules');
    const question = askAboutPrices(typed, { menu, areRulesNew }, text, locale);
    // Without a question the save starts right away.
    if (!question) return save.run(typed);
    askFirst(text, {
      ...question,
      action: text('common.save'),
      // Saves the values that were submitted and asked about, not ones read again after the
      // answer.
      onYes: () => save.run(typed),
    });
  }

  const { is_always_open, currency, whatsapp } = values;
  // While the switch is being sent, this is the value it was given; otherwise it is undefined.
  const [running] = status.running;
  // The switch shows its new position before the server has answered. Turned off, `running` is
  // false, and `??` keeps that false where `||` would fall back to the stored true.
  const is_active = running ?? values.is_active;
  // A save locks all the sections, while a running switch disables only itself and the save
  // button. The lent banner is passed on only if no own one is stored, so removing a stored banner
  // from the draft leaves just the upload button. Working hours disappear for a menu that is
  // always open, but their values stay in the draft and come back with the section. Changed fields
  // without an entry in `NAMES`, such as `is_active`, are left out of the note on unsaved changes.
  return (
    <AboveKeyboard>
      <ScrollView
        ref={scroller}
        contentContainerStyle={{ gap: 12, paddingHorizontal: 16, paddingBottom: 24 }}
      >
        <Locked when={save.busy}>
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
              disabled={status.busy}
              onChange={(on) => status.run(on)}
            />
          </Section>
          <BannerField
            banner={values.banner}
            lent={menu.own_banner ? null : menu.banner}
            onChange={(banner) => change({ banner })}
          />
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
          {is_always_open ? null : <WorkingHours form={form} />}
          <DeliveryRules form={form} />
        </Locked>
      </ScrollView>
      <FormFoot>
        {save.busy ? null : (
          <UnsavedNote
            changed={draft.changed.flatMap((field) => NAMES[field] ?? []).map((name) => text(name))}
            onDrop={draft.drop}
          />
        )}
        {/* A save sends the switch along as the server has it, which may not have heard yet. */}
        <Button
          text={text('menuSettings.save')}
          busy={save.busy}
          disabled={status.busy}
          onPress={() => form.submit(send)}
        />
      </FormFoot>
    </AboveKeyboard>
  );
}

/** What owners call the settings that a save sends. The switch has one of its own. */
const NAMES: Partial<Record<keyof SettingsDraft, MessageKey>> = {
  currency: 'menuSettings.currency',
  whatsapp: 'menuSettings.whatsapp',
  banner: 'menuSettings.menuBanner',
  delivery_rules: 'menuSettings.deliveryRules',
  working_hours: 'menuSettings.workingHours',
  is_always_open: 'menuSettings.alwaysOpen',
};

/**
 * The codes serve as their own labels, so they read the same in each language.
 */
const CURRENCY_CHOICES = CURRENCY_CODES.map((code) => ({ value: code, text: code }));

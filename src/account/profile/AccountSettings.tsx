/*
 * Draws the language row in a section, and below it sign-out and account removal as separate
 * danger cards. The language row only opens the sheet, whose open state lives here. The other two
 * hand over to useAccountActions, and its two flags come back as changed titles and disabled rows.
 */
import { useState } from 'react';

import { LANGUAGE_NAMES } from '@/i18n/languageNames';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { HubRow } from './HubRow';
import { HubSection } from './HubSection';
import { LanguageSheet } from './LanguageSheet';
import { useAccountActions } from './useAccountActions';

/** The app's language, and the two ways to leave. */
export function AccountSettings() {
  const text = useText();
  const { locale } = useLocale();
  const [choosingLanguage, setChoosingLanguage] = useState(false);
  // A running deletion disables both rows, so no sign-out can be started in the middle of it. A
  // running sign-out disables its own row.
  const { leaving, deleting, signOut, removeAccount } = useAccountActions();
  return (
    <>
      <HubSection title={text('profile.accountSettings')}>
        <HubRow
          title={text('navigation.changeLanguage')}
          subtitle={text(LANGUAGE_NAMES[locale])}
          icon="solar:global-linear"
          onPress={() => setChoosingLanguage(true)}
        />
      </HubSection>
      <HubRow
        danger
        title={text(leaving ? 'common.loading' : 'userSidebar.logout')}
        icon="solar:logout-3-linear"
        color={ZEZ_COLORS.danger}
        disabled={leaving || deleting}
        onPress={signOut}
      />
      <HubRow
        danger
        title={text(deleting ? 'common.deleting' : 'auth.deleteAccount')}
        icon="solar:trash-bin-minimalistic-2-linear"
        color={config.colors.dangerInk}
        disabled={deleting}
        onPress={removeAccount}
      />
      <LanguageSheet open={choosingLanguage} onClose={() => setChoosingLanguage(false)} />
    </>
  );
}

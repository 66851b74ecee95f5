/*
 * Lists the phone numbers and website of a business as rows that open the phone or browser.
 * Without a signed-in user, a single locked row takes their place and leads to signing in. All the
 * rows share one layout, and a failure to open a link goes through ignoreFailure.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { formatTrackingPhone } from '@/core/phone/phoneNumbers';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { openPhone, openWebPage } from '@/platform/links';

import { ignoreFailure, type WaysToContact } from './waysToContact';

/** The numbers and the web page of a business, for those who are signed in. */
export function ContactRows({ phones, website }: WaysToContact) {
  const text = useText();
  const navigation = useNavigation();
  // This hook runs on every render, before the early return. A hook added below it would be
  // skipped for guests, and React would fail when the user signs in while the page is open.
  if (!useUserKey()) {
    return (
      <ContactRow
        icon="solar:lock-linear"
        text={text('businessPage.loginToViewContact')}
        onPress={() => navigation.navigate('Auth')}
      />
    );
  }
  // Each contact comes in two forms: "shown" is for reading and "target" is what gets opened. The
  // shown number is also the key, so it has to be unique in the list.
  return (
    <View style={{ gap: 8 }}>
      {phones.map(({ shown, target }) => (
        <ContactRow
          latin
          key={shown}
          icon="solar:phone-linear"
          text={formatTrackingPhone(shown)}
          onPress={() => ignoreFailure(openPhone(target))}
        />
      ))}
      {website ? (
        <ContactRow
          latin
          icon="solar:global-linear"
          caption={text('businessPage.website')}
          text={website.shown}
          onPress={() => ignoreFailure(openWebPage(website.target))}
        />
      ) : null}
    </View>
  );
}

interface ContactRowProps {
  icon: string;
  text: string;
  caption?: string;
  /**
   * Besides setting the script, it holds the text to one line, so a long web address is cut.
   * Translated text may wrap.
   */
  latin?: boolean;
  onPress: () => void;
}

const ContactRow = ({ icon, text, caption, latin, onPress }: ContactRowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Icon icon={icon} width={22} color={ZEZ_COLORS.purple} />
    <View style={styles.words}>
      {caption ? <Text preset="caption">{caption}</Text> : null}
      <Text latin={latin} weight="semiBold" numberOfLines={latin ? 1 : undefined}>
        {text}
      </Text>
    </View>
    <ForwardArrow color={ZEZ_COLORS.muted} />
  </Touchable>
);

/**
 * The shared row style is spread before the gap and paddings, so the values written after it win.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    ...config.row,
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  words: { flex: 1, alignItems: 'flex-start' },
});

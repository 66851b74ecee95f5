/*
 * Lays out the FAQ as one scrolling page: an intro, an accordion for each section from
 * `listSections`, and a box whose button opens the support chat. The sections are built again in
 * each render from the current text lookup, so they follow the language. The only state here is
 * the height of the bar; which answers are open is known to the accordions alone.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSupportChat } from '@/account/profile/useSupportChat';
import BottomNavBar, { BAR_HEIGHT } from '@/core/chrome/BottomNavBar';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { IconTile } from '@/kit/IconTile';
import { Screen } from '@/kit/Screen';
import { ScrollView } from '@/kit/scrolling';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { FAQAccordion } from './FAQAccordion';
import { listSections } from './questions';

/** The answers to what people ask most, and the way to ask for more. */
export default function FAQScreen() {
  const text = useText();
  const navigation = useNavigation();
  // Corrected by `BottomNavBar` once it reports its height, so that the support button, which
  // comes last, can scroll clear of the bar.
  const [barHeight, setBarHeight] = useState(BAR_HEIGHT);
  // The button discards what this function returns, so the press does not wait for the chat.
  const openSupportChat = useSupportChat();

  // An accordion opens its own first item, so the five sections start with five open answers.
  return (
    <Screen>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: barHeight + 16 }}
      >
        <ScreenHead />
        <View style={styles.page}>
          <View style={styles.top}>
            <IconTile
              icon="solar:question-circle-linear"
              color={ZEZ_COLORS.card}
              background={ZEZ_COLORS.purple}
            />
            <Text preset="title" role="heading" align="center">
              {text('home.faqTitle')}
            </Text>
            <Text color={ZEZ_COLORS.muted} align="center">
              {text('faq.subtitle')}
            </Text>
          </View>
          {listSections(text).map(({ title, questions }, i) => (
            <FAQAccordion key={i} title={title} data={questions} />
          ))}
          <Section icon="solar:help-linear" title={text('faq.help')}>
            <Text color={ZEZ_COLORS.muted}>{text('faq.helpText')}</Text>
            <Button text={text('faq.support')} onPress={() => void openSupportChat()} />
          </Section>
        </View>
      </ScrollView>
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 28, paddingHorizontal: 16 },
  top: { alignItems: 'center', gap: 8, paddingHorizontal: 24 },
});

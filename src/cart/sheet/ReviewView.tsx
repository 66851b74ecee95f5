/*
 * Lays out the whole order for a last look while a countdown runs towards sending it. The lines
 * come from the cart store and the note from its own store, while the menu, address and sending
 * state come from the caller. The end of the countdown and the "send now" button lead to the same
 * onSend, so the caller has one place where an order goes out.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';

import { stripEmoji } from '@/catalogue/items/itemNames';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Foot } from '@/kit/Foot';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { getCartLineKey } from '../lines/cartLine';
import { LineChoices } from '../lines/LineChoices';
import { nameOfLine } from '../lines/lineTexts';
import { useCartStore } from '../stores/useCartStore';
import { AddressMap } from './AddressMap';
import { AddressSummary } from './AddressSummary';
import type { MenuTerms } from './menuTerms';
import type { OrderNote } from './NoteField';
import { TotalRow, Totals } from './Totals';
import { REVIEW_SECONDS, useReviewCountdown } from './useReviewCountdown';

interface Props {
  menu: MenuTerms;
  /**
   * Null leaves out the whole delivery section; nothing here stops the sending for it.
   */
  address: SavedAddress | null;
  note: OrderNote;
  usePoints: boolean;
  /**
   * Passed to the countdown hook as its running flag. It is separate from "sending", which hides
   * the clock and makes the send button busy.
   */
  counting: boolean;
  sending: boolean;
  /** It is too late to go back. */
  locked: boolean;
  onSend: () => void;
  onBack: () => void;
}

/** All of the order once more, before it is sent by itself. */
export function ReviewView({
  menu,
  address,
  note,
  usePoints,
  counting,
  sending,
  locked,
  onSend,
  onBack,
}: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Trimmed for display only; the store keeps what was typed. A note of just spaces or line breaks
  // becomes empty, and its section is left out.
  const noted = useStore(note).trim();
  // One set of costs feeds both the breakdown and the total in the foot, so that the two can't be
  // worked out from different terms.
  const costs = { ...menu, usePoints };
  // Falls back to the cart's title when the business is absent, has no name in this locale, or has
  // a name of which nothing remains without emoji.
  const name = stripEmoji(menu.business?.name[locale]) || text('menuPage.cartTitle');
  return (
    <>
      <ScrollView tabIndex={0} style={{ flex: 1 }} contentContainerStyle={styles.content}>
        <Countdown running={counting} over={sending} onEnd={onSend} />
        <Section icon="solar:shop-2-bold" title={name}>
          <Lines currency={menu.currency} />
        </Section>
        {address ? (
          <Section icon="solar:map-point-bold" title={text('menuPage.deliveryTo')}>
            <AddressSummary address={address} />
            <AddressMap address={address} />
          </Section>
        ) : null}
        {noted ? (
          <Section icon="solar:notes-linear" title={text('menuPage.notes')}>
            <Text anyLanguage>{noted}</Text>
          </Section>
        ) : null}
        <Totals {...costs} />
      </ScrollView>
      <Foot>
        <TotalRow {...costs} />
        <ButtonRow>
          <Button
            kind="soft"
            text={text('menuPage.cancelOrderReview')}
            disabled={locked}
            onPress={onBack}
          />
          <Button final text={text('menuPage.sendNow')} busy={sending} onPress={onSend} />
        </ButtonRow>
      </Foot>
    </>
  );
}

interface CountdownProps {
  running: boolean;
  /** The order is on its way, which can take a while on a bad line. */
  over: boolean;
  /**
   * Handed to the countdown hook; in this view it is onSend, so the order goes out without a
   * press.
   */
  onEnd: () => void;
}

function Countdown({ running, over, onEnd }: CountdownProps) {
  const text = useText();
  const seconds = useReviewCountdown(running, onEnd);
  // The bar's width is the share of time left: a quarter of REVIEW_SECONDS gives 25%, and 0 gives
  // an empty track. Once sending starts the clock is made transparent and hidden from screen
  // readers instead of being removed.
  return (
    <View style={styles.countdown}>
      <Icon icon="solar:clipboard-check-bold" width={40} color={ZEZ_COLORS.purple} />
      <Text preset="heading" role="heading" align="center">
        {text('menuPage.orderReviewTitle')}
      </Text>
      <Text size={14} color={ZEZ_COLORS.muted} align="center">
        {text(over ? 'menuPage.orderIsBeingSent' : 'menuPage.orderReviewSubtitle')}
      </Text>
      {/* It keeps its room, so that nothing below it moves. */}
      <View aria-hidden={over} style={[styles.clock, over && { opacity: 0 }]}>
        <View style={styles.pill}>
          <Text size={13} weight="bold" color={ZEZ_COLORS.purple}>
            {text('menuPage.sendingInSeconds', undefined, { seconds })}
          </Text>
        </View>
        <View style={styles.track}>
          <View style={[styles.fill, { width: `${(seconds / REVIEW_SECONDS) * 100}%` }]} />
        </View>
      </View>
    </View>
  );
}

/**
 * Reads the cart live rather than from a copy, so a change to the items during the review would
 * show here at once. A line priced 2500 with a qty of 3 shows "3 x" the unit price beneath its
 * name and 7500 at the end. Number() also takes a price held as text, and qty is assumed to be
 * set, since without it the product would be NaN.
 */
function Lines({ currency }: { currency: Currency }) {
  const { locale } = useLocale();
  const lines = useCartStore(({ items }) => items);
  return lines.map((line) => (
    <Row key={getCartLineKey(line)} gap={12} align="flex-start">
      <View style={{ flex: 1 }}>
        <Text anyLanguage size={14} weight="medium" numberOfLines={1}>
          {nameOfLine(line, locale)}
        </Text>
        <LineChoices line={line} />
        <Text latin preset="caption" style={styles.unit}>
          {`${line.qty} x ${formatMoney(line.price, currency)}`}
        </Text>
      </View>
      <Text latin size={14} weight="semiBold">
        {formatMoney(Number(line.price) * line.qty!, currency)}
      </Text>
    </Row>
  ));
}

/**
 * The fill has the height of its track, and the track's hidden overflow keeps the fill within the
 * rounded ends.
 */
const styles = StyleSheet.create({
  content: { gap: 16, padding: 16, paddingTop: 4 },
  countdown: { alignItems: 'center', gap: 6 },
  clock: { alignSelf: 'stretch', alignItems: 'center', gap: 6 },
  pill: {
    marginTop: 4,
    paddingHorizontal: 14,
    paddingVertical: 4,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  track: {
    alignSelf: 'stretch',
    height: 6,
    marginTop: 4,
    borderRadius: 3,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  fill: { height: 6, borderRadius: 3, backgroundColor: ZEZ_COLORS.purple },
  unit: { alignSelf: 'flex-start' },
});

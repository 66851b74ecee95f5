/*
 * Asks for a rating of one order in a sheet, and sends it to the server. The stars decide the rest
 * of the form: few of them bring up the reasons and ask for a word, more of them bring thanks and
 * an optional comment. All that is chosen or typed is state of the sheet, and the parts below it
 * only report changes back. There are two ways out: putting the order off, which is remembered,
 * and an answer that settles the rating, which just closes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useServerChange } from '@/core/api/useServerChange';
import { StarPicker } from '@/core/forms/StarPicker';
import type { MenuOrder } from '@/core/records/order';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Chip } from '@/kit/Chip';
import { CloseButton } from '@/kit/CloseButton';
import { Field } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { Locked } from '@/kit/Locked';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { showToast } from '@/platform/toast';
import { useFrameSize } from '@/platform/useFrameSize';

import {
  FEEDBACK_REASONS,
  isLowRating,
  postponeRating,
  rateOrder,
  type FeedbackReason,
} from './orderFeedback';
import { getBusinessName } from './orderParties';

/**
 * Shared by the sheet and its RatedOrder, but onClose differs: the sheet gets the caller's, while
 * RatedOrder gets putOff, so its cross also postpones.
 */
interface Props {
  /** One that has an id. */
  order: MenuOrder;
  onClose: () => void;
}

/** Five stars for an order; for few of them, what went wrong. */
export function OrderFeedbackSheet({ open, order, onClose }: Props & { open: boolean }) {
  const text = useText();
  const { height } = useFrameSize();
  // 0 stands for no star yet, and keeps the reasons, the comment and the submit button from being
  // usable. The state lasts as long as the component is mounted, so a sheet that is closed for a
  // while by open alone keeps what was entered.
  const [rating, setRating] = useState(0);
  const [reasons, setReasons] = useState<FeedbackReason[]>([]);
  const [comment, setComment] = useState('');
  // The exclamation mark rests on the caller, who must pass an order with an id. The id names the
  // order both in the rating and in the postponement.
  const id = order.id!;
  const low = isLowRating(rating);
  // Five stars are enough by themselves. Two stars are low, so they need at least one reason or a
  // comment that is more than spaces: two stars with '  ' stay incomplete, two stars with 'other'
  // can be sent.
  const complete = rating > 0 && (!low || reasons.length > 0 || !!comment.trim());

  // Used by the sheet itself, the cross and the link at the foot. It closes without waiting for
  // the postponement to be stored.
  function putOff() {
    void postponeRating(id);
    onClose();
  }

  const { run, busy } = useServerChange({
    of: ['order feedback', id],
    // Reasons stay in the state when the stars change, so they are left out here: someone who
    // picks two stars, marks a reason and then moves to five sends an empty list. A comment of
    // spaces is sent as null.
    send: (by) =>
      rateOrder(by, id, {
        rating,
        reasons: low ? reasons : [],
        comment: comment.trim() || null,
      }),
    // The first two outcomes return early, so the sheet stays open with all that was entered and
    // can be sent again. All others reach onClose at the end.
    onDone(outcome) {
      if (outcome.kind === 'unknown') {
        return showToast({ kind: 'error', title: text('common.mayHaveArrived') });
      }
      // The message that came with the failure goes first; the general advice fills in when it is
      // empty.
      if (outcome.kind === 'failed') {
        return showToast({
          kind: 'error',
          title: text('orderFeedback.submitFailed'),
          text: outcome.message || text('orderFeedback.tryAgain'),
        });
      }
      if (outcome.kind === 'received') {
        showToast({ kind: 'success', title: text('orderFeedback.received') });
      }
      if (outcome.kind === 'thanks') {
        showToast({
          kind: 'success',
          title: text('orderFeedback.thankYou'),
          text: text(low ? 'orderFeedback.reviewImprove' : 'orderFeedback.happyThanks'),
        });
      }
      // This is onClose and not putOff: a rating that is settled must not be stored as postponed.
      // An outcome without a toast of its own, such as a rating the server already had, ends here
      // too.
      onClose();
    },
  });

  // The sheet takes at most 86% of the frame's height, so 688 of 800. Its foot stands outside the
  // ScrollView, and thus stays in view while a long form scrolls. It stands outside Locked too, so
  // the order can still be put off while a rating is under way.
  return (
    <Sheet
      open={open}
      staysOpen
      onClose={putOff}
      label={text('orderFeedback.howWasYourOrder')}
      maxHeight={height * 0.86}
    >
      <Locked when={busy}>
        <ScrollView contentContainerStyle={styles.content}>
          <RatedOrder order={order} onClose={putOff} />
          <View style={styles.question}>
            <Text preset="heading" role="heading" align="center">
              {text('orderFeedback.howWasYourOrder')}
            </Text>
            <Text size={13} color={ZEZ_COLORS.muted} align="center">
              {text('orderFeedback.rateExperience')}
            </Text>
          </View>
          <StarPicker rating={rating} onRate={setRating} busy={busy} />
          {!rating ? null : low ? (
            <Reasons reasons={reasons} onChange={setReasons} />
          ) : (
            <Row justify="center" style={styles.happy}>
              <Icon icon="solar:stars-bold" color={ZEZ_COLORS.purple} />
              <Text size={13} style={{ flexShrink: 1 }}>
                {text('orderFeedback.happyThanks')}
              </Text>
            </Row>
          )}
          {rating ? (
            <Field
              multiline
              numberOfLines={3}
              value={comment}
              onChangeText={setComment}
              accessibilityLabel={text('orderFeedback.tellUsMore')}
              placeholder={text(
                low ? 'orderFeedback.tellUsMoreRequired' : 'orderFeedback.tellUsMore',
              )}
            />
          ) : null}
        </ScrollView>
      </Locked>
      <View style={styles.foot}>
        <Button
          text={text('orderFeedback.submitFeedback')}
          busy={busy}
          disabled={!complete}
          onPress={() => run()}
        />
        <Row justify="center">
          <TextLink text={text('orderFeedback.maybeLater')} onPress={putOff} />
        </Row>
      </View>
    </Sheet>
  );
}

/**
 * An order without a number is named by its id, as in #8, and a business without a name by a
 * general text.
 */
function RatedOrder({ order, onClose }: Props) {
  const text = useText();
  const { locale } = useLocale();
  return (
    <Row gap={12}>
      <Photo source={order.business.logo} icon="solar:bag-4-linear" style={styles.picture} />
      <View style={styles.words}>
        <Text latin preset="caption">
          {order.order_number || `#${order.id}`}
        </Text>
        <Text anyLanguage weight="semiBold" numberOfLines={1}>
          {getBusinessName(order, locale) || text('orderFeedback.yourOrder')}
        </Text>
      </View>
      <CloseButton label={text('orderFeedback.maybeLater')} onPress={onClose} />
    </Row>
  );
}

/**
 * The chosen reasons belong to the sheet. This part gets them and hands back a whole new list with
 * each press.
 */
interface ReasonsProps {
  reasons: FeedbackReason[];
  onChange: (reasons: FeedbackReason[]) => void;
}

function Reasons({ reasons, onChange }: ReasonsProps) {
  const text = useText();
  function toggle(reason: FeedbackReason) {
    // The length tells whether the reason was there. From ['other'], pressing 'lateDelivery'
    // filters nothing out, so it is appended; pressing 'other' leaves an empty list, which is
    // shorter and becomes the new choice. The old array is never changed, as React would not
    // notice that.
    const others = reasons.filter((each) => each !== reason);
    onChange(others.length < reasons.length ? others : [...reasons, reason]);
  }
  return (
    <View style={styles.reasons}>
      <Text preset="label">{text('orderFeedback.whatWentWrong')}</Text>
      <Text size={13} color={ZEZ_COLORS.muted}>
        {text('orderFeedback.tellUsWrong')}
      </Text>
      <Row style={{ flexWrap: 'wrap' }}>
        {FEEDBACK_REASONS.map((reason) => (
          <Chip
            many
            key={reason}
            text={text(`orderFeedback.${reason}`)}
            selected={reasons.includes(reason)}
            onPress={() => toggle(reason)}
          />
        ))}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, padding: 16 },
  picture: { width: 48, height: 48, borderRadius: config.radius.small },
  words: { flex: 1, alignItems: 'flex-start' },
  question: { gap: 2 },
  reasons: { gap: 8 },
  happy: { padding: 12, borderRadius: config.radius.small, backgroundColor: ZEZ_COLORS.softPurple },
  foot: { gap: 4, padding: 16, paddingTop: 8, paddingBottom: 8 },
});

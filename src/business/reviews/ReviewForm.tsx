/*
 * Shows the sheet in which a review is written. It keeps no state of its own: the values, the open
 * state and the actions come from useReviewForm through `form`, and each tap or keystroke goes
 * back there. The checks before sending are made there too, so this part only reflects their
 * outcome.
 */
import { StyleSheet, View } from 'react-native';

import { StarPicker } from '@/core/forms/StarPicker';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Field } from '@/kit/Field';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { useReviewForm } from './useReviewForm';

/** Stars, words or both, for a business. */
export function ReviewForm({ form }: { form: ReturnType<typeof useReviewForm> }) {
  const text = useText();
  // Cancel and the sheet's own closing share form.close, which hides the sheet and keeps the
  // entries. While a review is being sent, the field is disabled and the stars are told that they
  // are busy, but Cancel still works. A rating of 0 means that none is chosen, so "0 / 5" is never
  // shown.
  return (
    <Sheet
      staysOpen
      open={form.isOpen}
      onClose={form.close}
      title={text('reviews.writeReview')}
      closeLabel={text('common.close')}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Row justify="space-between">
          <Text preset="label">{text('reviews.rating')}</Text>
          {form.rating ? (
            <Text latin preset="label" color={ZEZ_COLORS.purple}>{`${form.rating} / 5`}</Text>
          ) : null}
        </Row>
        <StarPicker rating={form.rating} onRate={form.rate} busy={form.isSubmitting} />
        <Field
          multiline
          disabled={form.isSubmitting}
          numberOfLines={5}
          label={text('reviews.comment')}
          placeholder={text('reviews.commentPlaceholder')}
          value={form.comment}
          onChangeText={form.write}
        />
        <View style={styles.note}>
          <Text size={13}>{text('reviews.formNote')}</Text>
        </View>
      </ScrollView>
      <ButtonRow style={styles.foot}>
        <Button kind="soft" text={text('common.cancel')} onPress={form.close} />
        <Button
          text={text(form.isSubmitting ? 'reviews.submitting' : 'reviews.submit')}
          busy={form.isSubmitting}
          disabled={form.isEmpty}
          onPress={form.submit}
        />
      </ButtonRow>
    </Sheet>
  );
}

/**
 * The buttons stand outside the scrolled content, so they need a padding of their own to line up
 * with it.
 */
const styles = StyleSheet.create({
  content: { gap: 12, padding: 16, paddingTop: 4 },
  note: {
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  foot: { padding: 16, paddingTop: 4 },
});

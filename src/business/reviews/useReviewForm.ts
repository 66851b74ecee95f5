import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { useUserKey } from '@/core/session/userKey';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { showToast } from '@/platform/toast';

import { useSignInQuestion } from '../useSignInQuestion';
import { explainRefusedReview, LONGEST_COMMENT, submitReview } from './businessReviews';

const EMPTY = { rating: 0, comment: '' };

/** A review that the user writes. What they have written outlives the closing of the form. */
export function useReviewForm(businessId: string) {
  const text = useText();
  const client = useQueryClient();
  const isGuest = !useUserKey();
  const { offerSignIn } = useSignInQuestion();
  const [isOpen, setOpen] = useState(false);
  const [values, setValues] = useState(EMPTY);
  const comment = values.comment.trim();
  const isEmpty = !values.rating && !comment;

  const complain = (title: MessageKey) => showToast({ kind: 'error', title: text(title) });

  function open() {
    if (isGuest) return offerSignIn('businessPage.loginRequiredForReview');
    setOpen(true);
  }

  const submission = useOneAtATime(async () => {
    if (isGuest) return offerSignIn('businessPage.loginRequiredForReview');
    if (isEmpty) return complain('reviews.nothingEntered');
    if (comment.length > LONGEST_COMMENT) return complain('reviews.commentMaxLength');
    const review = { rating: values.rating || null, comment };
    try {
      await submitReview(businessId, review);
    } catch (error) {
      return complain(explainRefusedReview(error));
    }
    showToast({ kind: 'success', title: text('reviews.sent'), text: text('reviews.sentNote') });
    setOpen(false);
    setValues(EMPTY);
    void client.invalidateQueries({ queryKey: ['reviews', businessId] });
  });

  return {
    ...values,
    isOpen,
    isEmpty,
    isSubmitting: submission.busy,
    open,
    close: () => setOpen(false),
    rate: (rating: number) => setValues((earlier) => ({ ...earlier, rating })),
    write: (comment: string) => setValues((earlier) => ({ ...earlier, comment })),
    submit: () => void submission.run(),
  };
}

/*
 * Holds the state of the review form and takes a review from the first tap to the server. Guests
 * are asked to sign in, the entries are checked, and then the change is sent. Success clears and
 * closes the form and renews the reviews on the page; a failure leaves both the form and its
 * entries as they are.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';

import { useServerChange } from '@/core/api/useServerChange';
import { useUserKey } from '@/core/session/userKey';
import type { MessageKey } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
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
  // The trimmed text is what gets checked and sent. The field gets the untrimmed one from
  // `values`, or a space typed at the end would vanish at once.
  const comment = values.comment.trim();
  const isEmpty = !values.rating && !comment;

  const complain = (title: MessageKey) => showToast({ kind: 'error', title: text(title) });

  function open() {
    if (isGuest) return offerSignIn('businessPage.loginRequiredForReview');
    setOpen(true);
  }

  const { run, busy } = useServerChange({
    of: ['review', businessId],
    // No stars are 0 in the form but null for the server.
    send: (by) => submitReview(by, businessId, { rating: values.rating || null, comment }),
    onDone() {
      showToast({ kind: 'success', title: text('reviews.sent'), text: text('reviews.sentNote') });
      setOpen(false);
      setValues(EMPTY);
      // This key is the beginning of both the summary's and the list's key, so both are renewed.
      void client.invalidateQueries({ queryKey: ['reviews', businessId] });
    },
    onFailed: (error) => complain(explainRefusedReview(error)),
  });

  function submit() {
    // Asked again, as the session may have ended while the form was open.
    if (isGuest) return offerSignIn('businessPage.loginRequiredForReview');
    if (isEmpty) return complain('reviews.nothingEntered');
    // Exactly 2000 characters still pass; 2001 are refused before anything is sent.
    if (comment.length > LONGEST_COMMENT) return complain('reviews.commentMaxLength');
    run();
  }

  return {
    ...values,
    isOpen,
    isEmpty,
    isSubmitting: busy,
    open,
    close: () => setOpen(false),
    rate: (rating: number) => setValues((earlier) => ({ ...earlier, rating })),
    write: (comment: string) => setValues((earlier) => ({ ...earlier, comment })),
    submit,
  };
}

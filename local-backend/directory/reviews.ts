/*
 * Keeps the reviews of each business and carries them from writing to publishing. A new review
 * waits as pending, moderation changes its status, and the lists and the summary show only
 * approved ones. All of them go through one map in the state, which is filled for a business the
 * first time its reviews are read. Its lists are replaced and not altered, and stay newest first.
 */
import { sampleReviews } from '../data/reviews';
import {
  type ApiRequest,
  type Handler,
  ok,
  pageOf,
  refuse,
  refuseFields,
  type SignedInRequest,
  wholeNumber,
} from '../protocol';
import { keep, type State } from '../state';
import type { Business } from './business';
import { forOpenBusiness } from './businesses';
import type { Review } from './review';

/**
 * Counted after the spaces around the comment are trimmed.
 */
const LONGEST_COMMENT = 2000;
const STATUSES = ['pending', 'approved', 'rejected'] as const;
/** By business; those of a business begin to exist when somebody asks for them. */
const allReviews = keep(() => new Map<number, Review[]>());

/** All reviews of a business, newest first, whatever the administration says of them. */
export function reviewsOf(state: State, business: Business): Review[] {
  // The samples are made once and stored right away. Without that, a later call would make them
  // anew and an earlier approval would be lost.
  const reviews = allReviews(state).get(business.id) ?? sampleReviews(business, state.startedAt);
  allReviews(state).set(business.id, reviews);
  return reviews;
}

const publishedOf = (state: State, business: Business) =>
  reviewsOf(state, business).filter(({ status }) => status === 'approved');

/** What is published of a business: reviews without stars count, but not for the average. */
export function summarizeReviews(state: State, business: Business) {
  const published = publishedOf(state, business);
  // Reviews without stars drop out here but remain in the count, so the distribution can add up to
  // less than the count.
  const stars = published.flatMap((review) => review.stars ?? []);
  const total = stars.reduce((sum, one) => sum + one, 0);
  // The average has one decimal: 5, 4 and 4 make 13 / 3 = 4.33, times ten is rounded to 43, which
  // gives 4.3. No stars give 0 and not a division by zero.
  return {
    average: stars.length > 0 ? Math.round((total / stars.length) * 10) / 10 : 0,
    count: published.length,
    distribution: Object.fromEntries(
      [5, 4, 3, 2, 1].map((star) => [star, stars.filter((one) => one === star).length]),
    ),
  };
}

export const readSummary = forOpenBusiness<ApiRequest>((business, _request, state) => {
  const { average, count, distribution } = summarizeReviews(state, business);
  return ok({ reviews_rating_avg: average, reviews_count: count, distribution });
});

export const listReviews = forOpenBusiness<ApiRequest>((business, { query }, state) => {
  // Paging comes after the filter, so reviews that wait or were rejected leave no gaps in a page.
  const { data, ...page } = pageOf(publishedOf(state, business), query, 10);
  const rows = data.map(({ id, author, stars, comment, createdAt }) => ({
    id,
    user: { first_name: author.first, name: `${author.first} ${author.last}` },
    rating: stars,
    comment,
    published_at: new Date(createdAt).toISOString(),
  }));
  return ok({ data: rows, ...page });
});

export const writeReview = forOpenBusiness<SignedInRequest>((business, { person, body }, state) => {
  const reviews = reviewsOf(state, business);
  const comment = typeof body.comment === 'string' ? body.comment.trim() : '';
  // An explicit null means words alone. A rating that is left out goes to the number check
  // instead.
  const stars = body.rating === null ? null : wholeNumber(body.rating);
  if (business.ownerId === person.id) return refuse(403, 'You can not review your own business.');
  // The status doesn't matter: a review that is pending or rejected also blocks a second one.
  if (reviews.some(({ authorId }) => authorId === person.id)) {
    return refuse(409, 'You have already reviewed this business.');
  }
  // Null counts as zero here and passes; whether words make up for it is decided next.
  if (stars === undefined || (stars ?? 0) > 5) {
    return refuseFields({ rating: 'Please choose one to five stars.' });
  }
  if (!stars && !comment) return refuseFields({ rating: 'Please give stars or write something.' });
  if (comment.length > LONGEST_COMMENT) {
    return refuseFields({ comment: `Please use at most ${LONGEST_COMMENT} characters.` });
  }
  const review: Review = {
    id: state.nextId++,
    authorId: person.id,
    author: { first: person.name, last: person.fname },
    stars,
    comment,
    status: 'pending',
    createdAt: Date.now(),
  };
  // The new one goes in front, which keeps the order that the readers rely on.
  allReviews(state).set(business.id, [review, ...reviews]);
  return { status: 201, body: { message: 'Thank you. It is published once it is approved.' } };
});

/**
 * The administration's word on a review: {status}, and a `note` on why it was refused. It is about the
 * newest one that waits, or that of an `id`.
 */
export const moderateReview: Handler = ({ body }, state) => {
  const status = STATUSES.find((one) => one === body.status);
  if (!status) return refuseFields({ status: `The status is one of ${STATUSES.join(', ')}.` });
  const note = typeof body.note === 'string' ? body.note : undefined;
  // With no id given and nothing waiting this is undefined, which matches no review, and the loop
  // falls through to the 404.
  const id = body.id ?? newestWaiting(state)?.id;
  for (const business of state.businesses) {
    const reviews = reviewsOf(state, business);
    if (!reviews.some((one) => one.id === id)) continue;
    // The note is always overwritten, so an approval without one clears the reason of an earlier
    // refusal.
    const changed = reviews.map((one) => (one.id === id ? { ...one, status, note } : one));
    allReviews(state).set(business.id, changed);
    return ok({});
  }
  return refuse(404, 'There is no such review.');
};

/**
 * The sort works on the array that the filter made, so the stored lists keep their order.
 */
const newestWaiting = (state: State) =>
  state.businesses
    .flatMap((business) => reviewsOf(state, business))
    .filter(({ status }) => status === 'pending')
    .sort((one, other) => other.createdAt - one.createdAt)[0];

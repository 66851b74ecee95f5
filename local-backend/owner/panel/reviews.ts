/*
 * Answers a signed-in person with the reviews of their businesses, either as a filtered, paged
 * list or as the five latest. Both handlers start from one joined list, in which a review is
 * paired with its business and the newest comes first. Both shape their rows with the same
 * function, so the two views show the same fields.
 */
import type { Business } from '../../directory/business';
import { detailsOf } from '../../directory/details';
import type { Review } from '../../directory/review';
import { reviewsOf } from '../../directory/reviews';
import { ok, pageOf, type SignedInHandler, withoutEmptyLists } from '../../protocol';
import type { Person } from '../../records';
import type { State } from '../../state';
import { translated } from '../../translations';
import { businessesOf } from '../../directory/businesses';

/** Filters that aren't set don't narrow the list. */
export const listOwnReviews: SignedInHandler = ({ person, query }, state) => {
  // A parameter that is absent or empty is falsy here and so counts as not set.
  const [status, stars, businessId] = ['status', 'rating', 'business_id'].map((name) =>
    query.get(name),
  );
  // A rating or id that is no number becomes NaN, which equals nothing: `rating=abc` finds no
  // reviews instead of being refused.
  const found = ownReviews(person, state).filter(
    ({ review, business }) =>
      (!status || review.status === status) &&
      (!stars || review.stars === Number(stars)) &&
      (!businessId || business.id === Number(businessId)),
  );
  const { data, ...meta } = pageOf(found, query, 10);
  return ok(withoutEmptyLists({ data: data.map(describeOwnReview), meta }));
};

export const readReviewStats: SignedInHandler = ({ person }, state) =>
  ok(
    withoutEmptyLists({
      latest_reviews: ownReviews(person, state).slice(0, 5).map(describeOwnReview),
    }),
  );

/**
 * `flatMap` builds a new array, so sorting in place leaves the stored reviews in their order.
 */
const ownReviews = (person: Person, state: State) =>
  businessesOf(person, state)
    .flatMap((business) => reviewsOf(state, business).map((review) => ({ review, business })))
    .sort((one, other) => other.review.createdAt - one.review.createdAt);

function describeOwnReview({ review, business }: { review: Review; business: Business }) {
  // The id may match no service in the current list; the name is then null and the review still
  // shows.
  const service = detailsOf(business).services.find(({ id }) => id === review.serviceId);
  return {
    id: review.id,
    business_id: business.id,
    rating: review.stars,
    comment: review.comment,
    service: service ? translated('name', service.name, 'en') : null,
    user: { name: `${review.author.first} ${review.author.last}` },
    status: review.status,
    moderation_note: review.note ?? null,
    created_at: new Date(review.createdAt).toISOString(),
  };
}

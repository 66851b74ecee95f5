/*
 * Lists stories in two ways: all current ones of open businesses, in pages and with their
 * business, and all of one business, whatever their age. Both read the same stored list in its
 * order and describe a story alike.
 */
import { sampleStories } from '../data/stories';
import { type Handler, ok, pageOf, refuse, wholeNumber } from '../protocol';
import { keep } from '../state';
import { languageOf } from '../translations';
import { findBusiness, openBusinesses } from './businesses';
import { bannerOf, logoOf } from './describeBusiness';
import type { Story } from './story';

/** Newest first. */
export const allStories = keep(({ startedAt }) => sampleStories(startedAt));

export const listStories: Handler = ({ query }, state) => {
  const language = languageOf(query);
  // A set of ids makes the check for each story a single lookup.
  const open = new Set(openBusinesses(state).map(({ id }) => id));
  // A story ends at the very moment of its expiry. The filter runs before paging, so expired ones
  // don't take up places in a page.
  const current = allStories(state).filter(
    ({ businessId, expiresAt }) => open.has(businessId) && expiresAt > Date.now(),
  );
  const { data, ...page } = pageOf(current, query, 20);
  const rows = data.map((story) => {
    const business = findBusiness(state, story.businessId);
    return {
      ...describeStory(story, query),
      business: {
        id: business.id,
        name: business.name[language],
        logo_url: logoOf(business),
        banner_url: bannerOf(business),
      },
      viewed_at: null,
    };
  });
  return ok({ data: rows, ...page });
};

/**
 * Also those that have expired, which their owner sees marked, and those of a business that waits for
 * its approval.
 */
export const listStoriesOf: Handler = ({ params, query }, state) => {
  // An id that matches no business ends in the 404, while a known business without stories gets an
  // empty list.
  const id = wholeNumber(params.businessId);
  if (!state.businesses.some((business) => business.id === id)) {
    return refuse(404, 'There is no such business.');
  }
  const mine = allStories(state).filter(({ businessId }) => businessId === id);
  return ok({ data: mine.map((story) => describeStory(story, query)) });
};

/**
 * A story without a title gets null, so the field is there in any case.
 */
const describeStory = (story: Story, query: URLSearchParams) => ({
  id: story.id,
  media_type: story.kind,
  media_url: story.media,
  thumbnail_url: story.still,
  title: story.title?.[languageOf(query)] ?? null,
  expires_at: new Date(story.expiresAt).toISOString(),
});

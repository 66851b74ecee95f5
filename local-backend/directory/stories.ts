import { sampleStories } from '../data/stories';
import { type ApiRequest, type Handler, ok, pageOf } from '../protocol';
import { keep } from '../state';
import { languageOf } from '../translations';
import { findBusiness, forOpenBusiness, openBusinesses } from './businesses';
import { bannerOf, logoOf } from './describeBusiness';
import type { Story } from './story';

/** Newest first. */
export const allStories = keep(({ startedAt }) => sampleStories(startedAt));

export const listStories: Handler = ({ query }, state) => {
  const language = languageOf(query);
  const open = new Set(openBusinesses(state).map(({ id }) => id));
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

/** Also those that have expired: their owner sees them marked. */
export const listStoriesOf = forOpenBusiness<ApiRequest>(({ id }, { query }, state) => {
  const mine = allStories(state).filter(({ businessId }) => businessId === id);
  return ok({ data: mine.map((story) => describeStory(story, query)) });
});

const describeStory = (story: Story, query: URLSearchParams) => ({
  id: story.id,
  media_type: story.kind,
  media_url: story.media,
  thumbnail_url: story.still,
  title: story.title?.[languageOf(query)] ?? null,
  expires_at: new Date(story.expiresAt).toISOString(),
});

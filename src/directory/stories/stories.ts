import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstText, readEach, readId, readRecord } from '@/core/api/values';
import { serverNow } from '@/core/api/serverClock';
import { toInstant } from '@/core/records/instant';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { firstPhoto } from '../pictures/pictures';

/** A story as the viewer plays it. */
export interface Story {
  /** Without one there is nothing to see but the caption. */
  media?: string;
  isVideo: boolean;
  title: string;
}

/** A story among those of all businesses. */
export interface BusinessStory extends Story {
  businessId: Id;
  businessName: string;
  logo?: string;
  /** Stands for it on a ring: an image view can't draw a video. */
  picture?: string;
  seen: boolean;
  /** When it can no longer be seen; nothing for one without an end. */
  endsAt?: number;
}

/** The stories of one business, behind one ring. */
export interface StoryGroup {
  businessId: Id;
  name: string;
  logo?: string;
  /** What the ring shows. */
  picture?: string;
  seen: boolean;
  stories: Story[];
}

/** The stories that businesses have published. One that names no business is left out. */
export const readBusinessStories = (rows: unknown[]): BusinessStory[] =>
  readEach(rows, (row) => {
    const businessId = readId(readRecord(row.business).id, row.business_id, row.businessId);
    return businessId ? [{ businessId, ...readBusinessStory(row) }] : [];
  }).flat();

/** Those that can still be seen. */
export const listCurrentStories = (stories: BusinessStory[], now = serverNow()) =>
  stories.filter(({ endsAt }) => endsAt === undefined || endsAt > now);

/** One group for each business, in the order of their ids. */
export function groupStories(list: BusinessStory[]): StoryGroup[] {
  const groups = new Map<string, StoryGroup>();
  for (const story of list) {
    const { businessId, businessName: name, logo, picture, seen } = story;
    const key = String(businessId);
    const group = groups.get(key) ?? { businessId, name, logo, picture, seen, stories: [] };
    groups.set(key, group);
    group.stories.push(story);
  }
  // The others follow the numbers, as they came.
  const order = ({ businessId }: StoryGroup) => Number(businessId) || Number.MAX_SAFE_INTEGER;
  return [...groups.values()].sort((one, other) => order(one) - order(other));
}

export function readStory(story: ServerRecord): Story {
  const { media_type: type, video, image } = story;
  const media = resolveMediaUrl(
    story.media_url,
    story.thumbnail_url,
    ...(type === 'image' ? [image, video] : [video, image]),
    firstPhoto(story).img,
  );
  return {
    media,
    isVideo: type === 'video' || (!!video && !image) || isVideoAddress(media),
    title: firstText(story.title),
  };
}

const isVideoAddress = (address = '') =>
  /\.(mp4|mov|m4v|webm)$/i.test(address.replace(/[?#].*$/, ''));

function readBusinessStory(story: ServerRecord) {
  const played = readStory(story);
  const logo = readLogo(story);
  return {
    ...played,
    businessName: firstText(readRecord(story.business).name, story.business_name),
    logo,
    picture: (played.isVideo ? resolveMediaUrl(story.thumbnail_url) : played.media) ?? logo,
    seen: !!story.viewed_at,
    // One whose end can't be read has ended.
    endsAt: story.expires_at ? (toInstant(story.expires_at) ?? 0) : undefined,
  };
}

function readLogo(story: ServerRecord) {
  const business = readRecord(story.business);
  return resolveMediaUrl(
    story.business_logo_url,
    story.business_banner_url,
    business.logo_url,
    business.banner_url,
    business.logo,
    business.banner,
    story.business_logo,
    story.business_banner,
    firstPhoto(story).img,
  );
}

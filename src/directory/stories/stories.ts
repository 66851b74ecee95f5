import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstText, isRecord } from '@/core/api/records';
import type { BusinessStory } from '@/core/records/business';
import type { Id } from '@/core/records/serverRecord';

/** A story as the viewer plays it. */
export interface Story {
  key: string;
  /** Without one there is nothing to see but the caption. */
  media?: string;
  isVideo: boolean;
  title: string;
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

/** One group for each business, in the order of their ids. */
export function groupStories(list: BusinessStory[]): StoryGroup[] {
  const groups = new Map<string, StoryGroup>();
  for (const story of list) {
    const businessId = getStoryBusinessId(story);
    if (!businessId) continue;
    const group = groups.get(String(businessId)) ?? startGroup(story, businessId);
    groups.set(String(businessId), group);
    group.stories.push(readStory(story, group.stories.length));
  }
  // The others follow the numbers, as they came.
  const order = ({ businessId }: StoryGroup) => Number(businessId) || Number.MAX_SAFE_INTEGER;
  return [...groups.values()].sort((one, other) => order(one) - order(other));
}

function startGroup(story: BusinessStory, businessId: Id): StoryGroup {
  const logo = getBusinessImageUrl(story);
  const { media, isVideo } = readStory(story, 0);
  return {
    businessId,
    name: firstText(story.business?.name, story.business_name),
    logo,
    // An image view can't draw a video.
    picture: (isVideo ? resolveMediaUrl(story.thumbnail_url) : media) ?? logo,
    seen: !!story.viewed_at,
    stories: [],
  };
}

export function readStory(story: BusinessStory, index: number): Story {
  const { media_type: type, video, image } = story;
  const media = resolveMediaUrl(
    story.media_url,
    story.thumbnail_url,
    ...(type === 'image' ? [image, video] : [video, image]),
    firstPhoto(story),
  );
  return {
    key: `${story.id ?? ''} ${index}`,
    media,
    isVideo: type === 'video' || (!!video && !image) || isVideoAddress(media),
    title: firstText(story.title),
  };
}

const isVideoAddress = (address = '') =>
  /\.(mp4|mov|m4v|webm)$/i.test(address.replace(/[?#].*$/, ''));

const getStoryBusinessId = ({ business, business_id, businessId }: BusinessStory) =>
  (business?.id || business_id || businessId) as Id | undefined;

function getBusinessImageUrl(story: BusinessStory) {
  const business = story.business ?? {};
  return resolveMediaUrl(
    story.business_logo_url,
    story.business_banner_url,
    business.logo_url,
    business.banner_url,
    business.logo,
    business.banner,
    story.business_logo,
    story.business_banner,
    firstPhoto(story),
  );
}

function firstPhoto({ gallery }: BusinessStory) {
  const photo: unknown = Array.isArray(gallery) ? gallery[0] : undefined;
  return isRecord(photo) ? photo.img : undefined;
}

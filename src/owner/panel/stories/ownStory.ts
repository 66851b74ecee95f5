import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { expectList, isRecord, readId } from '@/core/api/records';
import type { BusinessStory } from '@/core/records/business';
import { toInstant } from '@/core/records/instant';
import type { Id } from '@/core/records/serverRecord';
import { readStory, type Story } from '@/directory/stories/stories';

/** A story as its business sees it, also when it is over. */
export interface OwnStory extends Story {
  id?: Id;
  /** A picture that stands for a video. */
  poster?: string;
  /** The server's text; nothing for a story without an end. */
  expires_at?: string | null;
  isExpired: boolean;
}

export const readOwnStories = (reply: unknown, now = Date.now()): OwnStory[] =>
  expectList(reply)
    .filter((story): story is BusinessStory => isRecord(story))
    .map((story, i) => ({
      ...readStory(story, i),
      id: readId(story.id),
      poster: resolveMediaUrl(story.thumbnail_url),
      expires_at: story.expires_at,
      isExpired: (toInstant(story.expires_at) ?? now) < now,
    }));

import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { extractApiList, firstText, readEach, readId } from '@/core/api/values';
import { serverNow } from '@/core/api/serverClock';
import { toInstant } from '@/core/records/instant';
import type { Id } from '@/core/records/serverRecord';
import { readStory, type Story } from '@/directory/stories/stories';

/** A story as its business sees it, also when it is over. */
export interface OwnStory extends Story {
  key: string;
  id?: Id;
  /** A picture that stands for a video. */
  poster?: string;
  /** The server's text; nothing for a story without an end. */
  expires_at?: string | null;
  isExpired: boolean;
}

export const readOwnStories = (reply: unknown, now = serverNow()): OwnStory[] =>
  readEach(extractApiList(reply), (story, i) => ({
    ...readStory(story),
    key: `${readId(story.id) ?? ''} ${i}`,
    id: readId(story.id),
    poster: resolveMediaUrl(story.thumbnail_url),
    expires_at: firstText(story.expires_at) || null,
    isExpired: (toInstant(story.expires_at) ?? now) < now,
  }));

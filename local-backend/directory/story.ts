import type { Texts } from '../records';

/** A picture or a short film that a business shows for a day. */
export interface Story {
  id: number;
  businessId: number;
  title?: Texts;
  kind: 'image' | 'video';
  /** The address of the picture or film, and of a picture of it. */
  media: string;
  still: string | null;
  expiresAt: number;
}

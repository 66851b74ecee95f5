import type { FormFile } from './formFile';

/** A photo or video that the user has picked. Its `uri` shows it on this device. */
export interface PickedMedia extends FormFile {
  mediaType: 'image' | 'video';
  /** In bytes. */
  fileSize?: number;
  /** How long a video is; not every file tells. */
  durationMs?: number;
}

export interface PickOptions {
  /** Offers videos beside the photos. */
  videos?: boolean;
  /** Lets the user pick more than one. */
  several?: boolean;
  /** Hears of each photo that the device can't read. */
  onUnreadable?: () => void;
}

interface Clues {
  type?: string | null;
  mediaType?: string | null;
  fileName?: string | null;
  uri: string;
}

/** The content type tells best what a file is, then what the library calls it, then its name. */
export function detectMediaType({ type, mediaType, fileName, uri }: Clues): 'image' | 'video' {
  const [, told] = /^(image|video)\//i.exec(type ?? '') ?? [];
  const kind = (told ?? mediaType ?? '').toLowerCase();
  if (kind.includes('video')) return 'video';
  if (/image|photo/.test(kind)) return 'image';
  return VIDEO_FILE.test((fileName || uri).split(/[?#]/)[0]!) ? 'video' : 'image';
}

const VIDEO_FILE = /\.(mp4|mov|m4v|avi|webm|mkv)$/i;

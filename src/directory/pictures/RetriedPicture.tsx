import type { ComponentProps } from 'react';

import { Photo } from '@/kit/Photo';

import { reportImageLoadFailure, useHasFailed } from './failedPictures';

/** A photo that is tried again when it can't be loaded. */
export function RetriedPicture({ source, ...photo }: ComponentProps<typeof Photo>) {
  const failed = useHasFailed(source);
  // Another key makes it forget that it failed.
  return (
    <Photo
      key={String(failed)}
      source={failed ? null : source}
      onError={() => source && reportImageLoadFailure(source)}
      {...photo}
    />
  );
}

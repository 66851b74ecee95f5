import type { ReactNode } from 'react';

import { Foot } from '@/kit/Foot';
import { useArePhotosComing } from '@/platform/comingPhotos';

/** The buttons below a form that takes photos. They wait until what was picked is there. */
export function FormFoot({ children }: { children: ReactNode }) {
  const isWaiting = useArePhotosComing();
  return <Foot style={isWaiting && { opacity: 0.6, pointerEvents: 'none' }}>{children}</Foot>;
}

import { memo, useState } from 'react';

import type { ProductPresentationType } from '@/catalogue/items/productPresentation';
import { getMenuImageUri } from '@/catalogue/pictures/imageAddresses';
import { FadingPicture, type FadingPictureProps } from '@/platform/FadingPicture';

import { SmartProductImage } from './SmartProductImage';

interface Props {
  /** The quick one: the picture of the item's card. */
  fallbackUri: unknown;
  /** The large one, which lies over it once it is there. */
  detailUri: unknown;
  /** Whether the large one may be fetched now. */
  enableDetail: boolean;
  presentationType?: ProductPresentationType;
  /** Told of each of the two, by its full address. */
  onImageLoad?: (uri: string, event: LoadEvent) => void;
}

type LoadEvent = Parameters<NonNullable<FadingPictureProps['onLoad']>>[0];

/** A large picture of a product, which fills its parent. */
export const ProgressiveDetailImage = memo(function ProgressiveDetailImage({
  fallbackUri,
  detailUri,
  enableDetail,
  presentationType,
  onImageLoad,
}: Props) {
  const detail = getMenuImageUri(detailUri);
  const base = getMenuImageUri(fallbackUri) ?? detail;
  const [failed, setFailed] = useState<string | null>(null);
  return (
    <>
      <SmartProductImage
        uri={base}
        mode="detail"
        foregroundResizeMode="contain"
        presentationType={presentationType}
        onImageLoad={(event) => base && onImageLoad?.(base, event)}
      />
      {enableDetail && detail && detail !== base && detail !== failed ? (
        <FadingPicture
          source={detail}
          fit="contain"
          fade={0}
          onLoad={(event) => onImageLoad?.(detail, event)}
          onError={() => setFailed(detail)}
        />
      ) : null}
    </>
  );
});

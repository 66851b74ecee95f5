import { memo, useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import {
  getSmartImageResizeMode,
  type ProductPresentationType,
} from '@/catalogue/items/productPresentation';
import { getMenuImageUri } from '@/catalogue/pictures/imageAddresses';
import { Icon } from '@/kit/Icon';
import { FadingPicture, type FadingPictureProps } from '@/platform/FadingPicture';
import { gradientGround } from '@/platform/gradientGround';

interface Props {
  /** An address or a path on the server, as an item's record has it. */
  uri: unknown;
  presentationType?: ProductPresentationType;
  mode?: 'card' | 'similar' | 'buyAgain' | 'thumbnail' | 'detail';
  foregroundResizeMode?: 'cover' | 'contain';
  placeholderIcon?: string;
  onImageLoad?: FadingPictureProps['onLoad'];
  /** Of its corners. */
  radius?: number;
  /** Its size; without it, it fills its parent. */
  style?: StyleProp<ViewStyle>;
  /** Drawn over the picture, such as a badge. */
  children?: ReactNode;
}

/** Those that were there before are there at once. */
const seen = new Set<string | null>();

/** The picture of a product. Until it is there, and when it can't be, a bag stands in its place. */
export const SmartProductImage = memo(function SmartProductImage({
  uri,
  presentationType = 'default',
  mode = 'card',
  foregroundResizeMode,
  placeholderIcon,
  onImageLoad,
  radius = 0,
  style,
  children,
}: Props) {
  const source = getMenuImageUri(uri);
  const [failed, setFailed] = useState<string | null>(null);
  const [shown, setShown] = useState(() => (seen.has(source) ? source : null));
  const isFashion = presentationType === 'fashion';
  return (
    <View style={[styles.frame, { borderRadius: radius }, style]}>
      {source && source === shown ? null : (
        <Icon
          icon={placeholderIcon ?? (isFashion ? 'solar:bag-4-linear' : 'solar:bag-smile-linear')}
          width={mode === 'detail' ? 54 : 26}
          // Paler than the brand's purple by more than half: it only stands in.
          color={isFashion ? '#9498A3' : '#BAB2D6'}
        />
      )}
      {source && source !== failed ? (
        <FadingPicture
          source={source}
          fit={getSmartImageResizeMode({ preferredMode: foregroundResizeMode })}
          fade={150}
          radius={radius}
          onLoad={(event) => {
            seen.add(source);
            setShown(source);
            onImageLoad?.(event);
          }}
          onError={() => {
            seen.delete(source);
            setShown(null);
            setFailed(source);
          }}
        />
      ) : null}
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F7F4FF',
    ...gradientGround('linear-gradient(#FFFFFF, #F3EEFB)'),
  },
});

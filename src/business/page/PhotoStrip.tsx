/*
 * Shows the photos in a pager, with a shade over their top and a counter near their foot.
 * PhotoPager reports each turn through onIndexChange, which moves the counter, while a press on a
 * photo hands its index to the caller.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Photo } from '@/kit/Photo';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { gradientGround } from '@/platform/gradientGround';

import { PhotoPager } from './PhotoPager';

/** Its foot lies under the round corners of what follows. */
export const STRIP_HEIGHT = 257;

interface Props {
  photos: string[];
  /**
   * Gets the index from 0, though the photo's label counts from 1.
   */
  onOpen: (index: number) => void;
}

/** The photos of a business, at the top of its page. */
export function PhotoStrip({ photos, onOpen }: Props) {
  const text = useText();
  // Counts from 0. The counter adds 1 and stops at the number of photos: position 0 of 3 gives "1
  // / 3", and if the list shrinks from 5 to 2 at position 4, it gives "2 / 2" and not "5 / 2".
  const [position, setPosition] = useState(0);
  return (
    <View>
      <PhotoPager
        items={photos}
        onIndexChange={setPosition}
        renderPage={(photo, index) => (
          <Touchable
            label={`${text('businessPage.photo')} ${index + 1}`}
            onPress={() => onOpen(index)}
          >
            <Photo source={photo} style={{ height: STRIP_HEIGHT }} />
          </Touchable>
        )}
      />
      <View style={styles.shade} />
      <View style={styles.counter}>
        <Text latin size={12} weight="semiBold" color={ZEZ_COLORS.card}>
          {`${Math.min(position + 1, photos.length)} / ${photos.length}`}
        </Text>
      </View>
    </View>
  );
}

/**
 * Both layers lie over the pager and let presses through, so the photo under them can still be
 * opened and turned.
 */
const styles = StyleSheet.create({
  // So that the buttons above the photos stand out.
  shade: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    height: 64,
    pointerEvents: 'none',
    ...gradientGround('linear-gradient(rgba(0, 0, 0, 0.6), rgba(0, 0, 0, 0))'),
  },
  counter: {
    position: 'absolute',
    bottom: 36,
    alignSelf: 'center',
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: config.radius.round,
    backgroundColor: config.colors.veil,
    pointerEvents: 'none',
  },
});

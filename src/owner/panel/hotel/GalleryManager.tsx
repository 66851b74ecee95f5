/*
 * Shows a hotel's photos in a numbered row and lets the user add and remove them. The images
 * belong to the parent: picking and removing both pass a new array to onChange. Position in that
 * array decides the number and the cover. A picked photo becomes a record with its uri and an
 * isNew flag, and this component sends it nowhere.
 */
import { StyleSheet, View } from 'react-native';

import { usePickMedia } from '@/core/forms/usePickMedia';
import { Icon } from '@/kit/Icon';
import { IconButton } from '@/kit/IconButton';
import { Photo } from '@/kit/Photo';
import { ScrollRow } from '@/kit/ScrollRow';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { askToDelete, EmptyBox, PartHead } from './hotelControls';
import type { HotelPhoto } from './hotelRecords';

interface Props {
  images?: HotelPhoto[];
  onChange?: (images: HotelPhoto[]) => void;
}

/** The photos of a hotel. The first one is its cover. */
export function GalleryManager({ images = [], onChange }: Props) {
  const pickMedia = usePickMedia();

  // When nothing was picked, it ends without calling onChange. New photos go after the existing
  // ones, so the cover changes only if the gallery was empty.
  async function pickImage() {
    const media = await pickMedia({ several: true });
    if (!media.length) return;
    // The time is read once for the whole batch, and the index keeps the ids apart within it:
    // three photos picked at 1000 become new-1000-0, new-1000-1 and new-1000-2. The id is both the
    // React key and what removeImage looks for, so no two photos may share one.
    const now = Date.now();
    onChange?.([
      ...images,
      ...media.map(({ uri }, i) => ({ id: `new-${now}-${i}`, uri, label: '', isNew: true })),
    ]);
  }

  // The removal sits in the callback handed to askToDelete, not in the press itself. It goes by
  // id, because positions shift when an earlier photo goes. Removing the cover needs no extra
  // step: the next photo moves to index 0.
  const removeImage = (id: string) =>
    askToDelete('Delete Photo', 'Remove this photo?', () =>
      onChange?.(images.filter((image) => image.id !== id)),
    );

  return (
    <View style={{ gap: 12 }}>
      <PartHead
        title={`Photo Gallery (${images.length})`}
        button={{ text: 'Add Photos', icon: 'solar:camera-add-linear', onPress: pickImage }}
      />
      {images.length ? (
        <ScrollRow inset={0}>
          {images.map(({ id, uri }, i) => (
            <Photo key={id} source={uri} label={`Photo ${i + 1}`} style={styles.photo}>
              {i === 0 ? (
                <Text size={10} weight="bold" style={styles.cover}>
                  COVER
                </Text>
              ) : null}
              <Text size={11} weight="bold" color={ZEZ_COLORS.card} style={styles.number}>
                {i + 1}
              </Text>
              <IconButton
                icon="solar:close-circle-bold"
                label={`Delete photo ${i + 1}`}
                color={config.colors.red}
                onPress={() => removeImage(id)}
                style={styles.remove}
              />
            </Photo>
          ))}
          <Touchable label="Add Photos" onPress={pickImage} style={[styles.photo, styles.add]}>
            <Icon icon="solar:add-circle-linear" width={28} color={ZEZ_COLORS.muted} />
          </Touchable>
        </ScrollRow>
      ) : (
        <EmptyBox
          icon="solar:gallery-add-linear"
          text="Tap to add hotel photos"
          onPress={pickImage}
        />
      )}
    </View>
  );
}

/**
 * The labels and the delete button are placed with start and end, so they change sides in a
 * right-to-left layout.
 */
const styles = StyleSheet.create({
  photo: { width: 120, height: 90, borderRadius: config.radius.small },
  cover: {
    position: 'absolute',
    top: 6,
    start: 6,
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: config.colors.amber,
  },
  number: {
    position: 'absolute',
    bottom: 6,
    start: 6,
    paddingHorizontal: 6,
    borderRadius: 6,
    backgroundColor: config.colors.veil,
  },
  remove: { position: 'absolute', top: -4, end: -4 },
  add: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: config.colors.outline,
    backgroundColor: ZEZ_COLORS.card,
  },
});

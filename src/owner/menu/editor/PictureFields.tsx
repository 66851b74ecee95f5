/*
 * Shows an item's main picture with its further ones, and turns what the user does into updates of
 * the pictures' draft. Nothing is uploaded here: each action passes a function to the owner of the
 * draft, mostly one from itemPictures, and the new draft comes back as a prop. The one state kept
 * here is how many pictures were picked last, which decides where the row of thumbnails scrolls
 * to.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { usePickMedia } from '@/core/forms/usePickMedia';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { IconButton } from '@/kit/IconButton';
import { Photo } from '@/kit/Photo';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { ScrollRow } from '@/kit/ScrollRow';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useOneAtATime } from '@/kit/useOneAtATime';

import {
  addPictures,
  keyOfImage,
  pickMain,
  removeMain,
  removePicture,
  setMain,
  type PicturesDraft,
} from './itemPictures';

interface Props {
  pictures: PicturesDraft;
  /**
   * Takes a function and no finished draft, because a pick takes time. What was removed or typed
   * meanwhile is in the draft that the function gets, and would be undone by one taken from the
   * render that began the pick.
   */
  onChange: (update: (pictures: PicturesDraft) => PicturesDraft) => void;
  /**
   * Changes the title of the section, nothing else.
   */
  isFashion: boolean;
}

/** The main picture of an item, and further ones. A cancelled pick changes nothing. */
export function PictureFields({ pictures, onChange, isFashion }: Props) {
  const text = useText();
  const pickMedia = usePickMedia();
  const { preview, existing, added, main } = pictures;
  // Stored pictures come first and new ones last, in the order they were added; scrolling to the
  // newest relies on that. The key is what removePicture and setMain look for. A stored picture
  // without an id can't become the main one, as a save names a stored one by its id.
  const thumbnails = [
    ...existing.map((image) => ({
      key: keyOfImage(image),
      uri: image.image_url,
      canBeMain: !!image.id,
    })),
    ...added.map(({ uri }) => ({ key: uri, uri, canBeMain: true })),
  ];

  /** How many were picked last. They stand at the end, which can be out of view. */
  const [newest, setNewest] = useState(0);

  // A phone takes a while to make smaller copies of large photos.
  const mainPick = useOneAtATime(async () => {
    // Only the first picture counts. An empty list leaves `picked` undefined.
    const [picked] = await pickMedia();
    if (picked) onChange((now) => pickMain(now, picked));
  });
  // Has its own guard beside that of the main picture, so each button shows as busy for its own
  // pick.
  const morePicks = useOneAtATime(async () => {
    const picked = await pickMedia({ several: true });
    // Leaves `newest` alone as well, so the row keeps its place.
    if (!picked.length) return;
    onChange((now) => addPictures(now, picked));
    // With 5 thumbnails of which 2 are new, the row is given 5 - 2 = 3, the index of the first new
    // one.
    setNewest(picked.length);
  });

  // Below a thumbnail stands a pill for the main picture, a link for one that can become it, and
  // nothing for a stored one without an id.
  return (
    <Section
      icon="solar:gallery-linear"
      title={text(isFashion ? 'menuManagement.productImage' : 'menuManagement.itemImage')}
      subtitle={text('menuManagement.imageFormats')}
    >
      <Row gap={12}>
        <Photo source={preview} style={styles.main} />
        <View style={{ flex: 1, gap: 8 }}>
          <Button
            kind="soft"
            icon="solar:cloud-upload-linear"
            text={text(preview ? 'menuManagement.changeImage' : 'menuManagement.uploadImage')}
            busy={mainPick.busy}
            onPress={() => void mainPick.run()}
          />
          {preview ? (
            <TextLink
              icon="solar:trash-bin-minimalistic-linear"
              text={text('menuManagement.removeImage')}
              color={ZEZ_COLORS.danger}
              onPress={() => onChange(removeMain)}
            />
          ) : null}
        </View>
      </Row>
      <Text preset="label">{text('menuManagement.productImages')}</Text>
      {thumbnails.length ? (
        <View style={{ marginHorizontal: -16 }}>
          <ScrollRow shown={newest ? thumbnails.length - newest : -1}>
            {thumbnails.map(({ key, uri, canBeMain }) => (
              <View key={key} style={styles.more}>
                <Photo source={uri} style={styles.thumbnail}>
                  <IconButton
                    icon="solar:trash-bin-minimalistic-linear"
                    label={text('menuManagement.removeImage')}
                    size={18}
                    color={ZEZ_COLORS.danger}
                    onPress={() => {
                      onChange((now) => removePicture(now, key));
                      // The count no longer fits once a picture is gone: with 5 thumbnails and 2
                      // new ones, the index would slip from 3 to 2, an old picture. With 0 the row
                      // gets -1, which is no thumbnail.
                      setNewest(0);
                    }}
                    style={styles.remove}
                  />
                </Photo>
                {key === main ? (
                  <View style={styles.isMain}>
                    <Pill text={text('menuManagement.mainImage')} />
                  </View>
                ) : canBeMain ? (
                  <TextLink
                    text={text('menuManagement.setAsMain')}
                    onPress={() => onChange((now) => setMain(now, key, uri))}
                  />
                ) : null}
              </View>
            ))}
          </ScrollRow>
        </View>
      ) : null}
      <Button
        kind="soft"
        icon="solar:add-linear"
        text={text('menuManagement.addMoreImages')}
        busy={morePicks.busy}
        onPress={() => void morePicks.run()}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  main: { width: 104, height: 104, borderRadius: config.radius.medium },
  more: { width: 124, gap: 6 },
  thumbnail: { width: 124, height: 124, borderRadius: config.radius.medium },
  // As high as the link below the others.
  isMain: { minHeight: 44, justifyContent: 'center' },
  remove: {
    position: 'absolute',
    top: 4,
    end: 4,
    borderRadius: 22,
    backgroundColor: ZEZ_COLORS.card,
  },
});

/*
 * Shows either a box that opens the device's picker or, once something is picked, a preview with
 * its type, name and size. The picked media belongs to the parent: a pick goes up through a
 * callback, and comes back as a prop if the parent accepts it. Both layouts start the same guarded
 * pick, and its busy state drives the spinner and blocks clearing.
 */
import { StyleSheet, View } from 'react-native';

import { usePickMedia } from '@/core/forms/usePickMedia';
import { useText } from '@/i18n/LocaleProvider';
import { getFileSize } from '@/i18n/utilities';
import { FieldNote } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { IconButton } from '@/kit/IconButton';
import { Pill } from '@/kit/Pill';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useOneAtATime } from '@/kit/useOneAtATime';
import type { PickedMedia } from '@/platform/pickedMedia';

import { StoryMedia } from './StoryMedia';

interface Props {
  /**
   * Null shows the empty box. The media type is also the last part of a text key, so each type
   * that can be picked needs a text of its own.
   */
  media: PickedMedia | null;
  onPick: (media: PickedMedia) => void;
  onClear: () => void;
  /**
   * An empty string counts as no error: the red border depends on whether there is any text.
   */
  error?: string;
  /**
   * Blocks picking and clearing, but not the playback of the preview.
   */
  disabled: boolean;
  playing: boolean;
  onPlay: (playing: boolean) => void;
}

/** Takes the photo or the video of a new story from the device. A cancelled pick changes nothing. */
export function StoryMediaField({
  media,
  onPick,
  onClear,
  error,
  disabled,
  playing,
  onPlay,
}: Props) {
  const text = useText();
  const pickMedia = usePickMedia();

  // A phone takes a while to copy a long video.
  const { run: pick, busy: picking } = useOneAtATime(async () => {
    // The picker gives a list, of which only the first entry is used. After a cancelled pick there
    // is no first entry, so the parent isn't called and an earlier choice stays.
    const [picked] = await pickMedia({ videos: true });
    if (picked) onPick(picked);
  });

  return (
    <View style={{ gap: 8 }}>
      <Text preset="label">{text('businessManagement.stories.fields.media.label')}</Text>
      {media ? (
        <View style={styles.picked}>
          <StoryMedia
            uri={media.uri}
            isVideo={media.mediaType === 'video'}
            firstPicture
            playing={playing}
            onPlay={onPlay}
            style={[styles.preview, !!error && styles.wrong]}
          />
          <View style={styles.texts}>
            <Pill
              text={text(`businessManagement.stories.fields.mediaType.options.${media.mediaType}`)}
            />
            <Text latin preset="label" numberOfLines={3}>
              {media.fileName || media.uri.split('/').at(-1)}
            </Text>
            <Text latin preset="caption">
              {getFileSize(media.fileSize ?? 0)}
            </Text>
            <View style={styles.actions}>
              <IconButton
                icon="solar:gallery-linear"
                label={text('businessManagement.stories.fields.media.cta')}
                busy={picking}
                disabled={disabled}
                onPress={pick}
                style={styles.action}
              />
              <IconButton
                icon="solar:trash-bin-minimalistic-linear"
                label={text('common.clear')}
                color={ZEZ_COLORS.danger}
                disabled={disabled || picking}
                onPress={onClear}
                style={styles.action}
              />
            </View>
          </View>
        </View>
      ) : (
        <Touchable
          aria-busy={picking}
          disabled={disabled || picking}
          onPress={pick}
          style={[styles.box, !!error && styles.wrong]}
        >
          {picking ? (
            <Spinner size="large" />
          ) : (
            <Icon icon="solar:cloud-upload-linear" width={36} color={ZEZ_COLORS.purple} />
          )}
          <Text weight="semiBold" color={ZEZ_COLORS.purple} align="center">
            {text('businessManagement.stories.fields.media.cta')}
          </Text>
          <Text preset="caption" align="center">
            {text('businessManagement.stories.fields.media.hint')}
          </Text>
        </Touchable>
      )}
      <FieldNote error={error} />
    </View>
  );
}

/**
 * The preview of 160 by 284 is close to 9:16, since 160 × 16 / 9 is about 284. The error style has
 * to come after the box style to turn its purple border red; the border stays dashed because the
 * error style sets only width and colour.
 */
const styles = StyleSheet.create({
  box: {
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ZEZ_COLORS.purple,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  wrong: { borderWidth: 1, borderColor: ZEZ_COLORS.danger },
  picked: { flexDirection: 'row', gap: 16 },
  preview: { width: 160, height: 284, borderRadius: config.radius.medium },
  texts: { flex: 1, gap: 8, alignItems: 'flex-start' },
  actions: { flexDirection: 'row', gap: 8 },
  action: { borderRadius: config.radius.small, backgroundColor: config.colors.buttonSoft },
});

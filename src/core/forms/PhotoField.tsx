import { StyleSheet, View } from 'react-native';

import { getFileSize } from '@/i18n/utilities';
import { FieldNote } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { Photo } from '@/kit/Photo';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useOneAtATime } from '@/kit/useOneAtATime';
import type { PickedMedia } from '@/platform/pickedMedia';

import { usePickMedia } from './usePickMedia';

interface Props {
  label: string;
  /** Asks for a photo where there is none. */
  cta: string;
  hint?: string;
  /** Says that a press replaces the photo. */
  changeHint: string;
  /** What was picked. */
  photo?: PickedMedia | null;
  /** What the server has, shown until something else is picked. */
  stored?: { uri: string; name: string } | null;
  onPick: (photo: PickedMedia) => void;
  error?: string;
  disabled?: boolean;
}

/** The field of a form that takes a photo from the device. A cancelled pick changes nothing. */
export function PhotoField({
  label,
  cta,
  hint,
  changeHint,
  photo,
  stored,
  onPick,
  error,
  disabled,
}: Props) {
  const pickMedia = usePickMedia();
  const uri = photo?.uri ?? stored?.uri;
  const name = photo ? nameOf(photo) : stored?.name;

  // A phone takes a while to make a smaller copy of a large photo.
  const { run: pick, busy: picking } = useOneAtATime(async () => {
    const [picked] = await pickMedia();
    if (picked) onPick(picked);
  });

  return (
    <View style={{ gap: 6 }}>
      <Text preset="label">{label}</Text>
      <Touchable
        label={[label, name ?? cta].join(': ')}
        aria-busy={picking}
        disabled={disabled}
        onPress={pick}
        style={[styles.box, !!uri && styles.filled, !!error && styles.wrong]}
      >
        {uri ? (
          <>
            <Photo isPrivate source={uri} style={styles.picture}>
              {picking ? <Spinner /> : null}
            </Photo>
            <View style={styles.texts}>
              <Text anyLanguage weight="semiBold" numberOfLines={2}>
                {name}
              </Text>
              {photo ? (
                <Text anyLanguage preset="caption">
                  {getFileSize(photo.fileSize ?? 0)}
                </Text>
              ) : null}
              <Text size={13} color={ZEZ_COLORS.purple}>
                {changeHint}
              </Text>
            </View>
          </>
        ) : (
          <>
            {picking ? (
              <Spinner />
            ) : (
              <Icon icon="solar:cloud-upload-linear" width={32} color={ZEZ_COLORS.purple} />
            )}
            <Text weight="semiBold" color={ZEZ_COLORS.purple} align="center">
              {cta}
            </Text>
            {hint ? (
              <Text preset="caption" align="center">
                {hint}
              </Text>
            ) : null}
          </>
        )}
      </Touchable>
      <FieldNote error={error} />
    </View>
  );
}

/** Not every file has a name of its own. */
const nameOf = ({ fileName, uri }: PickedMedia) => fileName || uri.split('/').at(-1);

const styles = StyleSheet.create({
  box: {
    minHeight: 160,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: ZEZ_COLORS.purple,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  filled: { minHeight: 120, flexDirection: 'row', justifyContent: 'flex-start', gap: 12 },
  wrong: { borderColor: ZEZ_COLORS.danger },
  picture: { width: 96, height: 96, borderRadius: config.radius.small },
  texts: { flex: 1, gap: 4 },
});

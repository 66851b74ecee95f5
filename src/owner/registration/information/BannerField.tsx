/*
 * Shows the banner of a business with buttons to pick another and to delete it. The component
 * stores neither picture: a new pick goes to the parent through `onPick` and comes back as
 * `picked`. What the delete button does depends on which picture is shown.
 */
import { StyleSheet } from 'react-native';

import { usePickMedia } from '@/core/forms/usePickMedia';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { IconButton } from '@/kit/IconButton';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useOneAtATime } from '@/kit/useOneAtATime';
import type { PickedMedia } from '@/platform/pickedMedia';

interface Props {
  picked: PickedMedia | null;
  stored?: string;
  /**
   * Gets `null` when the user discards the pick; the stored banner, if there is one, then shows
   * again.
   */
  onPick: (picked: PickedMedia | null) => void;
  /**
   * Without it, a stored banner has no delete button.
   */
  onDeleteStored?: () => void;
}

/** The wide picture of a business. What was picked and isn't saved yet goes before the stored one. */
export function BannerField({ picked, stored, onPick, onDeleteStored }: Props) {
  const text = useText();
  const pickMedia = usePickMedia();
  const shown = picked?.uri ?? stored;
  // Must follow the same precedence as `shown`, so that the button removes the picture the user
  // sees. With both a pick and a stored banner, the first press only drops the pick.
  const remove = picked ? () => onPick(null) : onDeleteStored;

  const { run: pickBanner, busy: picking } = useOneAtATime(async () => {
    const [photo] = await pickMedia();
    // An empty list leaves the current banner as it is.
    if (photo) onPick(photo);
  });

  return (
    <Row gap={12}>
      <Button
        kind="soft"
        icon="solar:cloud-upload-linear"
        text={text(
          `registerBusinessForm.placeInfo.fields.banner.${shown ? 'changeBtn' : 'uploadBtn'}`,
        )}
        onPress={pickBanner}
        busy={picking}
        style={{ flex: 1 }}
      />
      {shown ? <Photo source={shown} style={styles.banner} /> : null}
      {shown && remove ? (
        <IconButton
          icon="solar:trash-bin-trash-linear"
          label={text('common.delete')}
          color={ZEZ_COLORS.danger}
          // Else it would delete the stored one in place of what was picked.
          disabled={picking}
          onPress={remove}
        />
      ) : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  banner: { width: 77, height: 48, borderRadius: config.radius.small },
});

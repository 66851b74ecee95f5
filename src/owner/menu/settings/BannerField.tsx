/*
 * Shows the banner of the settings draft and lets an owner pick or remove one. It keeps no picture
 * itself: a pick or a removal goes out through `onChange`, and the new value comes back as
 * `banner`. With a banner there is only the button to remove it; without one, the lent picture, if
 * any, stands above the button for uploading.
 */
import { StyleSheet } from 'react-native';

import { usePickMedia } from '@/core/forms/usePickMedia';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { IconButton } from '@/kit/IconButton';
import { Photo } from '@/kit/Photo';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useOneAtATime } from '@/kit/useOneAtATime';

import { isPicked, type SettingsDraft } from './settingsDraft';

interface Props {
  /**
   * Either a picture just picked, which is shown by its `uri`, or the address of a stored one.
   * Null when the menu has none of its own.
   */
  banner: SettingsDraft['banner'];
  /** What customers see as long as the menu has no banner of its own. Here, nobody can remove it. */
  lent: string | null;
  /**
   * Gets null when the banner is removed.
   */
  onChange: (banner: SettingsDraft['banner']) => void;
}

/** The picture above the menu. A cancelled pick changes nothing. */
export function BannerField({ banner, lent, onChange }: Props) {
  const text = useText();
  const pickMedia = usePickMedia();
  // `picking` keeps the upload button busy until the picker has answered.
  const { run: pick, busy: picking } = useOneAtATime(async () => {
    // Only the first picture counts. From an empty list `picked` is undefined, and the draft keeps
    // what it had.
    const [picked] = await pickMedia();
    if (picked) onChange(picked);
  });

  return (
    <Section icon="solar:gallery-wide-linear" title={text('menuSettings.menuBanner')}>
      {banner ? (
        <Photo source={isPicked(banner) ? banner.uri : banner} fit="contain" style={styles.banner}>
          <IconButton
            icon="solar:trash-bin-minimalistic-linear"
            label={text('menuSettings.removeBanner')}
            color={ZEZ_COLORS.danger}
            onPress={() => onChange(null)}
            style={styles.remove}
          />
        </Photo>
      ) : (
        <>
          {lent ? (
            <>
              <Photo source={lent} fit="contain" style={styles.banner} />
              <Text preset="caption">{text('menuSettings.lentBanner')}</Text>
            </>
          ) : null}
          <Button
            kind="soft"
            icon="solar:cloud-upload-linear"
            text={text('menuSettings.uploadBanner')}
            busy={picking}
            onPress={pick}
          />
        </>
      )}
    </Section>
  );
}

/**
 * `end` follows the direction of writing, so the button to remove the banner changes corners in
 * languages written from right to left.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', height: 120, borderRadius: config.radius.small },
  remove: {
    position: 'absolute',
    top: 8,
    end: 8,
    borderRadius: 22,
    backgroundColor: ZEZ_COLORS.card,
  },
});

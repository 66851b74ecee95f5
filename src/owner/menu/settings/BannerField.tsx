import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { IconButton } from '@/kit/IconButton';
import { Photo } from '@/kit/Photo';
import { Section } from '@/kit/Section';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { pickMedia } from '@/platform/pickMedia';

import type { SettingsDraft } from './settingsDraft';

interface Props {
  draft: SettingsDraft;
  change: (changes: Partial<SettingsDraft>) => void;
}

/** The picture above the menu. A cancelled pick changes nothing. */
export function BannerField({ draft: { banner }, change }: Props) {
  const text = useText();
  const { run: pick, busy: picking } = useOneAtATime(async () => {
    const [picked] = await pickMedia();
    if (picked) change({ banner: picked.uri, pickedBanner: picked, bannerRemoved: false });
  });

  return (
    <Section icon="solar:gallery-wide-linear" title={text('menuSettings.menuBanner')}>
      {banner ? (
        <Photo source={banner} fit="contain" style={styles.banner}>
          <IconButton
            icon="solar:trash-bin-minimalistic-linear"
            label={text('menuSettings.removeBanner')}
            color={ZEZ_COLORS.danger}
            onPress={() => change({ banner: null, pickedBanner: null, bannerRemoved: true })}
            style={styles.remove}
          />
        </Photo>
      ) : (
        <Button
          kind="soft"
          icon="solar:cloud-upload-linear"
          text={text('menuSettings.uploadBanner')}
          busy={picking}
          onPress={pick}
        />
      )}
    </Section>
  );
}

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

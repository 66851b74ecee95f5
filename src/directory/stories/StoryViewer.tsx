import { StyleSheet, View } from 'react-native';

import { lazyScreen } from '@/core/navigation/lazy';
import { useText } from '@/i18n/LocaleProvider';
import { FullSheet } from '@/kit/FullSheet';
import { Icon } from '@/kit/Icon';
import { square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { StoryPlayerProps } from './StoryPlayer';

interface Props extends StoryPlayerProps {
  open: boolean;
}

/** Most runs of the app open no story, so the start doesn't load what plays them. */
const StoryPlayer = lazyScreen(() => import('./StoryPlayer'));

/** Plays the stories of one business after the other. */
export function StoryViewer({ open, ...stories }: Props) {
  const text = useText();
  return (
    <FullSheet
      open={open}
      onClose={stories.onClose}
      label={stories.groups[stories.first]?.name}
      background="#000000"
      topColor="#000000"
    >
      <StoryPlayer {...stories} />
      <Touchable label={text('common.close')} onPress={stories.onClose} style={styles.close}>
        <View style={styles.cross} />
        <Icon icon="solar:close-circle-bold" width={32} color={ZEZ_COLORS.card} />
      </Touchable>
    </FullSheet>
  );
}

const styles = StyleSheet.create({
  /** Seen through the icon, also where the player can't be loaded and the ground is light. */
  cross: {
    position: 'absolute',
    width: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: '#000000',
  },
  close: { position: 'absolute', top: 24, end: 8, ...square(48) },
});

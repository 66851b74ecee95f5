import { useIsFocused } from '@react-navigation/native';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Photo } from '@/kit/Photo';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { Video } from '@/platform/Video';

interface Props {
  uri: string;
  isVideo: boolean;
  /** A picture that stands for a video until it plays. */
  poster?: string;
  /** A video without one shows its first picture; that takes a player, so only for a single one. */
  firstPicture?: boolean;
  playing: boolean;
  onPlay: (playing: boolean) => void;
  style: StyleProp<ViewStyle>;
}

/** A photo, or a video that plays when it is touched. Only then does it take a player. */
export function StoryMedia({ uri, isVideo, poster, firstPicture, playing, onPlay, style }: Props) {
  const text = useText();
  const inView = useIsFocused();
  if (!isVideo) return <Photo source={uri} style={style} />;
  const plays = playing && inView;
  return (
    <Touchable
      label={text(plays ? 'businessManagement.stories.pause' : 'businessManagement.stories.play')}
      onPress={() => onPlay(!plays)}
      style={[styles.video, style]}
    >
      {plays || firstPicture ? (
        <Video source={uri} stopped={!plays} sound onEnd={() => onPlay(false)} />
      ) : poster ? (
        <Photo source={poster} style={StyleSheet.absoluteFill} />
      ) : null}
      {plays ? null : (
        <View style={styles.play}>
          <Icon icon="solar:play-bold" width={24} color={ZEZ_COLORS.card} />
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  video: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.deepPurple,
  },
  play: { ...circle(48), backgroundColor: config.colors.veil },
});

import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

interface Props {
  source: number;
  stopped: boolean;
  onEnd: () => void;
}

/** A packaged video that plays once, silently, and covers its parent. */
export function Video({ source, stopped, onEnd }: Props) {
  const player = useVideoPlayer(source, (created) => {
    created.muted = true;
    created.volume = 0;
    created.play();
  });
  useEventListener(player, 'playToEnd', onEnd);
  useEffect(() => {
    if (stopped) player.pause();
  }, [player, stopped]);

  return (
    <VideoView
      player={player}
      style={StyleSheet.absoluteFill}
      contentFit="cover"
      nativeControls={false}
    />
  );
}

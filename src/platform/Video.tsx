import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

export interface VideoProps {
  /** A packaged file, or a web address. */
  source: number | string;
  /** Holds it where it is. */
  stopped: boolean;
  fit?: 'cover' | 'contain';
  /** Silent without it. */
  sound?: boolean;
  onEnd?: () => void;
}

/** A video that plays once, over the whole of its parent. */
export function Video({ source, stopped, fit = 'cover', sound = false, onEnd }: VideoProps) {
  const player = useVideoPlayer(source, (created) => {
    created.muted = !sound;
    created.volume = sound ? 1 : 0;
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEffect(() => {
    if (stopped) player.pause();
    else player.play();
  }, [player, stopped]);

  return (
    <VideoView
      player={player}
      style={StyleSheet.absoluteFill}
      contentFit={fit}
      nativeControls={false}
      // The other kind is a black hole before its first picture, and lags behind a finger that drags it.
      surfaceType="textureView"
    />
  );
}

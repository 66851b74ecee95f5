/*
 * Plays the intro and tells its owner once when it is over. The video's end and a timer set the
 * same flag, whichever comes first, and the other then changes nothing. An effect on that flag
 * makes the report. The screen can stay mounted after that, with the video stopped, while the
 * owner waits for the app behind it.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import introVideo from '@/assets/brand/new-intro-app.mp4';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { appVersion } from '@/platform/appInfo';
import { Video } from '@/platform/Video';

const LONGEST_INTRO_MS = 2000;

/** The intro video. It finishes when the video ends, and at the latest after two seconds. */
export function InitialLoadingScreen({ onFinish }: { onFinish: () => void }) {
  const { bottom } = useSafeAreaInsets();
  const [finished, setFinished] = useState(false);
  useEffect(() => {
    // Also covers a video that never reports its end, which would otherwise hold up the start.
    const timer = setTimeout(() => setFinished(true), LONGEST_INTRO_MS);
    return () => clearTimeout(timer);
  }, []);

  // Calls the newest callback without being a dependency of the effect. AppContent passes a new
  // function in each drawing, which would otherwise repeat the report.
  const report = useEffectEvent(onFinish);
  useEffect(() => {
    if (finished) report();
  }, [finished]);

  return (
    <View style={styles.screen}>
      <Video source={introVideo} stopped={finished} onEnd={() => setFinished(true)} />
      <Text latin size={11} color="#BBBBBB" style={[styles.version, { bottom: bottom + 16 }]}>
        v{appVersion}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: ZEZ_COLORS.purple },
  version: { position: 'absolute', alignSelf: 'center' },
});

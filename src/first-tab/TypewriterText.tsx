import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { usePageMoves } from '@/core/navigation/pageMotion';
import { useInFront } from '@/core/navigation/useInFront';
import { Text } from '@/kit/Text';
import { closedBox } from '@/platform/closedBox';
import { useFrameSize } from '@/platform/useFrameSize';

import { createTypist, type Typist } from './typist';

interface Props {
  phrases: string[];
  size: number;
  color: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * One line that types its phrases one after another, for ever; on a phone, the end of a long one
 * stays in sight. It rests while nobody sees it.
 */
export function TypewriterText({ phrases, size, color, style }: Props) {
  const [typed, setTyped] = useState('');
  const { view, isSeen } = useSeen();
  // The same phrases can come in a new list.
  const script = phrases.join('\n');

  const typist = useRef<Typist>(undefined);
  useEffect(() => {
    typist.current = createTypist(script.split('\n'), setTyped);
  }, [script]);
  useEffect(() => {
    if (isSeen) return typist.current?.type();
  }, [isSeen, script]);

  return (
    <View ref={view} style={style} aria-hidden>
      {/* It gives the line its height, so that a letter moves nothing else on the page. */}
      <Text size={size}>{'\u00A0'}</Text>
      <View style={[StyleSheet.absoluteFill, closedBox]}>
        <Text size={size} color={color} numberOfLines={1} ellipsizeMode="head">
          {typed}
          <Text size={size} color={color} style={{ opacity: 0.55 }}>
            |
          </Text>
        </Text>
      </View>
    </View>
  );
}

/** Whether a view is on the screen, and the screen at rest in front. */
function useSeen() {
  const view = useRef<View>(null);
  const [onScreen, setOnScreen] = useState(true);
  const { height: screenHeight } = useFrameSize();
  const moves = usePageMoves();
  const inFront = useInFront();
  useEffect(() => {
    if (moves) return;
    view.current?.measureInWindow((_x, y, _width, height) =>
      setOnScreen(y + height >= 0 && y <= screenHeight),
    );
  }, [moves, screenHeight]);
  return { view, isSeen: inFront && onScreen && !moves };
}

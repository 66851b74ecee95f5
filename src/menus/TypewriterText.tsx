import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useInFront } from '@/core/navigation/useInFront';
import { Text } from '@/kit/Text';

const TYPING_MS = 45;
const DELETING_MS = 22;
const HOLD_MS = 1500;
const PAUSE_MS = 350;

interface Props {
  phrases: string[];
  size: number;
  color: string;
  style?: StyleProp<TextStyle>;
}

/** One line that types its phrases one after another, for ever. It rests while nobody sees it. */
export function TypewriterText({ phrases, size, color, style }: Props) {
  const [typed, setTyped] = useState('');
  const inFront = useInFront();
  // The same phrases can come in a new list.
  const script = phrases.join('\n');

  useEffect(() => {
    if (!inFront || !script) return;
    return typePhrases(script.split('\n'), setTyped);
  }, [inFront, script]);

  return (
    <Text size={size} color={color} numberOfLines={1} aria-hidden style={style}>
      {typed}
      <Text size={size} color={color} style={{ opacity: 0.55 }}>
        |
      </Text>
    </Text>
  );
}

/** Shows one prefix after another, from an empty line on; gives the function that ends it. */
export function typePhrases(phrases: string[], show: (text: string) => void) {
  // A letter and the marks on it are one.
  const letters = phrases.map((phrase) => phrase.match(/\P{M}\p{M}*/gu) ?? []);
  let timer: ReturnType<typeof setTimeout>;

  function type(index: number, count: number) {
    const phrase = letters[index % letters.length]!;
    show(phrase.slice(0, count).join(''));
    const [next, delay] =
      count < phrase.length
        ? [() => type(index, count + 1), TYPING_MS]
        : [() => erase(index, count - 1), HOLD_MS + DELETING_MS];
    timer = setTimeout(next, delay);
  }

  function erase(index: number, count: number) {
    show(letters[index % letters.length]!.slice(0, Math.max(count, 0)).join(''));
    const [next, delay] =
      count > 0
        ? [() => erase(index, count - 1), DELETING_MS]
        : [() => type(index + 1, 1), PAUSE_MS + TYPING_MS];
    timer = setTimeout(next, delay);
  }

  type(0, 0);
  return () => clearTimeout(timer);
}

import type { ReactNode } from 'react';

import { serverNow } from '@/core/api/serverClock';
import { useTicking } from '@/core/navigation/useTicking';

import { rollingIndex, type Reveal } from './reveal';

interface Props<Entry> {
  reveal: Reveal;
  step: number;
  entries: readonly Entry[];
  children: (entry: Entry) => ReactNode;
}

/** The name of this moment. Nothing around it is drawn anew when it changes. */
export function RollingEntry<Entry>({ reveal, step, entries, children }: Props<Entry>) {
  const index = useTicking(step, () => rollingIndex(reveal, serverNow(), step, entries.length));
  return children(entries[index]!);
}

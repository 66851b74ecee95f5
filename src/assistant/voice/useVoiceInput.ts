import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'zustand';

import { onAppState } from '@/platform/appState';

import { createVoiceInput } from './voiceInput';

/** The microphone of the chat. It rests while the user is elsewhere. */
export function useVoiceInput(onWords: (words: string) => void) {
  const [store] = useState(createVoiceInput);
  const handOn = useEffectEvent(onWords);
  useEffect(
    () =>
      store.subscribe(({ heard }, before) => {
        if (heard && heard !== before.heard) handOn(heard.words);
      }),
    [store],
  );
  useFocusEffect(useCallback(() => () => store.getState().cancel(), [store]));
  useEffect(
    () =>
      onAppState((foreground) => {
        const { phase, cancel } = store.getState();
        // The question for the microphone puts the app into the background, too.
        if (!foreground && (phase === 'recording' || phase === 'sending')) cancel();
      }),
    [store],
  );
  return useStore(store);
}

import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { Foot } from '@/kit/Foot';

interface Props {
  /** Above the form; it scrolls away with it. */
  top: ReactNode;
  scroller?: Ref<ScrollView>;
  children: ReactNode;
  /** The buttons that stay in sight. */
  foot?: ReactNode;
}

/** One step of the registration, or one tab of the editor. */
export function FormPage({ top, scroller, children, foot }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <AboveKeyboard>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { paddingBottom: foot ? 24 : bottom + 24 }]}
        style={{ flex: 1 }}
      >
        {top}
        {children}
      </ScrollView>
      {foot ? <Foot>{foot}</Foot> : null}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
});

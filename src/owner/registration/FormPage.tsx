import { useEffect, type ReactNode, type Ref } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FormFoot } from '@/core/forms/FormFoot';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { ScrollView } from '@/kit/scrolling';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props {
  /** Above the form; it scrolls away with it. */
  top: ReactNode;
  scroller?: Ref<ScrollView>;
  children: ReactNode;
  /** The buttons that stay in sight. */
  foot?: ReactNode;
  /** The form is being sent. What was changed in it now wouldn't reach the server. */
  locked?: boolean;
}

/** One step of the registration, or one tab of the editor. */
export function FormPage({ top, scroller, children, foot, locked }: Props) {
  const { bottom } = useSafeAreaInsets();
  useEffect(() => {
    if (locked) Keyboard.dismiss();
  }, [locked]);
  return (
    <AboveKeyboard>
      <ScrollView
        ref={scroller}
        contentContainerStyle={[styles.content, { paddingBottom: foot ? 24 : bottom + 24 }]}
        style={{ flex: 1 }}
      >
        {top}
        {children}
        {locked ? <View style={[StyleSheet.absoluteFill, styles.lock]} /> : null}
      </ScrollView>
      {foot ? <FormFoot>{foot}</FormFoot> : null}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  lock: { backgroundColor: ZEZ_COLORS.background, opacity: 0.5 },
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
});

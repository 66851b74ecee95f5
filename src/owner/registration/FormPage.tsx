import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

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
export const FormPage = ({ top, scroller, children, foot }: Props) => (
  <AboveKeyboard>
    <ScrollView
      ref={scroller}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      style={{ flex: 1 }}
    >
      {top}
      {children}
    </ScrollView>
    {foot ? <Foot>{foot}</Foot> : null}
  </AboveKeyboard>
);

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 24 },
});

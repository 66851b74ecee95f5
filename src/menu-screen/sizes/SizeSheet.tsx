import type { ReactNode, Ref } from 'react';
import { StyleSheet } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { CloseButton } from '@/kit/CloseButton';
import { ScrollView } from '@/kit/scrolling';
import { SectionHead } from '@/kit/SectionHead';
import { Sheet } from '@/kit/Sheet';
import { useFrameSize } from '@/platform/useFrameSize';

interface Props {
  open: boolean;
  title: string;
  line: string;
  /** The share of the screen's height that it may take. */
  share: number;
  onClose: () => void;
  /** The phone's back button was pressed. */
  onBack: () => void;
  scroller?: Ref<ScrollView>;
  children: ReactNode;
}

/** Beside everything in it. */
export const SHEET_INSET = 16;

/** The frame of the fit finder and the size guide, above the sheet of an item. */
export function SizeSheet({
  open,
  title,
  line,
  share,
  onClose,
  onBack,
  scroller,
  children,
}: Props) {
  const text = useText();
  const { height } = useFrameSize();
  return (
    <Sheet
      open={open}
      onClose={onBack}
      label={title}
      position="bottom"
      maxHeight={height * share}
      staysOpen
    >
      <SectionHead title={title} subtitle={line} style={styles.head}>
        <CloseButton label={text('common.close')} onPress={onClose} />
      </SectionHead>
      <ScrollView ref={scroller} contentContainerStyle={styles.content}>
        {children}
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { paddingStart: SHEET_INSET, paddingEnd: 6, paddingVertical: 4 },
  content: { gap: 20, paddingHorizontal: SHEET_INSET, paddingTop: 8, paddingBottom: 24 },
});

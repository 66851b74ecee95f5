import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { CloseButton } from '@/kit/CloseButton';
import { Row } from '@/kit/Row';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { useFrameSize } from '@/platform/useFrameSize';

import { EnglishText } from './EnglishText';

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
export const SHEET_INSET = 20;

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
      <Row align="flex-start" style={styles.head}>
        <View style={styles.titles}>
          <Text preset="heading" role="heading">
            {title}
          </Text>
          <EnglishText preset="caption">{line}</EnglishText>
        </View>
        <CloseButton label={text('common.close')} onPress={onClose} />
      </Row>
      <ScrollView
        ref={scroller}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  head: { paddingStart: SHEET_INSET, paddingEnd: 8, paddingTop: 12, paddingBottom: 8 },
  titles: { flex: 1, paddingTop: 6 },
  content: { gap: 20, paddingHorizontal: SHEET_INSET, paddingTop: 8, paddingBottom: 24 },
});

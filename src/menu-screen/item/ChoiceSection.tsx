import { useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface Props {
  ref?: Ref<View>;
  title: string;
  /** What is chosen, beside the title. */
  value?: string;
  hint?: string;
  required?: boolean;
  /** What is still to be done here, after somebody wanted to go on without it. */
  problem?: string;
  /** It has been done since. */
  isSettled?: boolean;
  children: ReactNode;
}

/** A question about an item, with its answers below. */
export function ChoiceSection({
  ref,
  title,
  value,
  hint,
  required,
  problem,
  isSettled,
  children,
}: Props) {
  const text = useText();
  return (
    <View ref={ref} style={styles.section}>
      <SectionHead title={title} subtitle={hint}>
        {value ? (
          <Text anyLanguage color={ZEZ_COLORS.muted}>
            {value}
          </Text>
        ) : null}
        {required ? (
          <Pill text={text('menuPage.required')} tone={problem ? 'danger' : 'brand'} />
        ) : null}
      </SectionHead>
      {problem || isSettled ? <Note problem={problem} /> : null}
      {children}
    </View>
  );
}

/**
 * Once the problem is solved, its note keeps its place: without it, the answers would move up under
 * the finger that has just chosen one.
 */
function Note({ problem }: { problem?: string }) {
  const text = useText();
  const [height, setHeight] = useState(0);
  const color = problem ? ZEZ_COLORS.danger : config.colors.success;
  return (
    <Row
      role={problem ? 'alert' : 'status'}
      onLayout={({ nativeEvent }) => problem && setHeight(nativeEvent.layout.height)}
      style={[styles.note, !problem && [styles.settled, { minHeight: height }]]}
    >
      <Icon
        icon={problem ? 'solar:danger-circle-linear' : 'solar:check-circle-bold'}
        width={18}
        color={color}
      />
      <Text size={13} weight="semiBold" color={color} style={{ flex: 1 }}>
        {problem ?? text('common.done')}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  note: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: config.radius.small,
    backgroundColor: config.colors.dangerSoft,
  },
  settled: { backgroundColor: config.colors.successSoft },
});

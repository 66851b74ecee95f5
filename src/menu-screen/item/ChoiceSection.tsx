import type { ReactNode, Ref } from 'react';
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
  children: ReactNode;
}

/** A question about an item, with its answers below. */
export function ChoiceSection({ ref, title, value, hint, required, problem, children }: Props) {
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
      {problem ? (
        <Row role="alert" style={styles.problem}>
          <Icon icon="solar:danger-circle-linear" width={18} color={ZEZ_COLORS.danger} />
          <Text size={13} weight="semiBold" color={ZEZ_COLORS.danger} style={{ flex: 1 }}>
            {problem}
          </Text>
        </Row>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 12 },
  problem: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: config.radius.small,
    backgroundColor: config.colors.dangerSoft,
  },
});

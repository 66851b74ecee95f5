import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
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
      <Row gap={12} justify="space-between">
        <View style={styles.titles}>
          <Row gap={8} align="flex-end">
            <Text preset="heading" role="heading" anyLanguage style={styles.title}>
              {title}
            </Text>
            {value ? (
              <Text anyLanguage color={ZEZ_COLORS.muted} style={styles.title}>
                {value}
              </Text>
            ) : null}
          </Row>
          {hint ? <Text preset="caption">{hint}</Text> : null}
        </View>
        {required ? (
          <View style={[styles.required, !!problem && styles.wanted]}>
            <Text
              size={11}
              weight="semiBold"
              color={problem ? ZEZ_COLORS.danger : ZEZ_COLORS.purple}
            >
              {text('menuPage.required')}
            </Text>
          </View>
        ) : null}
      </Row>
      {problem ? (
        <Row role="alert" style={styles.problem}>
          <Icon icon="solar:danger-circle-linear" width={18} color={ZEZ_COLORS.danger} />
          <Text size={13} weight="semiBold" color={ZEZ_COLORS.danger} style={styles.title}>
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
  titles: { flex: 1 },
  title: { flexShrink: 1 },
  required: {
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  wanted: { backgroundColor: config.colors.dangerSoft },
  problem: {
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderRadius: config.radius.small,
    backgroundColor: config.colors.dangerSoft,
  },
});

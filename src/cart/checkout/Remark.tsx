/*
 * Draws a tinted box with an info icon, a text and optional children below it. One flag,
 * isSerious, switches the colour of icon and text, and the background, from warning to danger.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface Props {
  text: string;
  isSerious?: boolean;
  /**
   * These don't take on the text's colour; BlockNote sets the danger colour on its rows itself.
   */
  children?: ReactNode;
}

/** What a customer has to know about their order. */
export function Remark({ text, isSerious, children }: Props) {
  const color = isSerious ? ZEZ_COLORS.danger : config.colors.warning;
  return (
    <Row align="flex-start" role="alert" style={[styles.remark, isSerious && styles.serious]}>
      <Icon icon="solar:info-circle-bold" width={18} color={color} />
      <View style={{ flex: 1 }}>
        <Text size={13} color={color}>
          {text}
        </Text>
        {children}
      </View>
    </Row>
  );
}

/**
 * The serious style is laid over the first one and replaces only its background.
 */
const styles = StyleSheet.create({
  remark: {
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: config.colors.warningSoft,
  },
  serious: { backgroundColor: config.colors.dangerSoft },
});

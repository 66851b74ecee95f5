/*
 * Frames its children in a bordered card, under a row with an icon, a heading and an optional
 * element. The heading takes the free width, which pushes that element to the far end.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

interface Props {
  icon: string;
  title: string;
  /** At the end of the title's line. */
  after?: ReactNode;
  children: ReactNode;
}

/** A framed part of a checkout. */
export function Section({ icon, title, after, children }: Props) {
  return (
    <View style={styles.section}>
      <Row style={styles.head}>
        <Icon icon={icon} width={20} color={ZEZ_COLORS.purple} />
        <Text anyLanguage preset="label" role="heading" style={{ flex: 1 }}>
          {title}
        </Text>
        {after}
      </Row>
      {children}
    </View>
  );
}

/**
 * The minimum is more than the icon's 20, so an element of up to 24 at the end of the row doesn't
 * make it taller.
 */
const styles = StyleSheet.create({
  section: {
    gap: 10,
    padding: 14,
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
  head: { minHeight: 24 },
});

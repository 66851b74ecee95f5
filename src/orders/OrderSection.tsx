/*
 * Frames a part of an order with a head, made of title, icon and hint, above its children; without
 * children only the head is drawn.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SectionHead } from '@/kit/SectionHead';

import { parted } from './parted';

interface Props {
  icon?: string;
  title: string;
  hint?: string;
  color?: string;
  children?: ReactNode;
}

/** One of the parts that an open order consists of. */
export function OrderSection({ icon, title, hint, color, children }: Props) {
  return (
    <View style={styles.section}>
      <SectionHead icon={icon} title={title} subtitle={hint} color={color} />
      {children}
    </View>
  );
}

/**
 * parted is spread last, so its values win over the gap.
 */
const styles = StyleSheet.create({
  section: {
    gap: 12,
    ...parted,
  },
});

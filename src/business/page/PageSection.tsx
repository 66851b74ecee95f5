import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { SectionHead } from '@/kit/SectionHead';

interface Props extends Pick<ViewProps, 'onLayout'> {
  icon?: string;
  title: string;
  /** How many things it holds. */
  count?: number;
  /** At the end of the title's line. */
  after?: ReactNode;
  children: ReactNode;
}

/** A part of a business's page. */
export const PageSection = ({ icon, title, count, after, children, onLayout }: Props) => (
  <View onLayout={onLayout} style={styles.section}>
    <SectionHead icon={icon} title={count === undefined ? title : `${title} (${count})`}>
      <View>{after}</View>
    </SectionHead>
    {children}
  </View>
);

const styles = StyleSheet.create({ section: { gap: 12 } });

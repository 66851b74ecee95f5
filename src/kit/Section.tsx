import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { SectionHead } from './SectionHead';
import { config } from './theme';

interface Props extends Pick<ViewProps, 'onLayout'> {
  icon?: string;
  title: string;
  subtitle?: string;
  /** At the end of the title's line. */
  after?: ReactNode;
  children: ReactNode;
}

/** A framed part of a screen, with its title. */
export const Section = ({ after, children, onLayout, ...head }: Props) => (
  <View style={styles.section} onLayout={onLayout}>
    <SectionHead {...head}>{after}</SectionHead>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12, padding: 16, ...config.framed, borderRadius: config.radius.medium },
});

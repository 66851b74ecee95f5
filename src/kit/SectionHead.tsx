import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from './Icon';
import { Row } from './Row';
import { Text } from './Text';
import { TextLink } from './TextLink';
import { ZEZ_COLORS } from './theme';

interface Props {
  title: string;
  subtitle?: string;
  /** An icon's name, or something else in front of the title. */
  icon?: string | ReactElement;
  /** Of the title and its icon, for what has gone wrong. */
  color?: string;
  /** Leads on, at the end of the line. */
  link?: { text: string; onPress: () => void };
  /** Something else at the end of the line, such as a count. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The title of a part of a screen. */
export function SectionHead({ title, subtitle, icon, color, link, children, style }: Props) {
  return (
    <Row gap={8} style={[styles.head, style]}>
      <View style={{ flex: 1 }}>
        <Row gap={8}>
          {typeof icon === 'string' ? (
            <Icon icon={icon} width={20} color={color ?? ZEZ_COLORS.purple} />
          ) : (
            icon
          )}
          <Text anyLanguage preset="heading" role="heading" color={color} style={{ flexShrink: 1 }}>
            {title}
          </Text>
        </Row>
        {subtitle ? (
          <Text anyLanguage preset="caption">
            {subtitle}
          </Text>
        ) : null}
      </View>
      {children}
      {link ? <TextLink {...link} /> : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 28 },
});

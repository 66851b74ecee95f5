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
  /** Leads on, at the end of the line. */
  link?: { text: string; onPress: () => void };
  /** Something else at the end of the line, such as a count. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The title of a part of a screen. */
export function SectionHead({ title, subtitle, icon, link, children, style }: Props) {
  return (
    <Row gap={8} style={[styles.head, style]}>
      {typeof icon === 'string' ? <Icon icon={icon} width={20} color={ZEZ_COLORS.purple} /> : icon}
      <View style={{ flex: 1 }}>
        <Text anyLanguage preset="heading" role="heading">
          {title}
        </Text>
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

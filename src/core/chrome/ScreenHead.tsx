import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/core/navigation/BackButton';
import { Badge } from '@/kit/Badge';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props {
  title?: string;
  /** A line of help, or of what has just gone wrong. */
  subtitle?: ReactNode;
  /** An icon's name, or a picture in front of the title. */
  icon?: string | ReactElement;
  /** How many things wait here. */
  count?: number;
  /** What back does, where it isn't a step back in the navigation. */
  onBack?: () => void;
  /** What can be done here, as `IconButton`s. */
  children?: ReactNode;
}

/** The head of every screen behind the tabs, and of the forms that cover one. */
export function ScreenHead({ title, subtitle, icon, count = 0, onBack, children }: Props) {
  return (
    <Row gap={12} style={[styles.head, !!children && styles.withActions]}>
      <BackButton onPress={onBack} style={styles.back} />
      {typeof icon === 'string' ? <Icon icon={icon} width={24} color={ZEZ_COLORS.purple} /> : icon}
      <View style={{ flex: 1 }}>
        <Row>
          <Text
            anyLanguage
            preset="heading"
            role="heading"
            numberOfLines={2}
            style={{ flexShrink: 1 }}
          >
            {title}
          </Text>
          <Badge count={count} most={99} />
        </Row>
        {typeof subtitle === 'string' ? (
          <Text anyLanguage preset="caption">
            {subtitle}
          </Text>
        ) : (
          subtitle
        )}
      </View>
      {children ? (
        <Row gap={0} style={styles.actions}>
          {children}
        </Row>
      ) : null}
    </Row>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 60, paddingHorizontal: 16, paddingVertical: 8 },
  // However many lines there are between them, these stand where they do on every screen.
  back: { alignSelf: 'flex-start', marginVertical: 4 },
  actions: { alignSelf: 'flex-start', minHeight: 44 },
  // An icon's own room reaches to the edge, so that the icon itself ends where everything does.
  withActions: { paddingEnd: 6 },
});

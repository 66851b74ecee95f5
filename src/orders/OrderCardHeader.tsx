/*
 * Draws the pressable top of an order's card: the picture first, and beside it a title with an
 * arrow, above whatever children the caller passes. It holds no state, so the arrow and
 * aria-expanded follow the caller's expanded, which has to change in onPress for a press to show.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  picture: ReactNode;
  title: string;
  expanded: boolean;
  onPress: () => void;
  /** The lines below the title. */
  children: ReactNode;
}

/** What is always seen of an order. A press opens and closes the rest. */
export function OrderCardHeader({ picture, title, expanded, onPress, children }: Props) {
  return (
    <Touchable aria-expanded={expanded} onPress={onPress} style={styles.header}>
      {picture}
      <View style={styles.words}>
        <Row style={{ alignSelf: 'stretch' }}>
          <Text anyLanguage weight="semiBold" numberOfLines={1} style={{ flex: 1 }}>
            {title}
          </Text>
          <Icon
            icon={expanded ? 'solar:alt-arrow-up-linear' : 'solar:alt-arrow-down-linear'}
            color={ZEZ_COLORS.muted}
          />
        </Row>
        {children}
      </View>
    </Touchable>
  );
}

/**
 * words aligns its children to the start, which is why the title row stretches itself: only then
 * does the arrow reach the far end.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, alignItems: 'flex-start' },
});

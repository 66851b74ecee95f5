import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { InboxNotification } from './inbox';
import { getTypeStyle } from './typeStyles';

interface Props {
  row: InboxNotification;
  onPress: (row: InboxNotification) => void;
}

/**
 * React compares row and onPress by identity. A message that was marked as read must come as a new
 * object, because one changed in place would keep its unread look.
 */
export const NotificationRow = memo(function NotificationRow({ row, onPress }: Props) {
  const { icon, color, tile } = getTypeStyle(row.type);
  return (
    <Touchable onPress={() => onPress(row)} style={[styles.card, !row.read && styles.unread]}>
      <IconTile icon={icon} color={color} background={tile} style={styles.tile} />
      <View style={styles.texts}>
        <Row>
          <Text
            anyLanguage
            numberOfLines={1}
            weight={row.read ? 'regular' : 'bold'}
            style={{ flex: 1 }}
          >
            {row.title}
          </Text>
          {row.read ? null : <View style={styles.dot} />}
        </Row>
        <Text anyLanguage size={13} color={ZEZ_COLORS.muted}>
          {row.body}
        </Text>
        <Text size={11} weight="light" color={ZEZ_COLORS.muted}>
          {row.created_at}
        </Text>
      </View>
    </Touchable>
  );
});

/** The shape of a row whose message is still loading. */
export function NotificationRowSkeleton() {
  // The three bars stand for title, body and time. They are thinner than lines of text, so a gap
  // of 10 overrides the usual 4.
  return (
    <View style={styles.card}>
      <Skeleton width={44} height={44} radius={12} />
      <View style={[styles.texts, { gap: 10, paddingTop: 4 }]}>
        <Skeleton width="60%" height={14} />
        <Skeleton width="95%" height={10} />
        <Skeleton width="25%" height={8} />
      </View>
    </View>
  );
}

/**
 * The card has a border even when it is read, in its own background colour. Unread only recolours
 * it, so the size doesn't change when a message is opened.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.card,
    backgroundColor: ZEZ_COLORS.card,
  },
  unread: { backgroundColor: ZEZ_COLORS.softPurple, borderColor: ZEZ_COLORS.border },
  // Some tiles have the colour of an unread card.
  tile: { borderWidth: 2, borderColor: ZEZ_COLORS.card },
  texts: { flex: 1, gap: 4 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: ZEZ_COLORS.purple },
});

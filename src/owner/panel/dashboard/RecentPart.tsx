import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { EmptyPart } from '@/kit/EmptyPart';
import { FailureNote } from '@/kit/FailureNote';
import { Section } from '@/kit/Section';
import { Skeleton } from '@/kit/Skeleton';
import { TextLink } from '@/kit/TextLink';
import { ZEZ_COLORS } from '@/kit/theme';

const MOST_ROWS = 4;

interface Props<Item> {
  title: string;
  /** Leads to all of them, once there are some. */
  link?: { text: string; onPress: () => void };
  /** Nothing while they are on their way. */
  items?: Item[];
  renderItem: (item: Item) => ReactElement;
  /** What is said when there are none. */
  empty: ComponentProps<typeof EmptyPart>;
  /** What is said when loading them has failed; "" when it hasn't. */
  failure: string;
  onRetry: () => void;
}

/** The latest few of something that an owner wants to keep an eye on. */
export function RecentPart<Item>({
  title,
  link,
  items,
  renderItem,
  empty,
  failure,
  onRetry,
}: Props<Item>) {
  return (
    <Section title={title} after={items?.length && link ? <TextLink {...link} /> : null}>
      {failure ? <FailureNote text={failure} onRetry={onRetry} /> : null}
      {items?.slice(0, MOST_ROWS).map((item, i) => (
        <View key={i} style={i > 0 && styles.next}>
          {renderItem(item)}
        </View>
      ))}
      {items && !items.length ? <EmptyPart {...empty} /> : null}
      {items || failure
        ? null
        : [0, 1, 2].map((i) => <Skeleton key={i} width="100%" height={36} />)}
    </Section>
  );
}

const styles = StyleSheet.create({
  next: { borderTopWidth: 1, borderTopColor: ZEZ_COLORS.border, paddingTop: 12 },
});

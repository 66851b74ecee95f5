/*
 * Draws categories as a tree of checkboxes out of a flat list, in which each category names its
 * parent. The roots come first, and each branch finds its own parts in the whole list and draws
 * them in the same way. What is ticked and what is open belongs to the caller, and presses only
 * report an id.
 */
import { StyleSheet, View } from 'react-native';

import type { BusinessCategory } from '@/core/records/business';
import { useLocale } from '@/i18n/LocaleProvider';
import { Checkbox } from '@/kit/Checkbox';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { config, square, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { listRootCategories } from '../categories/directoryCategories';

interface Props {
  categories: readonly BusinessCategory[];
  /** The ids of the ticked ones. */
  ticked: readonly string[];
  onTick: (id: string) => void;
  /** The ids of those whose parts are shown. */
  opened: readonly string[];
  onOpen: (id: string) => void;
}

/** The categories with those below them. Each is ticked for itself. */
export const CategoryTree = (props: Props) => (
  <View style={{ gap: 8 }}>
    {listRootCategories(props.categories).map((category) => (
      <Branch key={category.id} category={category} {...props} />
    ))}
  </View>
);

/**
 * Calls itself for its parts and hands all props down unchanged. Closed branches draw none of
 * theirs, which also ends the recursion. The checkbox and the arrow are separate buttons, so
 * opening a category doesn't tick it.
 */
function Branch({ category, ...tree }: Props & { category: BusinessCategory }) {
  const { categories, ticked, onTick, opened, onOpen } = tree;
  const name = category.name[useLocale().locale];
  const id = String(category.id);
  const isOpen = opened.includes(id);
  // Compared as strings, so a parent of 4 matches whether it came as a number or as text.
  const parts = categories.filter(({ parent_id }) => String(parent_id) === id);
  return (
    <View style={styles.branch}>
      <Row gap={0}>
        <Checkbox text={name} checked={ticked.includes(id)} onPress={() => onTick(id)} />
        {parts.length ? (
          <Touchable
            label={name}
            aria-expanded={isOpen}
            onPress={() => onOpen(id)}
            style={styles.arrow}
          >
            {isOpen ? (
              <Icon icon="solar:alt-arrow-down-linear" width={18} color={ZEZ_COLORS.purple} />
            ) : (
              <ForwardArrow color={ZEZ_COLORS.purple} />
            )}
          </Touchable>
        ) : null}
      </Row>
      {isOpen ? (
        <View style={styles.parts}>
          {parts.map((part) => (
            <Branch key={part.id} category={part} {...tree} />
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * A part is set in by 24 from its parent, 12 from `parts` and 12 from its own branch: roots begin
 * at 12, their parts at 36.
 */
const styles = StyleSheet.create({
  branch: {
    paddingStart: 12,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.background,
  },
  arrow: square(48),
  parts: { paddingStart: 12 },
});

/*
 * Shows one level of the category tree at a time as a grid of cards. The whole tree comes with one
 * query; opening a card or going back only changes the path kept here, and the cards are picked
 * from the loaded data. The chosen ids belong to the parent, so they outlast a change of level,
 * and a press on a card passes the toggled list upwards. Skeletons or a failure with a retry
 * appear only as long as there is no data.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { ForwardArrow } from '@/kit/Arrows';
import { Icon } from '@/kit/Icon';
import { LoadFailure } from '@/kit/LoadFailure';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { fetchCategories } from '../registrationApi';
import { categoriesBelow, isChosen, toggleCategory, type Category } from './categoryTree';

interface Props {
  /**
   * May hold ids from any level, also from ones that aren't on screen.
   */
  chosen: Id[];
  onChange: (chosen: Id[]) => void;
}

/** The categories of the directory, level by level. Each can be chosen, wherever it stands. */
export function CategoryBrowser({ chosen, onChange }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { data, isFetching, refetch } = useQuery({
    queryKey: ['owner-categories'],
    // Wrapped so that the query's context isn't passed on to `fetchCategories` as an argument.
    queryFn: () => fetchCategories(),
  });
  // The ids from the top level down to the open one, as text; empty at the top. After opening 4
  // and then 9 it is ["4", "9"], so 9's children show. Going back leaves ["4"], and the link then
  // reads as leading to the root.
  const [path, setPath] = useState<string[]>([]);
  const parent = path.at(-1);
  // The path holds text, so the id is converted before comparing. At the top level nothing
  // matches, and the row with name and link isn't drawn.
  const opened = data?.find(({ id }) => String(id) === parent);

  return (
    <>
      <SectionHead title={text('registerBusinessForm.selectCategories.title')} />
      {parent ? (
        <Row justify="space-between">
          <Text anyLanguage weight="semiBold" style={{ flexShrink: 1 }}>
            {opened?.name[locale]}
          </Text>
          <TextLink
            text={text(
              `registerBusinessForm.selectCategories.${path.length > 1 ? 'back' : 'backToRoot'}`,
            )}
            onPress={() => setPath(path.slice(0, -1))}
          />
        </Row>
      ) : null}
      {data ? (
        <View style={styles.grid}>
          {categoriesBelow(data, parent).map((category) => (
            <CategoryCard
              key={category.id}
              category={category}
              chosen={isChosen(chosen, category.id)}
              chosenBelow={
                categoriesBelow(data, String(category.id)).filter(({ id }) => isChosen(chosen, id))
                  .length
              }
              onPress={() => onChange(toggleCategory(chosen, category.id))}
              onOpen={() => setPath([...path, String(category.id)])}
            />
          ))}
        </View>
      ) : isFetching ? (
        <View style={styles.grid}>
          {Array.from({ length: 6 }, (_, i) => (
            <Skeleton key={i} width="48%" height={150} radius={config.radius.medium} />
          ))}
        </View>
      ) : (
        <LoadFailure
          title={text('registerBusinessForm.selectCategories.toastLoadError')}
          onRetry={() => void refetch()}
        />
      )}
    </>
  );
}

/**
 * Choosing and opening are two separate touches, so a category can be chosen without looking below
 * it, and looking below it chooses nothing.
 */
interface CardProps {
  category: Category;
  /**
   * Says nothing about the children: a card can be unchosen while some below it are chosen, and
   * the other way round.
   */
  chosen: boolean;
  /** How many are chosen of those right below it, which are out of sight. */
  chosenBelow: number;
  onPress: () => void;
  /**
   * Reached only where the category leads on; other cards have no second touch area.
   */
  onOpen: () => void;
}

function CategoryCard({ category, chosen, chosenBelow, onPress, onOpen }: CardProps) {
  const text = useText();
  const { locale } = useLocale();
  // Serves both as the caption and as the spoken label, where it isn't cut after two lines.
  const name = category.name[locale];
  const viewChildren = text('registerBusinessForm.selectCategories.viewChildren');
  // With two chosen below, " · 2" follows the text; with none, the text stands alone rather than
  // with a zero. Only direct children are counted, so a choice two levels down doesn't show here.
  const below = chosenBelow ? `${viewChildren} · ${chosenBelow}` : viewChildren;
  return (
    <View style={styles.cell}>
      <Touchable
        role="checkbox"
        aria-checked={chosen}
        label={name}
        onPress={onPress}
        style={[styles.card, chosen && styles.chosen]}
      >
        <Photo
          source={category.icon}
          icon="solar:widget-4-linear"
          fit="contain"
          style={styles.picture}
        />
        <Text
          anyLanguage
          size={13}
          weight="semiBold"
          align="center"
          numberOfLines={2}
          color={chosen ? ZEZ_COLORS.purple : undefined}
          style={styles.name}
        >
          {name}
        </Text>
        {chosen ? (
          <View style={styles.badge}>
            <Icon icon="solar:check-circle-bold" width={24} color={ZEZ_COLORS.purple} />
          </View>
        ) : null}
      </Touchable>
      {category.leadsOn ? (
        <Touchable label={`${below}: ${name}`} onPress={onOpen} style={styles.open}>
          <Text size={12} weight="semiBold" color={ZEZ_COLORS.purple} style={{ flexShrink: 1 }}>
            {below}
          </Text>
          <ForwardArrow color={ZEZ_COLORS.purple} width={16} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * Two cells of 48.5% fill a row and leave 3% between them, which is why the grid sets a gap for
 * rows only. The minimum height of the name keeps cards with one and two lines level.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 12 },
  cell: { width: '48.5%' },
  card: {
    borderWidth: 2,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
    overflow: 'hidden',
  },
  chosen: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.softPurple },
  picture: { width: '100%', aspectRatio: 16 / 9 },
  name: { minHeight: 56, paddingHorizontal: 8, paddingVertical: 8 },
  badge: {
    position: 'absolute',
    top: 6,
    start: 6,
    borderRadius: 12,
    backgroundColor: ZEZ_COLORS.card,
  },
  open: { minHeight: 44, ...config.row, justifyContent: 'center', gap: 4 },
});

/*
 * Lays out the important categories, the assistant's card, the caller's content and the remaining
 * categories from top to bottom. All of it is mounted from the start inside a backstage that stays
 * hidden until `revealed`, with a loading overlay in its place. A press on a card or a chip goes
 * to the same opener, which also supplies the age gate.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { BusinessCategory } from '@/core/records/business';
import type { HomeCategory } from '@/directory/categories/homeCategories';
import { useCategoryOpening } from '@/directory/categories/useCategoryOpening';
import { useText } from '@/i18n/LocaleProvider';
import { Backstage } from '@/kit/Backstage';
import { SectionHead } from '@/kit/SectionHead';

import { HomeAiPromoCard } from './HomeAiPromoCard';
import { HomeCategoryCard } from './HomeCategoryCard';
import { HomeCategoryChip } from './HomeCategoryChip';
import { HomeInitialLoadingOverlay } from './HomeInitialLoadingOverlay';

interface Props {
  /**
   * When empty, the whole row is left out: an empty view would still take a gap of 16 on the
   * stage. The same holds for the chips, whose heading goes with them.
   */
  hero: HomeCategory[];
  chips: HomeCategory[];
  /**
   * Not drawn here; only the opener gets them.
   */
  categories: BusinessCategory[];
  revealed: boolean;
  /** What stands between the important categories and the others. */
  children: ReactNode;
}

/** The categories, with the assistant among them. Until they can show whole, a panel covers them. */
export function CategoryStage({ hero, chips, categories, revealed, children }: Props) {
  const text = useText();
  // The gate is drawn outside the backstage, so hiding the stage doesn't hide it.
  const { openCategory, ageGate } = useCategoryOpening(categories);
  return (
    <View>
      <Backstage hidden={!revealed} style={styles.stage}>
        {hero.length ? (
          <View style={[styles.inset, styles.heroes]}>
            {hero.map((category) => (
              <HomeCategoryCard key={keyOf(category)} category={category} onPress={openCategory} />
            ))}
          </View>
        ) : null}
        <View style={styles.inset}>
          <HomeAiPromoCard />
        </View>
        {children}
        {chips.length ? (
          <View style={[styles.inset, styles.section]}>
            <SectionHead title={text('menus.moreOnZiruzi')} />
            <View style={styles.grid}>
              {chips.map((category) => (
                <HomeCategoryChip
                  key={keyOf(category)}
                  category={category}
                  onPress={openCategory}
                />
              ))}
            </View>
          </View>
        ) : null}
      </Backstage>
      {revealed ? null : <HomeInitialLoadingOverlay />}
      {ageGate}
    </View>
  );
}

/**
 * Only a missing id gives way to the slug; an id of 0 would be kept.
 */
const keyOf = ({ id, slug }: HomeCategory) => String(id ?? slug);

/**
 * The side padding sits on the single sections and not on the stage, so `children` get the full
 * width and set their own. In the grid three chips and two gaps fill the row exactly: 3 × 31 + 2 ×
 * 3.5 = 100. A wider gap would push the third chip to the next line.
 */
const styles = StyleSheet.create({
  stage: { gap: 16 },
  inset: { paddingHorizontal: 16 },
  heroes: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  section: { gap: 12 },
  // Three in a row, each 31 % wide.
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: '3.5%', rowGap: 16 },
});

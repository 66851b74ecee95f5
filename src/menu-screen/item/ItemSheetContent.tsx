/*
 * Joins the state of one item's sheet to its parts. useItemOrder holds the choices and what
 * follows from them, useComboSteps the step of a combo, and useSections the scrolling to a part
 * and the mark on what is missing. A press in the foot comes back to handleAdd, which either leads
 * to the missing choice or adds to the cart. For fashion, the size sheets lie beside the content
 * and hand a found size back into the same order.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { getProductPresentationProfile } from '@/catalogue/items/productPresentation';
import { getDetailPictures } from '@/catalogue/pictures/galleries';
import type { MenuItem } from '@/core/records/menuItem';
import { ScrollView } from '@/kit/scrolling';
import { ZEZ_COLORS } from '@/kit/theme';

import { FitFinderSheet } from '../sizes/FitFinderSheet';
import { colorForSize } from '../sizes/recommendedSize';
import { SizeGuideSheet } from '../sizes/SizeGuideSheet';
import type { SizeFinder } from '../sizes/useSizeFinder';
import { DiscountBadge } from './DiscountBadge';
import { ItemChoiceSections } from './ItemChoiceSections';
import { ItemFoot } from './ItemFoot';
import { ItemHeader } from './ItemHeader';
import { ItemHero } from './ItemHero';
import type { MenuItemSheetProps } from './itemSheetProps';
import { ItemTopBar } from './ItemTopBar';
import { SimilarItems } from './SimilarItems';
import { useComboSteps } from './useComboSteps';
import { useItemOrder } from './useItemOrder';
import { useSections } from './useSections';

/**
 * Here item is narrowed to one that exists; MenuItemDetailSheet shows the skeleton until there is
 * one.
 */
interface Props extends MenuItemSheetProps {
  item: MenuItem;
  finder: SizeFinder;
}

/** The sheet of one item. Each opening, and each other item, begins with a new one. */
export function ItemSheetContent(props: Props) {
  const { item, finder, currency, isFashion, business, settings, onClose } = props;
  const isPending = props.details === 'pending';
  const order = useItemOrder(props);
  const steps = useComboSteps(item.id, order);
  const scroller = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const { configured, lists, choices } = order;
  const sections = useSections(scroller, content, configured.missing);
  const look = getProductPresentationProfile(item, isFashion, { business, settings });
  const hasPictures = getDetailPictures(item).length > 0;
  // The hero and the card must use the same number: the hero pads its strip by 10 + 24 and the
  // card moves up by 24, which leaves 10 between them. Without pictures the hero draws nothing,
  // and a card moved up would slip under the top bar.
  const overlap = look.key === 'fashion' || !hasPictures ? 0 : OVERLAP;

  // An effect event sees the latest sections without making them a dependency. Otherwise the
  // effect would run whenever sections changed, and not just on a new step.
  const showStep = useEffectEvent(() => sections.beginAgain('combo'));
  useEffect(() => showStep(), [steps.step]);

  async function handleAdd() {
    if (configured.missing) {
      // Compared with undefined because step 0 is a real step. The move comes before lookAt, as
      // the missing part may belong to a step that isn't shown.
      if (configured.missing.step !== undefined) steps.moveTo(configured.missing.step);
      return sections.lookAt(configured.missing);
    }
    // If adding fails, nothing below takes effect: the step and the scroll position stay as they
    // were, and the customer can press again.
    const isAdded = await order.add();
    if (isAdded) sections.forgetMissing();
    if (!isAdded || !lists.isCombo) return;
    // The next combo begins at once.
    steps.moveTo(0);
    sections.scrollToTop();
  }

  function applyRecommendedSize(size: string) {
    // The colour is worked out from the variants for this size, starting from the chosen one, and
    // both are set in one call, so that no render sees the new size with the old colour.
    const color = colorForSize(lists.variants, lists.colors, choices.color, size);
    order.choose({ size, color });
    finder.closeSheet();
  }

  return (
    <>
      <ItemTopBar onViewCart={props.onViewCart} onClose={onClose} />
      <ScrollView
        ref={scroller}
        scrollEventThrottle={48}
        onScroll={sections.onScroll}
        contentContainerStyle={styles.body}
      >
        <View ref={content}>
          <ItemHero item={item} isPending={isPending} presentationType={look.key} overlap={overlap}>
            {configured.oldPrice === null ? null : <DiscountBadge item={item} />}
          </ItemHero>
          <View style={[styles.card, { marginTop: -overlap }, look.contentCardStyle]}>
            <ItemHeader item={item} configured={configured} currency={currency} />
            <ItemChoiceSections
              {...{ item, order, steps, sections, finder, currency, isPending }}
              onRetry={props.onRetry}
            />
          </View>
          <SimilarItems {...props} />
        </View>
      </ScrollView>
      <ItemFoot
        order={order}
        currency={currency}
        isPending={isPending}
        onAdd={handleAdd}
        onViewCart={props.onViewCart}
      />
      {isFashion ? (
        <>
          <FitFinderSheet
            finder={finder}
            sizes={lists.sizes}
            variants={lists.variants}
            chosenColor={choices.color}
            onUseSize={applyRecommendedSize}
            onBack={onClose}
          />
          <SizeGuideSheet finder={finder} sizes={lists.sizes} onBack={onClose} />
        </>
      ) : null}
    </>
  );
}

/** How far the card with the texts reaches over the pictures. */
const OVERLAP = 24;

/**
 * The foot is placed absolutely over the scroll view, hence the padding in the body.
 */
const styles = StyleSheet.create({
  // Room for the foot.
  body: { paddingBottom: 140 },
  card: {
    gap: 24,
    paddingHorizontal: 16,
    paddingVertical: 20,
    borderRadius: 24,
    backgroundColor: ZEZ_COLORS.card,
  },
});

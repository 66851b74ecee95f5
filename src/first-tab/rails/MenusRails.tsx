/*
 * Stacks four rails: order again, usual items, special and discounted businesses. The cards come
 * ready made from `useRailCards`, whose result fits these props as it is; what is added here is
 * the look of each rail, through a `lookOf` that RailSection calls for every card. An undefined
 * list gives skeletons and an empty one leaves its rail out, so no rail needs a condition here.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { Mark } from './RailCard';
import { RailSection } from './RailSection';
import { getHomeSpecialCardPalette } from './specialCardPalette';
import type { RailCards } from './useRailCards';

/** Most pictures of businesses have a frame or a margin. */
const BUSINESS_ZOOM = 1.65;
/**
 * Scaled by 1.08 a picture loses about 4% at each edge, by 1.65 about 20%.
 */
const ITEM_ZOOM = 1.08;

/** What the customer orders, and what Ziruzi recommends. */
export function MenusRails({ usualItems, orderAgain, special, discounts }: RailCards) {
  const text = useText();
  return (
    <>
      <RailSection
        title={text('menus.orderAgainTitle')}
        subtitle={text('menus.orderAgainSubtitle')}
        cards={orderAgain}
        lookOf={() => ({
          icon: 'solar:shop-bold',
          meta: text('menus.orderAgainBadge'),
          zoom: BUSINESS_ZOOM,
        })}
      />
      <RailSection
        title={text('menus.usualItemsTitle')}
        subtitle={text('menus.usualItemsSubtitle')}
        cards={usualItems}
        lookOf={() => ({ icon: 'solar:bag-smile-linear', zoom: ITEM_ZOOM })}
      />
      <RailSection
        title={text('menus.specialBusinessesTitle') || text('menus.featured')}
        icon={<Crown size={28} color={ZEZ_COLORS.deepPurple} background={ZEZ_COLORS.yellow} />}
        cards={special}
        lookOf={({ cardStyle }) => {
          // Worked out per card, since each business has its own `cardStyle`. One palette colours
          // both the card's border and footer, through `colors`, and the crown laid on its
          // picture.
          const colors = getHomeSpecialCardPalette(cardStyle);
          return {
            icon: 'solar:shop-2-bold',
            meta: text('menus.specialBusinessesBadge'),
            zoom: BUSINESS_ZOOM,
            colors,
            mark: (
              <Crown
                size={20}
                color={colors.crown}
                background={colors.badge}
                border={colors.badgeBorder}
                style={styles.corner}
              />
            ),
          };
        }}
      />
      <RailSection
        title={text('menus.discountBusinessesTitle')}
        icon={
          <Text latin size={22} weight="bold" color={ZEZ_COLORS.purple} aria-hidden>
            %
          </Text>
        }
        compact
        cards={discounts}
        lookOf={({ mark }) => ({
          icon: 'solar:sale-bold',
          meta: text('menus.discountBusinessesBadge'),
          zoom: BUSINESS_ZOOM,
          mark: <Mark>{mark ?? text('menus.discountBusinessesBadge')}</Mark>,
        })}
      />
    </>
  );
}

interface CrownProps {
  size: number;
  color: string;
  background: string;
  border?: string;
  style?: ViewStyle;
}

/**
 * Without a `border` of its own the ring takes the background's colour and can't be told from it,
 * as in the rail's head. The icon fills 60% of the circle: 16.8 for a size of 28, 12 for one of
 * 20.
 */
function Crown({ size, color, background, border = background, style }: CrownProps) {
  const circle = { width: size, height: size, backgroundColor: background, borderColor: border };
  return (
    <View style={[styles.crown, circle, style]}>
      <Icon icon="solar:crown-star-bold" width={size * 0.6} color={color} />
    </View>
  );
}

/**
 * A radius of 14 rounds both sizes in use to a full circle: it is half of 28 and more than half of
 * 20.
 */
const styles = StyleSheet.create({
  crown: { alignItems: 'center', justifyContent: 'center', borderRadius: 14, borderWidth: 1 },
  corner: { position: 'absolute', top: 5, start: 5 },
});

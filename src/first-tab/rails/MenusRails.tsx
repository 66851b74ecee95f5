import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useUserKey } from '@/core/session/userKey';
import { useMenuOpening } from '@/directory/businesses/useMenuOpening';
import { homeQueries } from '@/directory/home/homeData';
import { toContentLanguage } from '@/i18n/languages';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { personalRails } from './personalRails';
import { Mark, RailCard } from './RailCard';
import { toDiscountCards, toOrderAgainCards, toSpecialCards, toUsualItemCards } from './railCards';
import { RailSection } from './RailSection';
import { getHomeSpecialCardPalette } from './specialCardPalette';

/** Most pictures of businesses have a frame or a margin. */
const BUSINESS_ZOOM = 1.65;
const ITEM_ZOOM = 1.08;

/** What the customer orders, and what Ziruzi recommends. */
export function MenusRails() {
  const text = useText();
  const opening = useMenuOpening();
  const { usualItems, orderAgain, special, discounts } = useRailCards();
  return (
    <>
      <RailSection
        title={text('menus.orderAgainTitle')}
        subtitle={text('menus.orderAgainSubtitle')}
        cards={orderAgain}
        renderCard={(card, width) => (
          <RailCard
            {...opening}
            card={card}
            width={width}
            icon="solar:shop-bold"
            meta={text('menus.orderAgainBadge')}
            zoom={BUSINESS_ZOOM}
          />
        )}
      />
      <RailSection
        title={text('menus.usualItemsTitle')}
        subtitle={text('menus.usualItemsSubtitle')}
        cards={usualItems}
        renderCard={(card, width) => (
          <RailCard
            {...opening}
            card={card}
            width={width}
            icon="solar:bag-smile-linear"
            zoom={ITEM_ZOOM}
          />
        )}
      />
      <RailSection
        title={text('menus.specialBusinessesTitle') || text('menus.featured')}
        before={<Crown size={28} color={ZEZ_COLORS.deepPurple} background={ZEZ_COLORS.yellow} />}
        cards={special}
        renderCard={(card, width) => {
          const colors = getHomeSpecialCardPalette(card.cardStyle);
          return (
            <RailCard
              {...opening}
              card={card}
              width={width}
              icon="solar:shop-2-bold"
              meta={text('menus.specialBusinessesBadge')}
              zoom={BUSINESS_ZOOM}
              colors={colors}
              mark={
                <Crown
                  size={20}
                  color={colors.crown}
                  background={colors.badge}
                  border={colors.badgeBorder}
                  style={styles.corner}
                />
              }
            />
          );
        }}
      />
      <RailSection
        title={text('menus.discountBusinessesTitle')}
        before={
          <Text latin size={22} weight="bold" color={ZEZ_COLORS.purple} aria-hidden>
            %
          </Text>
        }
        compact
        cards={discounts}
        renderCard={(card, width) => (
          <RailCard
            {...opening}
            card={card}
            width={width}
            icon="solar:sale-bold"
            meta={text('menus.discountBusinessesBadge')}
            zoom={BUSINESS_ZOOM}
            mark={<Mark>{card.mark ?? text('menus.discountBusinessesBadge')}</Mark>}
          />
        )}
      />
    </>
  );
}

/** Until they are known, the customer's own rails are skeletons; a guest has none. */
function useRailCards() {
  const subscribed = useIsFocused();
  const language = toContentLanguage(useLocale().locale);
  const userKey = useUserKey();
  const usual = useQuery({ ...personalRails.usualItems(userKey), subscribed });
  const recent = useQuery({ ...personalRails.orderAgain(userKey), subscribed });
  const special = useQuery({ ...homeQueries.specialBusinesses(language), subscribed });
  const discounts = useQuery({ ...homeQueries.discountBusinesses(language), subscribed });

  const usualItems = toUsualItemCards(usual.data ?? [], language);
  return {
    usualItems: usual.isLoading ? undefined : usualItems,
    orderAgain: recent.isLoading
      ? undefined
      : toOrderAgainCards(recent.data ?? [], language, usualItems),
    special: toSpecialCards(special.data ?? [], language),
    discounts: toDiscountCards(discounts.data ?? [], language),
  };
}

interface CrownProps {
  size: number;
  color: string;
  background: string;
  border?: string;
  style?: ViewStyle;
}

function Crown({ size, color, background, border = background, style }: CrownProps) {
  const circle = { width: size, height: size, backgroundColor: background, borderColor: border };
  return (
    <View style={[styles.crown, circle, style]}>
      <Icon icon="solar:crown-star-bold" width={size * 0.6} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  crown: { alignItems: 'center', justifyContent: 'center', borderRadius: 14, borderWidth: 1 },
  corner: { position: 'absolute', top: 5, start: 5 },
});

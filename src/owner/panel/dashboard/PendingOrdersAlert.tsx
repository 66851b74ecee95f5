/*
 * Warns about orders that wait, by matching the businesses with the waiting counts through
 * getPendingOrderBusinesses. That leaves only businesses with a count above zero, in the order of
 * the list, and the title, the rows and the button are all drawn from these entries. Each way out
 * leads to MenuOrders for one business with focusPending set.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ForwardArrow } from '@/kit/Arrows';
import { IconTile } from '@/kit/IconTile';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { OwnBusiness } from '../../ownBusiness';
import { usePanelNavigation } from '../usePanelNavigation';
import { getPendingOrderBusinesses, type OwnOrders } from './ownOrders';

/**
 * Limits the rows only. With six businesses waiting, the title still says 6 while four rows are
 * shown.
 */
const MOST_ROWS = 4;

interface Props extends Pick<OwnOrders, 'waiting'> {
  businesses: OwnBusiness[];
}

/** The orders that the owner has to see to, with the way to them. Without any, it takes no room. */
export function PendingOrdersAlert({ businesses, waiting }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const navigation = usePanelNavigation();
  const entries = getPendingOrderBusinesses(businesses, waiting);
  // The first in list order, which needn't be the one with the most orders. The button at the
  // bottom opens this one.
  const [first] = entries;
  if (!first) return null;

  // With several businesses the number is that of businesses, with one it is that of its orders.
  // Entries with 2 and 5 orders give a count of 2, not 7; a single entry with 5 gives 5.
  const title =
    entries.length > 1
      ? text('dashboard.newOrdersInBusinesses', undefined, { count: entries.length })
      : text(
          first.count === 1 ? 'dashboard.youHaveNewOrder' : 'dashboard.youHaveNewOrders',
          undefined,
          { count: first.count },
        );
  const open = ({ id }: OwnBusiness) =>
    navigation.navigate('MenuOrders', { businessId: id, focusPending: true });

  // The rows use the business id as key, so the ids in the list have to differ.
  return (
    <View style={styles.alert}>
      <SectionHead
        title={title}
        icon={
          <IconTile
            icon="solar:bell-bing-linear"
            color={ZEZ_COLORS.card}
            background={config.colors.warning}
          />
        }
      />
      {entries.slice(0, MOST_ROWS).map(({ business, count }) => (
        <Touchable key={business.id} onPress={() => open(business)} style={styles.row}>
          <Text size={13} style={{ flex: 1 }}>
            {text('dashboard.businessHasPendingOrders', undefined, {
              businessName: business.name[locale] || text('dashboard.unnamedBusiness'),
              count,
            })}
          </Text>
          <ForwardArrow color={ZEZ_COLORS.muted} />
        </Touchable>
      ))}
      <Button text={text('dashboard.viewOrders')} onPress={() => open(first.business)} />
    </View>
  );
}

const styles = StyleSheet.create({
  alert: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: config.radius.large,
    borderColor: config.colors.warningBorder,
    backgroundColor: config.colors.warningSoft,
  },
  row: {
    minHeight: 48,
    ...config.row,
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.card,
  },
});

/*
 * Draws a checkbox row for paying with points. The choice itself is held by the caller: it arrives
 * as usePoints among the costs, and a press reports the opposite through onChange. Whether points
 * can be used, and how many, comes from the same totals hook that the cart's total rows use, so
 * the figures agree.
 */
import { StyleSheet, View } from 'react-native';

import { formatPoints } from '@/account/points/formatPoints';
import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { useCheckoutTotals, type Costs } from '../checkout/checkoutTotals';

/** Lets the customer pay with points. */
export function PointsCard({ onChange, ...costs }: Costs & { onChange: (use: boolean) => void }) {
  const text = useText();
  // "balance" is read only when points can't be used, to tell a balance still loading from one
  // that is missing and from having none to spend.
  const { points, balance } = useZezPoints();
  const { pointsUsable, pointsUsed, pointsLeft } = useCheckoutTotals(costs);
  // The wish can outlast the means: with usePoints true and pointsUsable false the box shows
  // unchecked and is disabled. While it can be pressed, isOn equals usePoints, so negating
  // usePoints flips just what the customer sees.
  const isOn = costs.usePoints && pointsUsable;
  return (
    <Touchable
      role="checkbox"
      aria-checked={isOn}
      disabled={!pointsUsable}
      onPress={() => onChange(!costs.usePoints)}
      style={[styles.card, isOn && styles.on]}
    >
      <Icon
        icon={isOn ? 'solar:check-square-bold' : 'solar:stop-linear'}
        width={24}
        color={pointsUsable ? ZEZ_COLORS.purple : config.colors.placeholder}
      />
      <View style={{ flex: 1 }}>
        <Text preset="label">{text('menuPage.useZezPoints')}</Text>
        <Text preset="caption">
          {pointsUsable
            ? `${text('menuPage.availableZezPoints')}: ${formatPoints(points)}`
            : balance === 'loading'
              ? '…'
              : text(
                  balance === 'missing'
                    ? 'menuPage.zezPointsNotLoaded'
                    : 'menuPage.noZezPointsAvailable',
                )}
        </Text>
        {isOn ? (
          <Text preset="caption" color={config.colors.success}>
            {text('menuPage.zezPointsSavedMessage', undefined, {
              amount: formatPoints(pointsUsed),
            })}
            {' · '}
            {text('menuPage.remainingPoints', undefined, { points: formatPoints(pointsLeft) })}
          </Text>
        ) : null}
      </View>
    </Touchable>
  );
}

/**
 * Both states have the same border width and "on" changes only colours, so ticking the box doesn't
 * shift the row's content.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
  },
  on: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.softPurple },
});

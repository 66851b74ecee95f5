/*
 * Suggests switching to the business with the most waiting orders among those it is given, and
 * renders nothing when there are none. The counts come from outside, keyed by the id as a string;
 * the button only reports the id.
 */
import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Card } from '@/kit/Card';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';

import type { OwnBusiness } from '../ownBusiness';

interface Props {
  businesses: readonly OwnBusiness[];
  waiting: ReadonlyMap<string, number>;
  onSwitch: (id: Id) => void;
}

/** While one business has no orders, leads to the one where the most wait. */
export function OtherBusinessOrders({ businesses, waiting, onSwitch }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // A business missing from the map counts as 0.
  const countOf = ({ id }: OwnBusiness) => waiting.get(String(id)) ?? 0;
  // Sorts a copy, as `sort` would reorder the caller's array. Counts of 0, 3 and 3 pick the first
  // with 3.
  const [busiest] = [...businesses].sort((one, other) => countOf(other) - countOf(one));
  // If even the highest count is 0, nothing waits anywhere.
  if (!busiest?.id || !countOf(busiest)) return null;
  const { id } = busiest;
  const businessName = busiest.name[locale] || text('menuOrders.unnamedBusiness');
  return (
    <Card style={{ gap: 12, backgroundColor: config.colors.warningSoft }}>
      <Text anyLanguage preset="label" align="center">
        {text('menuOrders.butBusinessHasPendingOrders', undefined, {
          businessName,
          count: countOf(busiest),
        })}
      </Text>
      <Button
        text={text('menuOrders.switchToBusiness', undefined, { businessName })}
        onPress={() => onSwitch(id)}
      />
    </Card>
  );
}

/*
 * Shows what each business contributes to a grouped order, then the pickups and the company's fee.
 * Two records meet here: the group from the polled list, which is newer, and a detail loaded by
 * its public code, which is fuller. Parts and fee come from the detail where there is one,
 * progress and currency from the list's group. A change in the list's record changes the query's
 * key, and that is what loads the detail again.
 */
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { fetchMultiBusinessOrderGroup } from '@/core/api/orderApi';
import { isRecord } from '@/core/api/values';
import type { MenuOrder, OrderGroup, OrderLine } from '@/core/records/order';
import { isOrderCancelled } from '@/core/records/orderFacts';
import { useUserKey } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { Amount, Amounts } from './Amounts';
import { getMultiBusinessChildStatusLabel } from './multiBusinessCopy';
import { describeCollectedPart } from './orderGroups';
import { getLocalizedItemName } from './orderLineTexts';
import { getBusinessName } from './orderParties';
import { parted } from './parted';
import { readOrderGroup } from './readOrderGroup';

/** The parts of a group, and what it costs beyond them. */
export function GroupDetails({ group }: { group: OrderGroup }) {
  const { locale } = useLocale();
  const text = useText();
  const { data: detail, isLoading } = useGroupDetail(group);
  // True during a first load with nothing to show. When a later key loads, the previous detail
  // stands in, so the skeleton doesn't flash at each change.
  if (isLoading) return <Skeleton width="100%" height={96} />;
  // The detail is undefined after a failure or without a code, and null when the answer is no
  // record. In each case the list's own parts and fee are drawn.
  const { orders, company_fee: fee } = detail ?? group;
  // Taken from the list's group, since a kept detail may lag behind it.
  const { completed_pickups: collected, pickup_count: all, pickups } = group;
  // A part that counts as collected gets that text first, and otherwise the label for its own
  // status. The inner "collected" is a text key and hides the outer count.
  function stageOf(part: MenuOrder) {
    const collected = describeCollectedPart(part, group);
    return collected ? text(collected) : getMultiBusinessChildStatusLabel(locale, part, pickups);
  }
  return (
    <>
      {orders.map((part) => (
        <Part
          key={part.id ?? part.business_id}
          part={part}
          currency={part.currency}
          stage={stageOf(part)}
        />
      ))}
      <Amounts>
        <Text size={14}>
          {collected}/{all} {text('multiBusiness.pickups')}
        </Text>
        <Amount
          label={text('multiBusiness.companyFee')}
          amount={formatMoney(fee, group.currency)}
        />
      </Amounts>
    </>
  );
}

/** The list's record may lack parts. It is the newer one, so the detail is asked for as it changes. */
function useGroupDetail({ public_code: code, ...group }: OrderGroup) {
  // Part of the key, so that a cached group isn't shared between users.
  const userKey = useUserKey();
  const { status, delivery_status, pickups, grand_total, orders } = group;
  // Keys are compared by their contents, so a poll with equal values asks nothing. If a part's
  // total goes from 9000 to 7000, the key differs and the detail is loaded anew. With an infinite
  // stale time, a field missing from this list would not refresh the detail by changing.
  const stage = [status, delivery_status, pickups, grand_total, orders.map(stageOfPart)];
  return useQuery({
    queryKey: ['order-group', userKey, code, stage],
    queryFn: () => loadGroup(code),
    enabled: !!code,
    staleTime: Infinity,
    // After a failure, the list's record serves until it changes.
    retryOnMount: false,
    placeholderData: keepPreviousData,
  });
}

async function loadGroup(code: string) {
  const group = await fetchMultiBusinessOrderGroup(code);
  // Null rather than undefined, which React Query would treat as a failed query.
  return isRecord(group) ? readOrderGroup(group) : null;
}

/**
 * What of a part goes into the key. Its lines are not watched, so a change in them alone doesn't
 * load the detail again.
 */
const stageOfPart = ({ status, total }: MenuOrder) => [status, total];

interface PartProps {
  part: MenuOrder;
  currency: Currency;
  /** How far the business is. */
  stage: string;
}

/** What one business contributes. */
function Part({ part, currency, stage }: PartProps) {
  const { locale } = useLocale();
  const text = useText();
  const cancelled = isOrderCancelled(part);
  // False when the part stands, which React Native skips in a list of styles.
  const struck = cancelled && styles.struck;
  return (
    <View style={styles.part}>
      <Row justify="space-between" align="flex-start">
        <Text anyLanguage size={14} weight="semiBold" style={[styles.name, struck]}>
          {getBusinessName(part, locale) || `#${part.business_id}`}
        </Text>
        <Text latin size={14} weight="semiBold" style={struck}>
          {formatMoney(part.total, currency)}
        </Text>
      </Row>
      {cancelled ? (
        <Pill tone="danger" text={text('multiBusiness.childCancelled')} />
      ) : (
        <Pill text={stage} />
      )}
      {cancelled && part.rejection_reason ? (
        <Row gap={4} align="flex-start" style={{ flexWrap: 'wrap' }}>
          <Text size={13} weight="semiBold">
            {text('multiBusiness.childRejectedReason')}:
          </Text>
          <Text anyLanguage size={13}>
            {part.rejection_reason}
          </Text>
        </Row>
      ) : null}
      {part.items.map((line, index) => (
        <Line key={line.id ?? index} line={line} currency={currency} />
      ))}
      {part.removed_items.map((line, index) => (
        <Line key={line.id ?? index} removed line={line} currency={currency} />
      ))}
    </View>
  );
}

interface LineProps {
  line: OrderLine;
  currency: Currency;
  /**
   * Set for a line taken out of the order. It is struck through, shows the quantity first ordered
   * instead of the effective one, and has no price, so that nobody adds it to the sum.
   */
  removed?: boolean;
}

function Line({ line, currency, removed }: LineProps) {
  const { locale } = useLocale();
  return (
    <Row justify="space-between" align="flex-start">
      <Text
        anyLanguage
        size={13}
        color={ZEZ_COLORS.muted}
        style={[styles.name, removed && styles.struck]}
      >
        {removed ? line.original_qty : line.effective_quantity} ×{' '}
        {getLocalizedItemName(line, locale)}
      </Text>
      {removed ? null : (
        <Text latin size={13} color={ZEZ_COLORS.muted}>
          {formatMoney(line.total, currency)}
        </Text>
      )}
    </Row>
  );
}

/**
 * The name takes the free width and wraps, which keeps the prices at the row's end.
 */
const styles = StyleSheet.create({
  part: {
    gap: 6,
    ...parted,
  },
  name: { flex: 1 },
  struck: { color: ZEZ_COLORS.muted, textDecorationLine: 'line-through' },
});

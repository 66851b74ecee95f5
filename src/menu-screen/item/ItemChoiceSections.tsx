/*
 * Puts together the choosing part of an item's sheet from what the order says the item needs.
 * Option groups are drawn for any item that has them, and the combo wizard, the colour and size
 * pickers or the variant list join them as the lists call for it. Choices go back into the shared
 * order, while sections gives each part its place for scrolling. What hasn't come yet is either
 * waited for in silence or replaced by a part that offers to try again.
 */
import type { MenuItem } from '@/core/records/menuItem';
import { useText } from '@/i18n/LocaleProvider';
import type { Currency } from '@/i18n/money';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';

import type { SizeFinder } from '../sizes/useSizeFinder';
import { AbsentPart } from './AbsentPart';
import { ComboWizard } from './ComboWizard';
import { FashionPickers } from './FashionPickers';
import { OptionGroups } from './OptionGroups';
import type { ComboSteps } from './useComboSteps';
import type { ItemOrder } from './useItemOrder';
import type { Sections } from './useSections';
import { VariantList } from './VariantList';

interface Props {
  item: MenuItem;
  order: ItemOrder;
  steps: ComboSteps;
  sections: Sections;
  finder: SizeFinder;
  currency: Currency;
  isPending: boolean;
  onRetry: () => void;
}

/** All that can be chosen for an item, and what stands in while it isn't there. */
export function ItemChoiceSections({ steps, finder, isPending, onRetry, ...props }: Props) {
  // The rest keeps item, order, sections and currency, which OptionGroups and VariantList take
  // whole.
  const { item, order, sections } = props;
  const { lists, configured } = order;
  const { absent } = configured;
  // Colours and sizes are known from the list, so that choosing can begin before the variants are there.
  const isGarment = lists.isFashion && (configured.needsVariant || absent === 'variants');
  // A garment whose variants are still on their way shows only its pickers. Once loading ends
  // without them, absent is still 'variants' but isPending is false, so the pickers stay and
  // AbsentPart joins them with its retry. An absent combo isn't among the awaited cases, so
  // AbsentPart is there even while loading.
  const isAwaited = isPending && (isGarment || absent === 'record');
  return (
    <>
      {lists.isCombo && lists.slots.length ? (
        <ComboWizard order={order} steps={steps} sections={sections} />
      ) : null}
      <OptionGroups {...props} />
      {isGarment ? <FashionPickers {...{ item, order, sections, finder }} /> : null}
      {configured.needsVariant && !lists.isFashion ? <VariantList {...props} /> : null}
      {absent && !isAwaited ? (
        <AbsentPart isCombo={absent === 'combo'} isPending={isPending} onRetry={onRetry} />
      ) : null}
      {order.isInCart ? <InCart quantity={order.quantity} /> : null}
    </>
  );
}

function InCart({ quantity }: { quantity: number }) {
  const text = useText();
  return (
    <Row gap={6}>
      <Icon icon="solar:cart-check-bold" width={20} color={config.colors.success} />
      <Text weight="semiBold" color={config.colors.success}>
        {`${quantity} ${text('menuPage.inCart')}`}
      </Text>
    </Row>
  );
}

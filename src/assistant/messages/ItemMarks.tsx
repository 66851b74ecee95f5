/*
 * Draws a row of small pills about an item: whether it can be had now, its discount, its age gate
 * and its choices. The first is there for every item, the others when they apply.
 */
import { useText } from '@/i18n/LocaleProvider';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { ZEZ_COLORS } from '@/kit/theme';

import type { AssistantItemPreview } from '../protocol/records';

interface Props {
  item: AssistantItemPreview;
  /** Where there is room, it says more. */
  full?: boolean;
}

/** What to know before one orders it. */
export function ItemMarks({ item, full }: Props) {
  const text = useText();
  const isOpen = item.available && item.isBusinessOpen;
  // An available item in a closed business is "available" in a neutral tone. An unavailable one is
  // "unavailable", even while the business is open.
  const state = isOpen ? 'openNow' : item.available ? 'available' : 'unavailable';
  // The left-to-right mark keeps the minus before the number in right-to-left languages: 20 reads
  // as -20%.
  return (
    <Row gap={6} style={{ flexWrap: 'wrap' }}>
      <Pill dot tone={isOpen ? 'success' : 'neutral'} text={text(`aiAssistant.${state}`)} />
      {item.discountPercent > 0 ? (
        <Pill
          text={`\u200E-${item.discountPercent}%`}
          color={ZEZ_COLORS.text}
          background={ZEZ_COLORS.yellow}
        />
      ) : null}
      {item.requiresAgeGate ? <Pill tone="danger" text={text('aiAssistant.ageGateBadge')} /> : null}
      {item.needsChoices ? (
        <Pill text={text(full ? 'aiAssistant.optionsAvailable' : 'aiAssistant.variantsBadge')} />
      ) : null}
    </Row>
  );
}

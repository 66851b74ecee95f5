/*
 * Draws a scrolling row of chips from a fixed table. The key of a chip picks both its label and
 * its query text. A press sends the query at once, except on the support chip, whose words go to
 * the field instead.
 */
import { useText } from '@/i18n/LocaleProvider';
import { ScrollRow } from '@/kit/ScrollRow';

import type { Question } from '../conversation/messages';
import { ActionChip } from '../messages/ActionChip';

interface Props {
  disabled: boolean;
  onSend: (question: Question) => void;
  /** Puts words into the field, to be completed. */
  onWrite: (words: string) => void;
}

/** What people ask most, in reach at any time. */
export function QuickChips({ disabled, onSend, onWrite }: Props) {
  const text = useText();
  return (
    <ScrollRow>
      {CHIPS.map(({ key, icon, quickAction }) => {
        const label = text(`aiAssistant.quickChips.${key}`);
        // The longer text is what gets asked; the label goes along as the shown text, so the
        // bubble says no more than the chip did.
        const words = text(`aiAssistant.quickChipQueries.${key}`);
        return (
          <ActionChip
            key={key}
            icon={icon}
            text={label}
            disabled={disabled}
            onPress={() =>
              key === 'support'
                ? onWrite(words)
                : onSend({ message: words, shown: label, quickAction })
            }
          />
        );
      })}
    </ScrollRow>
  );
}

/**
 * Every key needs an entry in both text groups, quickChips and quickChipQueries.
 */
const CHIPS: {
  key: 'orders' | 'cart' | 'deals' | 'points' | 'support';
  icon: string;
  quickAction?: string;
}[] = [
  { key: 'orders', icon: 'solar:bag-4-linear' },
  { key: 'cart', icon: 'solar:cart-large-2-linear' },
  { key: 'deals', icon: 'solar:tag-price-linear', quickAction: 'deals' },
  { key: 'points', icon: 'solar:wallet-linear' },
  { key: 'support', icon: 'solar:headphones-round-linear' },
];

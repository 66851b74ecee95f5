import { useText } from '@/i18n/LocaleProvider';
import { Pill } from '@/kit/Pill';

import { getOrderStatusBadge } from './orderStatus';

/** The stage of an order on a pill of its colour, in its usual words or in others. */
export function StatusBadge({ status, words }: { status: string; words?: string }) {
  const text = useText();
  const { label, ...colors } = getOrderStatusBadge(status);
  return <Pill text={words ?? text(label)} {...colors} />;
}

import type { State } from '../state';
import type { MenuItem } from './menu';
import { describeHours } from './hours';

type Clock = Pick<State, 'startedAt' | 'soldOutItems'>;

/** Whether an item can be ordered now, and else when again. */
export function describeAvailability(item: MenuItem, state: Clock) {
  const { id, offered, isHidden, isDeleted } = item;
  if (isHidden || isDeleted || state.soldOutItems.get(id))
    return { is_available_now: false, available_again_at: null };
  const hours = offered && describeHours(offered, state);
  return {
    is_available_now: hours?.isOpen ?? true,
    available_again_at: hours?.nextOpening ?? null,
  };
}

/** Whether an item's availability can differ from what the menu said when it was opened. */
export const canChange = ({ id, offered, isHidden, isDeleted }: MenuItem, state: State) =>
  Boolean(offered || isDeleted) || isHidden !== undefined || state.soldOutItems.has(id);

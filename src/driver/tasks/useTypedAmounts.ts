import { create } from 'zustand';

import { registerSignOutCleanup } from '@/core/session/signOutCleanup';

/**
 * What the driver has typed for each group. It outlasts the screen: in its place would stand what is
 * due, and be taken for what was counted. The other groups keep to that, also when it changes.
 */
export const useTypedAmounts = create<Partial<Record<string, string>>>(() => ({}));

export const noteTypedAmount = (groupId: string, amount: string) =>
  useTypedAmounts.setState({ [groupId]: amount });

registerSignOutCleanup(async () => useTypedAmounts.setState({}, true));

import { create } from 'zustand';

/** Who has the phone, as a number: it grows with each session that begins or ends on it. */
export const useHolder = create(() => 0);

export const noteNextHolder = () => useHolder.setState((holder) => holder + 1);

/** Tells later whether whoever has the phone now has left it. They hear of nothing more then. */
export function watchHolder() {
  const holder = useHolder.getState();
  return () => useHolder.getState() !== holder;
}

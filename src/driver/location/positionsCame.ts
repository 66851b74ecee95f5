import { create } from 'zustand';

/** Whether the phone has told where the driver is since the app was started. */
export const usePositionsCame = create(() => false);

export const notePosition = () => usePositionsCame.setState(true, true);

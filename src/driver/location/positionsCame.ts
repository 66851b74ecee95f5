import { create } from 'zustand';

/** Whether the phone has told where the driver is, in the shift that runs. */
export const usePositionsCame = create(() => false);

export const notePosition = () => usePositionsCame.setState(true, true);

export const forgetPositions = () => usePositionsCame.setState(false, true);

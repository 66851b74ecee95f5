/** Whether lists and pages can be pulled down to load them again. */
export const pullsToRefresh = false;

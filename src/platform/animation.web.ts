/** Whether animations can run beside the app's own code, which then costs them no frame. */
export const nativeDriver = false;

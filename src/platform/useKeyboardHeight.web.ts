/** A browser scrolls the field with the focus into view by itself. */
export const useKeyboardHeight = () => 0;

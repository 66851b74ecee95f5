export interface EditedItem { item?: object; category?: object }
export const MenuItemForm = (_: object) => null;

import type { OwnCategory, OwnItem } from '../records/ownMenu';

/** An item to change, and where it was listed; neither for a new one. */
export interface EditedItem {
  item?: OwnItem;
  category?: OwnCategory;
}

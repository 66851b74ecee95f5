import type { MenuCartLine } from '@/core/records/cartLine';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import type { MenuBusiness, MenuSettings } from '@/core/records/menuOverview';
import type { Currency } from '@/i18n/money';

/** What the sheet of one item is told, and what it reports. */
export interface MenuItemSheetProps {
  open: boolean;
  /**
   * What the pressed card knew, and the full record laid over it once that has come. It stays while
   * the sheet slides away.
   */
  item: MenuItem | null;
  /** How far the full record is, which brings the variants, the options and a combo's choices. */
  details: 'pending' | 'error' | 'success';
  /** Asks for the full record again. */
  onRetry: () => void;
  businessId: string;
  business: MenuBusiness | null | undefined;
  settings: MenuSettings | null | undefined;
  categories: readonly MenuCategory[];
  currency: Currency;
  isFashion: boolean;
  similarItems: MenuItem[];
  onClose: () => void;
  /**
   * Puts a line into the cart that takes it, after a question where one is needed, and says so.
   * The business and its delivery rules are added on the way. False when nothing was added.
   */
  onAdd: (line: MenuCartLine) => Promise<boolean>;
  /** Adds one of a similar item that has nothing to choose. */
  onQuickAdd: (item: MenuItem) => Promise<boolean>;
  /** Closes the sheet and opens the cart. */
  onViewCart: () => void;
  /** Shows another item in this sheet. */
  onSimilarItemPress: (item: MenuItem) => void;
}

import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getName, stripEmoji } from '@/catalogue/itemNames';
import { formatMenuPrice, type MenuCurrency } from '@/catalogue/prices';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { MenuItem } from '@/core/records/menuItem';
import type { MenuBusiness, MenuSettings } from '@/core/records/menuOverview';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { FullSheet } from '@/kit/FullSheet';
import { Text } from '@/kit/Text';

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
  currency: MenuCurrency;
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

/** One item of a menu, with all that can be chosen for it. */
export function MenuItemDetailSheet(props: MenuItemSheetProps) {
  const { open, item, currency, onClose, onQuickAdd } = props;
  const text = useText();
  const { locale } = useLocale();
  const { bottom } = useSafeAreaInsets();
  const name = stripEmoji(getName(item, locale));
  return (
    <FullSheet open={open && !!item} onClose={onClose} label={name}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        <Text preset="title" anyLanguage>
          {name}
        </Text>
        <Text latin>{formatMenuPrice(item?.final_price ?? item?.price, currency)}</Text>
        <Button
          text={text('menuPage.addToCart')}
          onPress={async () => {
            if (item && (await onQuickAdd(item))) onClose();
          }}
        />
        <Button kind="soft" text={text('menuPage.close')} onPress={onClose} />
      </ScrollView>
    </FullSheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 16, padding: 24 } });

/*
 * Draws one item of an answer as a card and hands its presses to the chat. The actions come from
 * useChatActions, which throws outside its context, so the card has to stand inside a chat. A
 * press on the body does the same as the view button: it opens the preview with the item and its
 * scope.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { Touchable } from '@/kit/Touchable';
import { SmartProductImage } from '@/menu-screen/pictures/SmartProductImage';

import { canDirectAddAssistantItem } from '../cart/cartRules';
import type { AssistantItemPreview, SearchScope } from '../protocol/records';
import { cardFrame } from './cardFrame';
import { CardButton } from './CardButton';
import { useChatActions } from './chatActions';
import { ItemMarks } from './ItemMarks';
import { ItemPrice } from './ItemPrice';

interface Props {
  item: AssistantItemPreview;
  /**
   * Not shown on the card; it travels on to the preview, which explains with it why the item was
   * found there.
   */
  scope: SearchScope | null;
}

/** A menu item in an answer, with the way into the cart. */
export function AIAssistantResultCard({ item, scope }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { previewItem, addItem, openItem } = useChatActions();
  const name = item.name[locale] || text('aiAssistant.unknownItem');
  // Empty parts are dropped before the join, so no dot is left hanging: a category "Pizza" without
  // a business gives "Pizza". With neither, the string is empty and the line is not drawn.
  const origin = [item.category[locale], item.businessName].filter(Boolean).join(' · ');
  // needsChoices is asked before the cart rule, so an item with choices to make is sent to its
  // menu whatever that rule says. An item that passes neither test keeps the view button alone.
  return (
    <View style={styles.card}>
      <Touchable onPress={() => previewItem(item, scope)} style={styles.item}>
        <SmartProductImage
          uri={item.image}
          placeholderIcon="solar:stars-linear"
          radius={12}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text anyLanguage size={14} weight="bold" numberOfLines={2}>
            {name}
          </Text>
          {origin ? (
            <Text anyLanguage preset="caption" numberOfLines={1}>
              {origin}
            </Text>
          ) : null}
          <ItemPrice item={item} size={15} />
          <ItemMarks item={item} />
        </View>
      </Touchable>
      <View style={styles.buttons}>
        <CardButton
          text={text('aiAssistant.viewItem')}
          name={name}
          onPress={() => previewItem(item, scope)}
        />
        {item.needsChoices ? (
          <CardButton
            kind="main"
            text={text('aiAssistant.chooseOptions')}
            name={name}
            onPress={() => openItem(item)}
          />
        ) : canDirectAddAssistantItem(item) ? (
          <CardButton
            kind="main"
            text={text('aiAssistant.add')}
            name={name}
            onPress={() => addItem(item)}
          />
        ) : null}
      </View>
    </View>
  );
}

/**
 * The texts take the width that the picture leaves: in a row 300 wide, 300 - 78 - 12 = 210.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 10,
    ...cardFrame,
  },
  item: { flexDirection: 'row', gap: 12 },
  picture: { width: 78, height: 92 },
  texts: { flex: 1, minWidth: 0, gap: 2 },
  buttons: { flexDirection: 'row', gap: 8 },
});

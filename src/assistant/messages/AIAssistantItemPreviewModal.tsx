/*
 * Draws a sheet from the bottom of the screen with one item of an answer: its picture, marks,
 * names and price, and a row of buttons at its foot. It keeps no state of its own: the item,
 * whether it is open and what the buttons do come in as props. canDirectAddAssistantItem decides
 * which buttons stand at the foot. useContextHint turns the search scope and the item's business
 * into a line of explanation under the price, which may be absent.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Foot } from '@/kit/Foot';
import { useWords } from '@/kit/language';
import { Photo } from '@/kit/Photo';
import { ScrollView } from '@/kit/scrolling';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import { canDirectAddAssistantItem } from '../cart/cartRules';
import type { AssistantItemPreview, SearchScope } from '../protocol/records';
import { ItemMarks } from './ItemMarks';
import { ItemPrice } from './ItemPrice';

interface Props {
  item: AssistantItemPreview;
  scope: SearchScope | null;
  /**
   * Kept apart from the item, so that the contents can stay drawn while the sheet slides away.
   */
  visible: boolean;
  onClose: () => void;
  onAddItem: (item: AssistantItemPreview) => void;
  onViewMenu: (item: AssistantItemPreview) => void;
}

/** One item of an answer in full. */
export function AIAssistantItemPreviewModal({
  item,
  scope,
  visible,
  onClose,
  onAddItem,
  onViewMenu,
}: Props) {
  const text = useText();
  const words = useWords();
  const { locale } = useLocale();
  // The sheet may take 88% of the frame: in one 800 high it stops at 704, and longer contents
  // scroll inside it.
  const { height } = useFrameSize();
  const hint = useContextHint(item, scope);
  // When true, an add button comes first and the view button is drawn soft beside it. When false,
  // the view button takes the default look, as the main way on.
  const isReady = canDirectAddAssistantItem(item);
  // Both branches of the foot spread these props, so the words and the target cannot differ
  // between them. Without a businessId the button stays in sight but cannot be pressed.
  const view = {
    text: text(item.needsChoices ? 'aiAssistant.chooseOptions' : 'aiAssistant.viewItem'),
    disabled: item.businessId === null,
    onPress: () => onViewMenu(item),
  };
  return (
    <Sheet
      open={visible}
      onClose={onClose}
      position="bottom"
      maxHeight={height * 0.88}
      title={text('aiAssistant.itemDetails')}
      closeLabel={words.close}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Photo source={item.image} icon="solar:stars-linear" style={styles.picture} />
        <ItemMarks full item={item} />
        <Text anyLanguage size={21} weight="bold" role="heading">
          {item.name[locale] || text('aiAssistant.unknownItem')}
        </Text>
        {item.description[locale] ? <Text anyLanguage>{item.description[locale]}</Text> : null}
        <Text anyLanguage preset="caption">
          {[item.businessName, item.category[locale]].filter(Boolean).join(' · ')}
        </Text>
        <ItemPrice item={item} size={21} />
        {hint ? (
          <View style={styles.hint}>
            <Text size={13} weight="semiBold" color={ZEZ_COLORS.purple}>
              {hint}
            </Text>
          </View>
        ) : null}
      </ScrollView>
      <Foot>
        <ButtonRow>
          <Button kind="soft" text={text('aiAssistant.close')} onPress={onClose} />
          {isReady ? (
            <>
              <Button text={text('aiAssistant.addToCart')} onPress={() => onAddItem(item)} />
              <Button kind="soft" {...view} />
            </>
          ) : (
            <Button {...view} />
          )}
        </ButtonRow>
      </Foot>
    </Sheet>
  );
}

/** Why just this place: the cart is from there. */
function useContextHint(
  { businessName, businessType }: AssistantItemPreview,
  scope: SearchScope | null,
) {
  const text = useText();
  // The scope's intent goes first; an empty or missing one gives way to the item's business type,
  // lowered to suit the pattern below. With reason "current_business", no intent and type "Cafe",
  // this is "cafe", and the restaurant text is chosen.
  const intent = scope?.intent || businessType.toLowerCase();
  const isFromRestaurant =
    scope?.reason === 'cart_restaurant' ||
    (scope?.reason === 'current_business' && /restaurant|cafe/.test(intent));
  if (scope?.reason === 'cart_market') return text('aiAssistant.fromCurrentMarketOrder');
  if (isFromRestaurant) return text('aiAssistant.fromCurrentRestaurant');
  // Other scopes, and no scope, just name the business. An empty business name is returned as it
  // is, and the sheet then leaves out the whole hint box.
  return (
    businessName && text('aiAssistant.belongsToBusiness', undefined, { business: businessName })
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, padding: 16, paddingTop: 4 },
  picture: { width: '100%', height: 210, borderRadius: config.radius.medium },
  hint: {
    padding: 12,
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});

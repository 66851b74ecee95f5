/*
 * Lists the businesses of the basket so that one of them can be ordered from by itself. Choosing
 * one moves its items into the cart of a single business, then opens that business's menu with the
 * cart showing. The button at the foot empties the whole basket instead.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Foot } from '@/kit/Foot';
import { FlatList } from '@/kit/scrolling';
import { Text } from '@/kit/Text';

import { keepOneBusiness } from '../stores/keepOneBusiness';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { BusinessPart } from './BusinessPart';
import type { BasketMenu } from './useBasketMenus';

interface Props {
  businessIds: string[];
  /**
   * Runs parallel to `businessIds`: the menu at index 1 belongs to the second id, so both must
   * keep the same order.
   */
  menus: BasketMenu[];
}

/** While no order can go to several businesses, the basket must not stand in the way of others. */
export function ChoiceOfOne({ businessIds, menus }: Props) {
  const text = useText();
  const navigation = useNavigation();
  const clearCart = useMultiBusinessCartStore((basket) => basket.clearCart);

  // The stores change before the navigation, so the menu screen finds the items already in its
  // cart. It replaces this screen, so going back doesn't lead to the emptied basket.
  function goOnWith(businessId: string) {
    keepOneBusiness(businessId);
    const cart = { businessId, openCart: true, fromGlobalCart: true };
    navigation.dispatch(StackActions.replace('BusinessMenu', cart));
  }

  return (
    <>
      <FlatList
        data={businessIds}
        keyExtractor={(id) => id}
        ListHeaderComponent={
          <View role="alert">
            <Text preset="label">{text('multiBusiness.unavailable')}</Text>
            <Text preset="caption">{text('multiBusiness.orderFromOne')}</Text>
          </View>
        }
        renderItem={({ item, index }) => (
          <BusinessPart businessId={item} menu={menus[index]} onChoose={() => goOnWith(item)} />
        )}
        contentContainerStyle={styles.list}
      />
      <Foot>
        <Button kind="soft" text={text('menuPage.clearCart')} onPress={clearCart} />
      </Foot>
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 4, paddingBottom: 16 },
});

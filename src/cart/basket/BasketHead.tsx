import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';

import { BackButton } from '@/core/navigation/BackButton';
import { safeGoBack } from '@/core/navigation/safeGoBack';
import { useLocale } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { getMultiBusinessCopy } from '@/orders/multiBusinessCopy';
import { useBackPress } from '@/platform/useBackPress';

import { useBasketTotals } from './useBasketTotals';

/** While it is locked, the screen can't be left. */
export function BasketHead({ locked }: { locked: boolean }) {
  const copy = getMultiBusinessCopy(useLocale().locale);
  const navigation = useNavigation();
  const { businessCount } = useBasketTotals();
  useBackPress(locked, () => undefined);
  return (
    <Row gap={12} style={styles.head}>
      <BackButton
        onPress={() => {
          if (!locked) safeGoBack(navigation);
        }}
      />
      <View style={{ flex: 1 }}>
        <Text preset="heading" role="heading">
          {copy.checkout}
        </Text>
        <Text preset="caption">
          {copy.oneOrder} · {copy.restaurants(businessCount)}
        </Text>
      </View>
    </Row>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingVertical: 8 },
});

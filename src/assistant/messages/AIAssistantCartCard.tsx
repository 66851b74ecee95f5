/*
 * Sums up the cart inside an answer and offers a way to it, with suggested actions below. The card
 * only shows what the answer brought: opening the cart and asking a suggestion both go through the
 * chat's shared actions.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import type { AssistantCartSummary, SuggestedAction } from '../protocol/records';
import { ActionChip } from './ActionChip';
import { cardFrame } from './cardFrame';
import { CardButton } from './CardButton';
import { useChatActions } from './chatActions';

interface Props {
  cart: AssistantCartSummary;
  /**
   * May be empty; then the row of chips is left out altogether.
   */
  actions: SuggestedAction[];
}

/** What the cart holds, and what could go with it. */
export function AIAssistantCartCard({ cart, actions }: Props) {
  const text = useText();
  const { openCart, askSuggested } = useChatActions();
  // Used twice, as the visible line and as the name given to the button, so both fall back
  // together when the business has no name.
  const name = cart.businessName || text('aiAssistant.businessFallback');
  const { itemCount: count } = cart;
  // A cart without a businessId can't be opened from here. The chips' keys are their places, which
  // is enough for a list that isn't reordered. A chip shows the action's own label first and the
  // app's text for its labelKey otherwise.
  return (
    <View style={styles.card}>
      <Row gap={12}>
        <IconTile icon="solar:cart-large-2-linear" color={ZEZ_COLORS.purple} />
        <View style={{ flex: 1 }}>
          <Text size={14} weight="bold">
            {text('aiAssistant.cartSummaryTitle')}
          </Text>
          <Text anyLanguage size={13} weight="semiBold" numberOfLines={3}>
            {name}
          </Text>
          <Text anyLanguage preset="caption" numberOfLines={1}>
            {text('aiAssistant.cartItemsCount', undefined, { count })}
          </Text>
        </View>
      </Row>
      <Text size={13} color={ZEZ_COLORS.muted}>
        {text('aiAssistant.cartSummaryBody')}
      </Text>
      <Row>
        <CardButton
          kind="brand"
          text={text('aiAssistant.openCart')}
          name={name}
          disabled={cart.businessId === null}
          onPress={openCart}
        />
      </Row>
      {actions.length ? (
        <Row style={{ flexWrap: 'wrap' }}>
          {actions.map((action, place) => (
            <ActionChip
              key={place}
              text={action.label || text(action.labelKey)}
              onPress={() => askSuggested(action)}
            />
          ))}
        </Row>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 12,
    ...cardFrame,
  },
});

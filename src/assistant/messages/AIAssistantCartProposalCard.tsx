/*
 * Lets the user confirm one proposed item before it goes into the cart. A press runs addProposal
 * with the whole message, and the result comes back by two ways: a refusal is kept in this card's
 * state, while success is read from the message. Once the item is added, icon and button change
 * and the button is disabled.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { formatMoney } from '@/i18n/money';
import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useOneAtATime } from '@/kit/useOneAtATime';

import type { AssistantMessage } from '../conversation/messages';
import type { CartActionProposal } from '../protocol/records';
import { cardFrame } from './cardFrame';
import { CardButton } from './CardButton';
import { useChatActions } from './chatActions';

interface Props {
  message: AssistantMessage;
  proposal: CartActionProposal;
}

/** One item that the server proposes for the cart. */
export function AIAssistantCartProposalCard({ message, proposal }: Props) {
  const text = useText();
  const { addProposal } = useChatActions();
  const [isRefused, setRefused] = useState(false);
  // The alert changes only when addProposal has settled, so after a refusal it stays during the
  // next try and goes if that one isn't refused. Results other than 'refused' show no error.
  const { run, busy } = useOneAtATime(async () =>
    setRefused((await addProposal(message)) === 'refused'),
  );
  // The message tells it, and not the request: this card can go and come back.
  const isAdded = !!message.isAccepted;
  // The price is shown as it came, not multiplied: a price of 5 with a quantity of 2 reads as 5
  // and "× 2". A quantity of 1 isn't written, and a null price leaves its text empty, so that it
  // isn't taken for zero.
  const { price, currency, quantity } = proposal;
  // Also names the item on the button, so the fallback serves both places.
  const name = proposal.itemName || text('aiAssistant.unknownItem');
  return (
    <View style={styles.card}>
      <Row gap={12}>
        <IconTile
          icon={isAdded ? 'solar:check-circle-bold' : 'solar:cart-plus-linear'}
          color={isAdded ? config.colors.success : ZEZ_COLORS.purple}
        />
        <View style={{ flex: 1 }}>
          <Text anyLanguage size={14} weight="bold" numberOfLines={2}>
            {name}
          </Text>
          <Text anyLanguage preset="caption" numberOfLines={1}>
            {proposal.businessName || text('aiAssistant.businessFallback')}
          </Text>
          <Row>
            <Text latin size={14} weight="bold" color={ZEZ_COLORS.purple}>
              {price === null ? '' : formatMoney(price, currency)}
            </Text>
            {quantity > 1 ? (
              <Text latin size={14}>
                {`× ${quantity}`}
              </Text>
            ) : null}
          </Row>
        </View>
      </Row>
      <Row>
        <CardButton
          kind={isAdded ? 'quiet' : 'main'}
          text={text(isAdded ? 'aiAssistant.addedToCart' : 'aiAssistant.cartProposalConfirm')}
          name={name}
          busy={busy}
          disabled={isAdded}
          onPress={() => void run()}
        />
      </Row>
      {isRefused ? (
        <Text size={12} role="alert" color={ZEZ_COLORS.danger}>
          {text('aiAssistant.cartProposalError')}
        </Text>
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

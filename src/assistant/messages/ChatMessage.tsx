/*
 * Draws one message of a chat: its bubble, the cards of its answer, a row of chips and the
 * feedback row. Cards chooses by what the answer holds and can draw several kinds together, while
 * Chips goes through its cases in order and draws the first that fits. Presses on chips go to
 * useChatActions, so the message needs that context around it. The component is memoised: a
 * message that has not changed should keep its object, or it is drawn again. Entrance wraps the
 * whole and decides once whether it rises.
 */
import { memo, useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { nativeDriver } from '@/platform/animation';

import type { AssistantMessage } from '../conversation/messages';
import type { AssistantAnswer } from '../protocol/records';
import { ActionChip } from './ActionChip';
import { AIAssistantBusinessCard } from './AIAssistantBusinessCard';
import { AIAssistantCartCard } from './AIAssistantCartCard';
import { AIAssistantCartProposalCard } from './AIAssistantCartProposalCard';
import { AIAssistantFeedbackRow } from './AIAssistantFeedbackRow';
import { AIAssistantIngredientGroups } from './AIAssistantIngredientGroups';
import { AIAssistantResultCard } from './AIAssistantResultCard';
import { Bubble } from './Bubble';
import { useChatActions } from './chatActions';
import { recipeActionLabel } from './recipeActions';

interface Props {
  message: AssistantMessage;
  isLatest: boolean;
  /** Its choices can be pressed. */
  isClarifying: boolean;
}

/** One message with everything that hangs under it. */
export const ChatMessage = memo(function ChatMessage({ message, isLatest, isClarifying }: Props) {
  // An answer whose serverMessageId is null gets no feedback row, and neither does a message
  // without an answer.
  const { answer } = message;
  return (
    <Entrance moves={isLatest && message.role !== 'user'}>
      <Bubble message={message} />
      {answer ? <Cards message={message} answer={answer} /> : null}
      <Chips message={message} isLatest={isLatest} isClarifying={isClarifying} />
      {answer && answer.serverMessageId !== null ? (
        <View style={styles.belowBubble}>
          <AIAssistantFeedbackRow message={message} />
        </View>
      ) : null}
    </Entrance>
  );
});

function Cards({ message, answer }: { message: AssistantMessage; answer: AssistantAnswer }) {
  // Ingredient groups take the place of the plain items: with 2 groups and 5 items, just the
  // groups are drawn. The keys join id and place, so an item listed twice, say 7 at places 0 and
  // 2, still has two keys, "7-0" and "7-2".
  const { items, businesses, cart, proposal, ingredientGroups, searchScope: scope } = answer;
  return (
    <>
      {ingredientGroups.length ? (
        <AIAssistantIngredientGroups groups={ingredientGroups} scope={scope} />
      ) : (
        items.map((item, place) => (
          <AIAssistantResultCard key={`${item.id}-${place}`} item={item} scope={scope} />
        ))
      )}
      {businesses.map((business, place) => (
        <AIAssistantBusinessCard key={`${business.id}-${place}`} business={business} />
      ))}
      {cart ? <AIAssistantCartCard cart={cart} actions={answer.suggestedActions} /> : null}
      {proposal ? <AIAssistantCartProposalCard message={message} proposal={proposal} /> : null}
    </>
  );
}

/** What can be said next with a press. */
function Chips({ message, isLatest, isClarifying }: Props) {
  const text = useText();
  const { retry, followUp, chooseMeaning, askForIngredients } = useChatActions();
  const { answer } = message;
  // Retry hides the other chips. It is offered under the latest message alone, since retry takes
  // no argument that could say which message is meant.
  if (isLatest && message.canRetry) {
    return (
      <ChipRow>
        <ActionChip icon="solar:refresh-linear" text={text('aiAssistant.retry')} onPress={retry} />
      </ChipRow>
    );
  }
  // These do not ask for isLatest, so they stay under older messages too. The group is the key, so
  // it must not occur twice in one answer.
  if (answer?.recipeActions.length) {
    return (
      <ChipRow>
        {answer.recipeActions.map((action) => (
          <ActionChip
            yellow
            key={action.group}
            text={recipeActionLabel(action, text)}
            onPress={() => askForIngredients(action)}
          />
        ))}
      </ChipRow>
    );
  }
  // When isClarifying turns false, the options go away and the follow-ups may take their place. An
  // option's own label wins over the translated one.
  if (isClarifying && answer?.clarification) {
    return (
      <ChipRow>
        {answer.clarification.options.map((option) => (
          <ActionChip
            key={option.key}
            text={option.label || text(option.labelKey)}
            onPress={() => chooseMeaning(message, option)}
          />
        ))}
      </ChipRow>
    );
  }
  const followUps = isLatest && answer ? findFollowUps(answer) : [];
  if (!followUps.length) return null;
  return (
    <ChipRow>
      {followUps.map((key) => {
        // The translated words are both shown and sent, so what the user reads on the chip is what
        // is asked.
        const words = text(`aiAssistant.followups.${key}`);
        return <ActionChip key={key} text={words} onPress={() => followUp(words)} />;
      })}
    </ChipRow>
  );
}

/**
 * A proposal rules out follow-ups, and items go before businesses: 3 items with 2 businesses give
 * "cheaper", "drinks" and "more". The const assertions keep the keys as literals, so that the text
 * keys built from them can be checked.
 */
function findFollowUps({ items, businesses, proposal }: AssistantAnswer) {
  if (proposal) return [];
  if (items.length) return ['cheaper', 'drinks', 'more'] as const;
  return businesses.length ? (['openNow', 'deals'] as const) : [];
}

const ChipRow = ({ children }: { children: ReactNode }) => (
  <View style={[styles.chips, styles.belowBubble]}>{children}</View>
);

/** What has just come rises a little into its place. */
function Entrance({ moves, children }: { moves: boolean; children: ReactNode }) {
  // State keeps the first value of moves. When a newer message arrives and isLatest turns false,
  // this one does not swap its wrapper, which would mount its contents anew.
  const [isNew] = useState(moves);
  if (!isNew) return <View style={styles.message}>{children}</View>;
  return <Rising>{children}</Rising>;
}

function Rising({ children }: { children: ReactNode }) {
  // Made once by the initialiser; a new value at each render would put the message back at 0.
  const [progress] = useState(() => new Animated.Value(0));
  // progress stays the same object, so the animation starts on mount and is not started again by
  // later renders.
  useEffect(() => {
    Animated.timing(progress, {
      toValue: 1,
      duration: 260,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    }).start();
  }, [progress]);
  // At progress 0.5 the message stands 5 below its place at half opacity; at 1 it is in place.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [10, 0] });
  return (
    <Animated.View style={[styles.message, { opacity: progress, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  message: { gap: 8, paddingVertical: 6 },
  belowBubble: { marginStart: 38 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
});

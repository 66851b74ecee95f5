/*
 * Shows two thumbs under an answer and sends the choice through useServerChange to the chat's rate
 * action. The row keeps no choice of its own: the chosen thumb is read from the message, so a
 * rating that is taken back after a failure disappears here too.
 */
import { useServerChange } from '@/core/api/useServerChange';
import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { AssistantMessage } from '../conversation/messages';
import { useChatActions } from './chatActions';

/** Whether an answer helped. The chosen thumb takes the rating back. */
export function AIAssistantFeedbackRow({ message }: { message: AssistantMessage }) {
  const text = useText();
  const { rate } = useChatActions();
  const { busy, run } = useServerChange({
    of: ['assistant rating', message.id],
    send: (by, rating: 'up' | 'down' | null) => rate(by, message, rating),
  });
  return (
    <Row gap={4}>
      {THUMBS.map(({ rating, icons, color, label }) => {
        // With 'up' chosen, pressing up sends null, which deletes the rating, and pressing down
        // sends 'down' straight away. The hitSlop of 6 above and below brings the height of 32 to
        // 44 for the finger; the sides get none, as the thumbs are only 4 apart.
        const isChosen = message.rating === rating;
        return (
          <Touchable
            key={rating}
            label={text(label)}
            role="checkbox"
            aria-checked={isChosen}
            disabled={busy}
            onPress={() => run(isChosen ? null : rating)}
            hitSlop={{ top: 6, bottom: 6 }}
            style={{
              ...circle(32),
              backgroundColor: isChosen ? ZEZ_COLORS.softPurple : 'transparent',
            }}
          >
            <Icon icon={icons[isChosen ? 1 : 0]} width={16} color={isChosen ? color : '#8A8F99'} />
          </Touchable>
        );
      })}
    </Row>
  );
}

/**
 * In icons the first is the plain one and the second the chosen one; the row picks them by index.
 */
const THUMBS = [
  {
    rating: 'up',
    icons: ['solar:like-linear', 'solar:like-bold'],
    color: config.colors.success,
    label: 'aiAssistant.helpful',
  },
  {
    rating: 'down',
    icons: ['solar:dislike-linear', 'solar:dislike-bold'],
    color: ZEZ_COLORS.danger,
    label: 'aiAssistant.notHelpful',
  },
] as const;

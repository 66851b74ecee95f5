import { askFirst } from '@/core/chrome/askFirst';
import type { TextLookup } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';

interface Props {
  /** What the form calls the fields that aren't as they are stored. */
  changed: string[];
  onDrop: () => void;
}

/** Says above the button of a form what isn't saved, which can have been typed long ago. */
export function UnsavedNote({ changed, onDrop }: Props) {
  const text = useText();
  if (!changed.length) return null;
  const names = changed.join(text('common.listSeparator'));
  return (
    <Row justify="space-between">
      <Text size={13} numberOfLines={2} style={{ flex: 1 }}>
        {text('common.unsaved', undefined, { names })}
      </Text>
      <TextLink text={text('common.discard')} onPress={() => askToDiscard(text, changed, onDrop)} />
    </Row>
  );
}

/** Asks before what was typed is lost, by the names of the fields. */
export const askToDiscard = (text: TextLookup, changed: string[], onYes: () => void) =>
  askFirst(text, {
    title: text('common.discardTitle'),
    question: changed.join(text('common.listSeparator')),
    action: text('common.discard'),
    isFinal: true,
    onYes,
  });

import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { showDialog } from '@/platform/dialogs';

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
  const ask = () =>
    showDialog({
      title: text('common.discardTitle'),
      text: names,
      buttons: [
        { text: text('common.cancel'), style: 'cancel' },
        { text: text('common.discard'), style: 'destructive', onPress: onDrop },
      ],
    });
  return (
    <Row justify="space-between">
      <Text size={13} numberOfLines={2} style={{ flex: 1 }}>
        {text('common.unsaved', undefined, { names })}
      </Text>
      <TextLink text={text('common.discard')} onPress={ask} />
    </Row>
  );
}

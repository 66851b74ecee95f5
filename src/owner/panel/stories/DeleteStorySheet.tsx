/*
 * Asks for confirmation before a story is deleted. The sheet keeps no state: the parent opens it,
 * does the deleting in onDelete, reports it through busy, and closes the sheet by turning open to
 * false.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props {
  open: boolean;
  /**
   * True while the deletion runs. It turns off Cancel and changes the text of the other button.
   */
  busy: boolean;
  onClose: () => void;
  onDelete: () => void;
}

/** Asks first. It stays when the story can't be deleted, for another try. */
export function DeleteStorySheet({ open, busy, onClose, onDelete }: Props) {
  const text = useText();
  // The sheet's own ways to close and the Cancel button share this function, so neither can
  // dismiss the sheet during a deletion and hide how it ended.
  const close = () => {
    if (!busy) onClose();
  };
  return (
    <Sheet
      open={open}
      onClose={close}
      title={text('businessManagement.stories.confirmDeleteTitle')}
      closeLabel={text('common.close')}
    >
      <View style={{ gap: 20, padding: 16, paddingTop: 4 }}>
        <Text>{text('businessManagement.stories.confirmDelete')}</Text>
        <ButtonRow>
          <Button
            kind="soft"
            text={text('businessManagement.stories.buttons.cancel')}
            disabled={busy}
            onPress={close}
          />
          <Button
            text={text(busy ? 'common.deleting' : 'businessManagement.stories.buttons.delete')}
            busy={busy}
            onPress={onDelete}
            style={{ backgroundColor: ZEZ_COLORS.danger, borderColor: ZEZ_COLORS.danger }}
          />
        </ButtonRow>
      </View>
    </Sheet>
  );
}

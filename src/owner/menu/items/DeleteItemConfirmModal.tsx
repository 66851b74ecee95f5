/*
 * Shows a sheet that asks whether one item is to be deleted, and passes the answer on. It holds no
 * state and deletes nothing itself: useItemDeletion opens it, starts the removal and closes it
 * again through `visible`.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { IconTile } from '@/kit/IconTile';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

interface Props {
  visible: boolean;
  /**
   * Empty while no item is asked about; the line with the name is then left out.
   */
  itemName: string;
  /**
   * Marks only the delete button as busy. Cancel still works meanwhile, and just puts the question
   * away.
   */
  loading: boolean;
  /**
   * Leaves the sheet open. useItemDeletion closes it from the callback that it gives to `remove`,
   * and only if the same item is still asked about.
   */
  onConfirm: () => void;
  /**
   * Serves the cancel button and the sheet's own onClose alike.
   */
  onCancel: () => void;
}

/** Asks before an item is deleted. It stays when that fails, for another try. */
export function DeleteItemConfirmModal({ visible, itemName, loading, onConfirm, onCancel }: Props) {
  const text = useText();
  return (
    <Sheet open={visible} onClose={onCancel} label={text('menuManagement.confirmDeleteItem')}>
      <View style={{ alignItems: 'center', gap: 8, padding: 20 }}>
        <IconTile icon="solar:trash-bin-minimalistic-linear" color={ZEZ_COLORS.danger} />
        <Text preset="heading" role="heading" align="center">
          {text('menuManagement.confirmDeleteItem')}
        </Text>
        {itemName ? (
          <Text anyLanguage weight="semiBold" align="center" numberOfLines={2}>
            {itemName}
          </Text>
        ) : null}
        <Text color={ZEZ_COLORS.muted} align="center">
          {text('menuManagement.deleteItemWarning')}
        </Text>
        <ButtonRow style={{ alignSelf: 'stretch', paddingTop: 12 }}>
          <Button kind="soft" text={text('menuManagement.cancel')} onPress={onCancel} />
          <Button
            text={text('menuManagement.delete')}
            busy={loading}
            onPress={onConfirm}
            style={{ backgroundColor: ZEZ_COLORS.danger, borderColor: ZEZ_COLORS.danger }}
          />
        </ButtonRow>
      </View>
    </Sheet>
  );
}

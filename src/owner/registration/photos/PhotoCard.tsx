/*
 * Shows one photo of a list and lets its owner edit or delete it. A single state says which of the
 * two was asked for, so the question and the sheet are never open together. The question takes the
 * place of the words and buttons, while the sheet is always rendered and only told whether it is
 * open. The work itself is left to the callbacks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { IconButton } from '@/kit/IconButton';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { Confirmation } from '../Confirmation';
import { EditPhotoSheet } from './EditPhotoSheet';
import { addressOf, type OnEdit, type PhotoEntry, type Sending } from './photoEntries';
import { PHOTO_LISTS, type PhotoListName } from './photoLists';

interface Props {
  name: PhotoListName;
  entry: PhotoEntry;
  onEdit: OnEdit;
  /**
   * Called from the yes of the question, not from the bin button.
   */
  onDelete: () => void;
  sending?: Sending;
}

/** One photo of a list, which can be changed and deleted. */
export function PhotoCard({ name, entry, onEdit, onDelete, sending }: Props) {
  const text = useText();
  // Undefined while nothing is asked. A yes doesn't reset it, so the question stays until the card
  // goes or the owner says no.
  const [asked, setAsked] = useState<'edit' | 'delete'>();
  const done = () => setAsked(undefined);
  // What is being sent is told for the whole list, so the card looks for its own key: with the
  // keys ["2"], the card "2" is busy and the card "1" is not. Without any sending it is idle.
  const busy = !!sending?.keys.includes(entry.key);
  return (
    <Card style={styles.card}>
      <Photo
        isPrivate
        source={addressOf(entry)}
        label={entry.title || undefined}
        style={[styles.picture, PHOTO_LISTS[name].frame]}
      />
      {asked === 'delete' ? (
        <Confirmation
          question={text(`registerBusinessForm.${name}.item.deleteConfirmation`)}
          busy={busy}
          onYes={onDelete}
          onNo={done}
        />
      ) : (
        <Row gap={0} align="flex-start">
          <View style={styles.texts}>
            {entry.title ? (
              <Text anyLanguage weight="semiBold" numberOfLines={1}>
                {entry.title}
              </Text>
            ) : null}
            {entry.des ? (
              <Text anyLanguage size={14} color={ZEZ_COLORS.muted} numberOfLines={3}>
                {entry.des}
              </Text>
            ) : null}
          </View>
          <IconButton
            icon="solar:pen-new-round-bold-duotone"
            label={`${text('common.edit')} ${entry.title}`.trim()}
            onPress={() => setAsked('edit')}
          />
          <IconButton
            icon="solar:trash-bin-trash-bold-duotone"
            label={`${text('common.delete')} ${entry.title}`.trim()}
            color={ZEZ_COLORS.danger}
            onPress={() => setAsked('delete')}
          />
        </Row>
      )}
      <EditPhotoSheet
        name={name}
        entry={entry}
        open={asked === 'edit'}
        onClose={done}
        onSave={onEdit}
        busy={busy}
        progress={sending?.progress}
      />
    </Card>
  );
}

/**
 * The box of the texts takes the free width even when it is empty, which keeps the two buttons at
 * the end of the row.
 */
const styles = StyleSheet.create({
  card: { padding: 10, gap: 8 },
  picture: { width: '100%', borderRadius: config.radius.small },
  texts: { flex: 1, alignSelf: 'center', paddingHorizontal: 6 },
});

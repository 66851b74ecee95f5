import { memo } from 'react';
import { StyleSheet } from 'react-native';

import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { TextLink } from '@/kit/TextLink';
import { ZEZ_COLORS } from '@/kit/theme';

import { AddressTexts } from './AddressTexts';

interface Props {
  address: SavedAddress;
  onEdit: (address: SavedAddress) => void;
  onDelete: (id: Id) => void;
  onSetDefault: (id: Id) => void;
  /**
   * Shows only on the link that makes the address the default, so it has no effect once
   * `is_default` is set and that link is gone.
   */
  isBecomingDefault: boolean;
  /** It is being deleted. */
  isLeaving: boolean;
}

/**
 * Through `memo`, a card is drawn again only when a prop or the language context changes. The
 * callbacks take the id or the address, so a list can pass the same functions to its cards; a new
 * function on each render would undo the saving.
 */
export const AddressCard = memo(function AddressCard({
  address,
  onEdit,
  onDelete,
  onSetDefault,
  isBecomingDefault,
  isLeaving,
}: Props) {
  const text = useText();
  // The type lets the id be missing, but deleting and setting the default need one, so only
  // addresses that have been stored belong here.
  const id = address.id!;
  return (
    <Card style={styles.card}>
      <AddressTexts address={address} />
      <Row gap={20} style={styles.actions}>
        {address.is_default ? null : (
          <TextLink
            icon="solar:star-linear"
            text={text('addresses.setDefault')}
            busy={isBecomingDefault}
            onPress={() => onSetDefault(id)}
          />
        )}
        <TextLink
          icon="solar:pen-linear"
          text={text('addresses.edit')}
          onPress={() => onEdit(address)}
        />
        <TextLink
          icon="solar:trash-bin-trash-linear"
          text={text('addresses.delete')}
          color={ZEZ_COLORS.danger}
          busy={isLeaving}
          onPress={() => onDelete(id)}
        />
      </Row>
    </Card>
  );
});

export function AddressCardSkeleton() {
  return (
    <Card style={[styles.card, { gap: 12 }]}>
      <Skeleton width="40%" height={18} />
      <Skeleton width="55%" height={12} />
      <Skeleton width="90%" height={12} />
      <Skeleton width="70%" height={12} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, marginBottom: 12, paddingBottom: 6 },
  actions: {
    flexWrap: 'wrap',
    marginTop: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ZEZ_COLORS.border,
  },
});

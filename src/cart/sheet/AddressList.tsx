import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { readSavedAddress } from '@/addresses/addressApi';
import { AddressFormModal } from '@/addresses/AddressFormModal';
import { useAddressActions } from '@/addresses/useAddressActions';
import { BackButton } from '@/core/navigation/BackButton';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Icon } from '@/kit/Icon';
import { Notice } from '@/kit/Notice';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { useCheckoutAddress } from '../address/useCheckoutAddress';
import { Foot } from '../checkout/Foot';
import { AddressSummary } from './AddressSummary';

interface Props {
  delivery: ReturnType<typeof useCheckoutAddress>;
  onDone: () => void;
}

/** The saved addresses, to choose where this order goes. */
export function AddressList({ delivery, onDone }: Props) {
  const text = useText();
  const { confirmDelete } = useAddressActions();
  const [isFormOpen, setFormOpen] = useState(false);
  const [edited, setEdited] = useState<SavedAddress>();
  const { addresses, address: chosen, failed, reload } = delivery;

  function openForm(address?: SavedAddress) {
    setEdited(address);
    setFormOpen(true);
  }

  function choose(address: SavedAddress | undefined) {
    delivery.selectCheckoutAddress(address);
    onDone();
  }

  return (
    <>
      <Row gap={12} style={styles.head}>
        <BackButton onPress={onDone} />
        <Text preset="label" role="heading" style={{ flex: 1 }}>
          {text('menuPage.selectDeliveryAddress')}
        </Text>
      </Row>
      <ScrollView role="radiogroup" style={{ flex: 1 }} contentContainerStyle={styles.list}>
        {addresses.length ? null : failed ? (
          <Notice
            icon="solar:danger-circle-linear"
            title={text('addresses.fetchError')}
            button={{ text: text('common.retry'), onPress: reload }}
          />
        ) : (
          <Notice icon="solar:map-point-linear" title={text('menuPage.pleaseAddDeliveryAddress')} />
        )}
        {addresses.map((address) => (
          <Choice
            key={address.id}
            address={address}
            selected={String(address.id) === String(chosen?.id)}
            onSelect={() => choose(address)}
            onEdit={() => openForm(address)}
            onDelete={() => confirmDelete(address.id!)}
          />
        ))}
      </ScrollView>
      <Foot>
        <Button
          kind="soft"
          icon="solar:add-circle-linear"
          text={text('menuPage.addNewAddress')}
          onPress={() => openForm()}
        />
      </Foot>
      <AddressFormModal
        visible={isFormOpen}
        address={edited}
        onClose={() => setFormOpen(false)}
        onSuccess={(reply) => choose(readSavedAddress(reply) ?? edited)}
      />
    </>
  );
}

interface ChoiceProps {
  address: SavedAddress;
  selected: boolean;
  onSelect: () => void;
  onEdit: () => void;
  onDelete: () => void;
}

function Choice({ address, selected, onSelect, onEdit, onDelete }: ChoiceProps) {
  const text = useText();
  return (
    <Row gap={0} style={[styles.choice, selected && styles.selected]}>
      <Touchable role="radio" aria-checked={selected} onPress={onSelect} style={styles.summary}>
        <Icon
          icon={selected ? 'solar:check-circle-bold' : 'solar:record-linear'}
          width={22}
          color={selected ? ZEZ_COLORS.purple : config.colors.placeholder}
        />
        <AddressSummary address={address} />
      </Touchable>
      <Touchable label={text('addresses.edit')} onPress={onEdit} style={styles.action}>
        <Icon icon="solar:pen-linear" width={20} color={ZEZ_COLORS.purple} />
      </Touchable>
      <Touchable label={text('addresses.delete')} onPress={onDelete} style={styles.action}>
        <Icon icon="solar:trash-bin-trash-linear" width={20} color={ZEZ_COLORS.danger} />
      </Touchable>
    </Row>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingBottom: 8 },
  list: { gap: 10, paddingHorizontal: 16, paddingVertical: 8 },
  choice: {
    paddingEnd: 4,
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
  },
  selected: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.softPurple },
  summary: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
  action: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});

/*
 * Lets the customer pick, add, edit or delete a saved address without leaving the cart sheet. The
 * addresses and the current choice come from `delivery`, which the cart owns, so a choice made
 * here is the one that the cart shows afterwards. A tapped row and a form that succeeded take the
 * same path: the address goes to `delivery`, then `onDone` leads back to the cart. One form serves
 * for adding and editing, told apart by whether `edited` holds an address.
 */
import { StyleSheet } from 'react-native';

import { AddressFormModal } from '@/addresses/AddressFormModal';
import { useAddressActions } from '@/addresses/useAddressActions';
import { ScreenHead } from '@/core/chrome/ScreenHead';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Foot } from '@/kit/Foot';
import { Icon } from '@/kit/Icon';
import { IconButton } from '@/kit/IconButton';
import { useKeptState } from '@/kit/keptState';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { useCheckoutAddress } from '../address/useCheckoutAddress';
import { AddressSummary } from './AddressSummary';

interface Props {
  /**
   * Handed in rather than obtained by calling the hook again, since a second call would keep a
   * choice of its own.
   */
  delivery: ReturnType<typeof useCheckoutAddress>;
  /**
   * Called after a choice and by the back arrow alike, so it doesn't tell whether anything was
   * chosen.
   */
  onDone: () => void;
}

/** The saved addresses, to choose where this order goes. */
export function AddressList({ delivery, onDone }: Props) {
  const text = useText();
  const { confirmDelete, isLeaving } = useAddressActions();
  const [isFormOpen, setFormOpen] = useKeptState('is address form open', false);
  const [edited, setEdited] = useKeptState<SavedAddress | undefined>('edited address', undefined);
  const { addresses, address: chosen, failed, reload } = delivery;

  // Sets `edited` on every call, also to undefined. Otherwise a new address after an edit would
  // open the form with the one edited before.
  function openForm(address?: SavedAddress) {
    setEdited(address);
    setFormOpen(true);
  }

  // Also receives what the form has saved, so a new or corrected address becomes the one of this
  // order at once.
  function choose(address: SavedAddress) {
    delivery.selectCheckoutAddress(address);
    onDone();
  }

  // Addresses that are already there stay visible when a reload fails; the failure with its retry
  // takes the place of an empty list only. Ids are compared as strings, so 3 and '3' are the same
  // address.
  return (
    <>
      <ScreenHead title={text('menuPage.selectDeliveryAddress')} onBack={onDone} />
      <ScrollView role="radiogroup" style={{ flex: 1 }} contentContainerStyle={styles.list}>
        {addresses.length ? null : failed ? (
          <LoadFailure title={text('addresses.fetchError')} onRetry={reload} />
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
            isLeaving={isLeaving(address)}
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
        onSuccess={choose}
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
  /** It is being deleted. */
  isLeaving: boolean;
}

/**
 * The two icon buttons stand beside the radio and not inside it, so a press on edit or delete
 * doesn't choose the address.
 */
function Choice({ address, selected, onSelect, onEdit, onDelete, isLeaving }: ChoiceProps) {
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
      <IconButton
        icon="solar:pen-linear"
        label={text('addresses.edit')}
        size={20}
        onPress={onEdit}
      />
      <IconButton
        icon="solar:trash-bin-trash-linear"
        label={text('addresses.delete')}
        color={ZEZ_COLORS.danger}
        size={20}
        busy={isLeaving}
        onPress={onDelete}
      />
    </Row>
  );
}

/**
 * Both states have the same border width, so choosing a row recolours it without moving its
 * content. `selected` has to follow `choice` in the style list for its border colour to win.
 */
const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: 16, paddingVertical: 8 },
  choice: {
    paddingEnd: 4,
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
  },
  selected: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.softPurple },
  summary: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 14 },
});

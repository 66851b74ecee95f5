/*
 * Lets the customer pick one of their saved addresses from a sheet at the bottom. The outer
 * component holds the selection and reports it; the inner one loads the addresses and, once they
 * have freshly arrived, takes a usual one if nothing is selected or asks for a new one if there
 * are none. Both the automatic choice and a press go through `select`, but only a press closes the
 * sheet.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { ScrollView } from '@/kit/scrolling';
import { SectionHead } from '@/kit/SectionHead';
import { Sheet } from '@/kit/Sheet';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useFrameSize } from '@/platform/useFrameSize';

import { AddressCardSkeleton } from './AddressCard';
import { AddressTexts } from './AddressTexts';
import { useAddresses } from './useAddresses';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Told of the customer's choice, and of the usual address when there was none. */
  onSelect?: (address: SavedAddress) => void;
  /** The customer wants another address, or has none. */
  onAddAddress?: () => void;
  /**
   * Left undefined, it allows the sheet to take the usual address by itself.
   */
  selectedId?: Id;
}

/** Where an order goes: one of the saved addresses. */
export function AddressSelectorSheet({
  visible,
  onClose,
  onSelect,
  onAddAddress,
  selectedId,
}: Props) {
  const text = useText();
  const { height } = useFrameSize();
  // Remembers the id last given by the host, only to notice when it changes.
  const [hostId, setHostId] = useState(selectedId);
  const [selection, setSelection] = useState(selectedId);
  // Compared during the render, so the new id shows at once and not one drawing late. If the host
  // stays at 1 and the customer takes 2, the selection remains 2; once the host changes to another
  // id, that one wins. Setting `hostId` as well is what ends the repeated render.
  if (selectedId !== hostId) {
    setHostId(selectedId);
    setSelection(selectedId);
  }

  function select(address: SavedAddress) {
    setSelection(address.id);
    onSelect?.(address);
  }

  return (
    <Sheet
      open={visible}
      onClose={onClose}
      position="bottom"
      maxHeight={height * 0.75}
      label={text('addresses.selectDeliveryAddress')}
    >
      <SectionHead title={text('addresses.selectDeliveryAddress')} style={styles.head}>
        <TextLink
          icon="solar:add-circle-linear"
          text={text('addresses.addNew')}
          onPress={() => onAddAddress?.()}
        />
      </SectionHead>
      <Addresses
        selection={selection}
        onUsual={select}
        onSelect={(address) => {
          // Reports the choice before closing, so the host knows the address by the time it hears
          // of the closing.
          select(address);
          onClose();
        }}
        onAddAddress={onAddAddress}
      />
    </Sheet>
  );
}

interface AddressesProps extends Pick<Props, 'onAddAddress'> {
  /**
   * Undefined means that nothing is chosen. An id that isn't in the list still counts as a choice
   * and isn't replaced.
   */
  selection?: Id;
  /** The address that is taken as long as the customer has chosen none. */
  onUsual: (address: SavedAddress) => void;
  onSelect: (address: SavedAddress) => void;
}

/** It is there while the sheet is, so each showing asks for the addresses anew. */
function Addresses({ selection, onUsual, onSelect, onAddAddress }: AddressesProps) {
  const text = useText();
  // Addresses from an earlier showing may be drawn at once, but they aren't acted on until this
  // showing's own request has come back.
  const { data: addresses = [], isError, isFetchedAfterMount, refetch } = useAddresses();
  const arrived = isFetchedAfterMount && !isError;
  const receive = useEffectEvent(() => {
    // The default address, or else the first one. With none at all, the host is asked to add one,
    // whatever the selection is.
    const usual = addresses.find((address) => address.is_default) ?? addresses[0];
    if (!usual) onAddAddress?.();
    else if (selection === undefined) onUsual(usual);
  });
  // Runs when `arrived` turns true, not each time the list changes, so a later refresh doesn't
  // choose again. After a failure, a successful retry turns it true and the choice is made then.
  useEffect(() => {
    if (arrived) receive();
  }, [arrived]);

  // Loading, failure and emptiness matter only without addresses. If a refresh fails while older
  // ones are at hand, the list stays usable.
  if (!addresses.length) {
    // Has to come before the notice below, or a customer would read that they have no addresses
    // while these are still loading.
    if (!isFetchedAfterMount) {
      return (
        <View style={styles.list}>
          <AddressCardSkeleton />
          <AddressCardSkeleton />
        </View>
      );
    }
    if (isError) {
      return <LoadFailure title={text('addresses.fetchError')} onRetry={() => void refetch()} />;
    }
    return (
      <Notice
        icon="solar:map-point-linear"
        title={text('addresses.noSavedAddresses')}
        text={text('addresses.noAddressesCheckout')}
        button={{ text: text('addresses.addNewAddress'), onPress: () => onAddAddress?.() }}
      />
    );
  }
  return (
    <ScrollView role="radiogroup" contentContainerStyle={styles.list}>
      {addresses.map((address) => {
        // Compared as text, so an id of 2 matches a selection of "2".
        const selected = String(address.id) === String(selection);
        return (
          <Touchable
            key={address.id}
            role="radio"
            aria-checked={selected}
            onPress={() => onSelect(address)}
            style={[styles.item, selected && styles.selected]}
          >
            <View style={[styles.mark, selected && styles.marked]} />
            <View style={styles.texts}>
              <AddressTexts address={address} lines={2} />
            </View>
          </Touchable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The mark is a circle 20 wide. Its border of 2 leaves an opening of 16; selected, a border of 6
 * leaves 8, which makes it look like a filled radio button without changing its size.
 */
const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingVertical: 8 },
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 16 },
  item: {
    flexDirection: 'row',
    gap: 12,
    padding: 14,
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
  },
  selected: { borderColor: ZEZ_COLORS.purple, backgroundColor: ZEZ_COLORS.softPurple },
  mark: {
    width: 20,
    height: 20,
    marginTop: 2,
    borderWidth: 2,
    borderRadius: 10,
    borderColor: ZEZ_COLORS.border,
  },
  marked: { borderWidth: 6, borderColor: ZEZ_COLORS.purple },
  texts: { flex: 1, gap: 4 },
});

import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';

import BottomNavBar from '@/core/chrome/BottomNavBar';
import { BackButton } from '@/core/navigation/BackButton';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { Icon } from '@/kit/Icon';
import { Notice } from '@/kit/Notice';
import { Row } from '@/kit/Row';
import { Screen } from '@/kit/Screen';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { AddressCard, AddressCardSkeleton } from './AddressCard';
import { AddressFormModal } from './AddressFormModal';
import { useAddressActions } from './useAddressActions';
import { useAddresses } from './useAddresses';

export default function AddressesScreen() {
  const text = useText();
  const navigation = useNavigation();
  const [barHeight, setBarHeight] = useState(0);
  const [formOpen, setFormOpen] = useState(false);
  const [edited, setEdited] = useState<SavedAddress>();
  const { data: addresses = [], isLoading, isError, refetch } = useAddresses();
  const { setDefault, confirmDelete } = useAddressActions();

  function openForm(address?: SavedAddress) {
    setEdited(address);
    setFormOpen(true);
  }

  const retry = { text: text('common.retry'), onPress: () => void refetch() };
  return (
    <Screen>
      <Row gap={12} style={styles.head}>
        <BackButton />
        <Text preset="heading" role="heading" style={{ flex: 1 }}>
          {text('addresses.title')}
        </Text>
        <Touchable
          label={text('addresses.addAddress')}
          onPress={() => openForm()}
          style={styles.add}
        >
          <Icon icon="solar:add-circle-bold" width={28} color={ZEZ_COLORS.purple} />
        </Touchable>
      </Row>
      <FlatList
        data={addresses}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <AddressCard
            address={item}
            onEdit={openForm}
            onDelete={confirmDelete}
            onSetDefault={setDefault}
          />
        )}
        contentContainerStyle={[styles.list, { paddingBottom: barHeight + 16 }]}
        ListHeaderComponent={
          isError && addresses.length ? (
            <FailureNote text={text('addresses.fetchError')} button={retry} />
          ) : null
        }
        ListEmptyComponent={
          isLoading ? (
            <>
              <AddressCardSkeleton />
              <AddressCardSkeleton />
            </>
          ) : isError ? (
            <Notice
              icon="solar:danger-circle-linear"
              title={text('addresses.fetchError')}
              button={retry}
            />
          ) : (
            <Notice
              icon="solar:map-point-linear"
              title={text('addresses.noAddresses')}
              button={{ text: text('addresses.addAddress'), onPress: () => openForm() }}
            />
          )
        }
      />
      <BottomNavBar navigation={navigation} onHeightChange={setBarHeight} />
      <AddressFormModal visible={formOpen} address={edited} onClose={() => setFormOpen(false)} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingVertical: 8 },
  add: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginEnd: -8 },
  list: { paddingHorizontal: 16, paddingTop: 8 },
});

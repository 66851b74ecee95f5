/*
 * Shows the delivery address in the checkout, or what stands in its place while there is none. The
 * caller passes in the result of the checkout address hook, so loading, retry and selection belong
 * to that hook and this card just draws them. A signed-in customer without an address can add one
 * in the modal held here, and its result goes straight to the hook's selectCheckoutAddress; a
 * guest is passed on to onSignIn instead.
 */
import { StyleSheet, View } from 'react-native';

import { AddressFormModal } from '@/addresses/AddressFormModal';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { Icon } from '@/kit/Icon';
import { useKeptState } from '@/kit/keptState';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { getAddressCoordinates } from '../address/addressChoice';
import type { useCheckoutAddress } from '../address/useCheckoutAddress';
import { AddressMap } from './AddressMap';
import { AddressSummary } from './AddressSummary';

interface Props {
  /**
   * The type follows the hook's return value, but the hook isn't called here: OrderFoot takes a
   * prop of the same type, and both must get the same result to agree on the address.
   */
  delivery: ReturnType<typeof useCheckoutAddress>;
  /** The customer wants another of their addresses. */
  onChoose: () => void;
  /** A guest has no addresses. */
  onSignIn: () => void;
}

/** Where the order goes. */
export function DeliveryCard({ delivery, onChoose, onSignIn }: Props) {
  const text = useText();
  // An empty or absent user key counts as a guest.
  const isGuest = !useUserKey();
  const [isAdding, setAdding] = useKeptState('is adding an address', false);
  // An address outranks the two flags: with an address and loading both set, the address stays on
  // screen instead of the spinner.
  const { address, loading, failed, reload } = delivery;

  // The body tries address, loading, failed and then empty, in that order. The link in the head
  // follows the same order, so "add" appears only once it is settled that there is no address, not
  // during loading or after a failure.
  return (
    <View style={styles.card}>
      <SectionHead
        icon={
          <Icon
            icon="solar:map-point-bold"
            width={20}
            color={address ? ZEZ_COLORS.purple : config.colors.placeholder}
          />
        }
        title={text(address ? 'menuPage.deliveryAddress' : 'menuPage.addDeliveryAddress')}
      >
        {address ? (
          <TextLink text={text('menuPage.change')} onPress={onChoose} />
        ) : loading || failed ? null : (
          <TextLink
            text={text('menuPage.addAddress')}
            onPress={isGuest ? onSignIn : () => setAdding(true)}
          />
        )}
      </SectionHead>
      {address ? (
        <>
          <AddressSummary address={address} />
          {getAddressCoordinates(address) ? (
            <AddressMap address={address} labelled />
          ) : (
            <Row>
              <Icon icon="solar:info-circle-linear" width={16} color={ZEZ_COLORS.muted} />
              <Text preset="caption">{text('addresses.noMapLocation')}</Text>
            </Row>
          )}
        </>
      ) : loading ? (
        <Row>
          <Spinner />
          <Text size={13} color={ZEZ_COLORS.muted}>
            {text('addresses.loadingDeliveryAddress')}
          </Text>
        </Row>
      ) : failed ? (
        <FailureNote text={text('addresses.fetchError')} onRetry={reload} />
      ) : (
        <Text size={13} color={ZEZ_COLORS.muted}>
          {text('menuPage.pleaseAddDeliveryAddress')}
        </Text>
      )}
      <AddressFormModal
        visible={isAdding}
        onClose={() => setAdding(false)}
        onSuccess={delivery.selectCheckoutAddress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { minHeight: 44 },
  card: {
    gap: 8,
    paddingHorizontal: 14,
    paddingTop: 4,
    paddingBottom: 14,
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
  },
});

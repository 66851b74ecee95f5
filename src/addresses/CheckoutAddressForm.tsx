/*
 * Collects a new address during the checkout, saves it and hands the result to its parent. What
 * the customer enters is kept in `typed`; passed through the place of the chosen map point it
 * becomes `values`, and those are shown, checked and sent. The point is first sought from the
 * device when the form opens and can then be set on the map. Submitting runs the checks in turn
 * and composes the payload only when they all pass.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useServerChange } from '@/core/api/useServerChange';
import { showAlert, showFailure } from '@/core/chrome/showAlert';
import { getCountryByDialCode, isContactPhone } from '@/core/phone/contactPhone';
import { PhoneField } from '@/core/phone/PhoneField';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useAuth } from '@/core/session/AuthProvider';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Chip } from '@/kit/Chip';
import { ChoiceSheet, type Choice } from '@/kit/ChoiceSheet';
import { Field } from '@/kit/Field';
import { Locked } from '@/kit/Locked';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { ScrollRow } from '@/kit/ScrollRow';
import { SectionHead } from '@/kit/SectionHead';
import { SelectField } from '@/kit/SelectField';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { offersLocation } from '@/platform/location';

import { saveAddress, type AddressPayload } from './addressApi';
import { composePayload, getInitialValues, nameOfCity } from './addressFields';
import { ADDRESS_TYPES, getAddressTypeLabel } from './addressTypes';
import { LocationStatus } from './LocationStatus';
import { PinMap } from './PinMap';
import { useAddressPoint } from './useAddressPoint';
import { addressesQuery } from './useAddresses';
import { usePlaceOfPoint, usePlaces } from './usePlaces';

interface Props {
  /**
   * The parent decides what follows a save; the form neither closes nor empties itself.
   */
  onSaved: (address: SavedAddress) => void;
}

/** Names its saves. */
export const ADDRESS_FOR_ORDER = ['address for an order'];

/** The short form for a new address on the way to an order. */
export function CheckoutAddressForm({ onSaved }: Props) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { user } = useAuth();
  // Filled once, when the form mounts: there is no earlier address to start from, only the user's
  // phone. A later change of the user leaves the entries alone.
  const [typed, setTyped] = useState(() => getInitialValues(undefined, user?.phone));
  // Kept apart from the typed values, and joined with the detected address only when the payload
  // is composed.
  const [details, setDetails] = useState('');
  const [typesOpen, setTypesOpen] = useState(false);
  // Merges into the typed values through an updater, so two changes in a row both hold. `values`
  // serves only as a type here, which is why it may be declared further down.
  const change = (changes: Partial<typeof values>) =>
    setTyped((earlier) => ({ ...earlier, ...changes }));

  const point = useAddressPoint();
  const { position, chosen, status, requestUserLocation } = point;
  // The position counts only once it is chosen; until then null is passed, so the spot the map
  // merely happens to show does not settle the province or city. Code below should read `values`,
  // not `typed`, or it would miss what the point adds.
  const values = usePlaceOfPoint(chosen ? position : null)(typed);
  const { provinces, cities, choose } = usePlaces(values, change);
  // The effect event lets the effect run with an empty dependency list: the device is asked when
  // the form opens, and not again whenever requestUserLocation is a new function.
  const locate = useEffectEvent(() => void requestUserLocation());
  useEffect(() => locate(), []);
  // A point without a description falls back on the chosen city. With Soran in Erbil picked this
  // is "Soran, Erbil", and that becomes the first line of the address sent, ahead of the
  // customer's own details.
  const detected = point.detected || nameOfCity(values);

  const label = getAddressTypeLabel(values.type, text);
  const client = useQueryClient();
  const { queryKey } = addressesQuery(useUserKey());
  // The payload is finished before it gets here, so the callback given to saveAddress just returns
  // it. The list is invalidated from onSettled and not from onSaved, so that it is refreshed even
  // if the form has been left during the save.
  const { run: save, busy: saving } = useServerChange({
    of: ADDRESS_FOR_ORDER,
    send: (by, payload: AddressPayload) => saveAddress(by, () => payload),
    onFailed: (error) => showFailure(text, error, 'addresses.addError'),
    onSettled: () => void client.invalidateQueries({ queryKey }),
  });
  // The checks stop at the first that fails, so one press shows one alert: first phone, province
  // and city together, then the details, then the point on the map.
  function submit() {
    const hasPhone = isContactPhone(values.mobile, getCountryByDialCode(values.dialCode));
    if (!hasPhone || !values.province_id || !values.city_id) {
      showAlert(text, 'checkoutAddress.fillAllAddressFields');
    } else if (!details.trim()) {
      // Details made of blanks count as none, but it is the untrimmed text that goes to
      // composePayload.
      showAlert(text, 'checkoutAddress.detailedAddressRequired');
    } else if (!chosen) {
      // Asks for `chosen` because a position alone is no proof of a choice: the map is given one
      // to show in either case.
      showAlert(text, 'checkoutAddress.selectAddressOnMap');
    } else {
      const payload = composePayload(values, position, { label, detected, detailed: details });
      // Whoever has left the form meanwhile gets nothing handed over.
      save(payload, onSaved);
    }
  }

  return (
    <Locked when={saving}>
      <ScrollView contentContainerStyle={[styles.form, { paddingBottom: bottom + 16 }]}>
        <SectionHead title={text('checkoutAddress.addNewAddress')} />
        <SelectField
          label={text('checkoutAddress.addressType')}
          placeholder={text('checkoutAddress.addressType')}
          value={label}
          open={typesOpen}
          onPress={() => setTypesOpen(true)}
        />
        <PhoneField
          label={text('checkoutAddress.contactPhoneNumber')}
          placeholder={text('checkoutAddress.phonePlaceholder')}
          hint={text('checkoutAddress.contactPhoneHint')}
          mobile={values.mobile}
          dialCode={values.dialCode}
          onChange={change}
        />
        <Chips
          label={text('checkoutAddress.province')}
          choices={provinces}
          selected={values.province_id}
          onSelect={choose.province}
        />
        <Chips
          label={text('checkoutAddress.city')}
          choices={cities}
          selected={values.city_id}
          onSelect={choose.city}
        />

        <Field
          label={text('checkoutAddress.detectedAddress')}
          placeholder={text('checkoutAddress.selectLocationOnMap')}
          value={detected || (chosen ? text('checkoutAddress.currentLocationSelected') : '')}
          disabled
          multiline
          numberOfLines={3}
        />
        <Field
          label={text('checkoutAddress.detailedAddress')}
          placeholder={text('checkoutAddress.detailedAddressPlaceholder')}
          value={details}
          onChangeText={setDetails}
          multiline
          numberOfLines={3}
        />

        <View style={styles.group}>
          <Row justify="space-between">
            <Text preset="label">Location</Text>
            {offersLocation ? (
              <TextLink
                icon="solar:gps-linear"
                text={text('checkoutAddress.useCurrentLocation')}
                busy={status === 'detecting'}
                onPress={requestUserLocation}
              />
            ) : null}
          </Row>
          <LocationStatus status={status} onRetry={requestUserLocation} />
          <View style={styles.map}>
            <PinMap
              label={text('checkoutAddress.selectLocationOnMap')}
              position={position}
              onPick={(picked) => point.applySelectedLocation(picked)}
            />
          </View>
        </View>
        <Button text={text('checkoutAddress.saveAddress')} onPress={submit} busy={saving} />

        <ChoiceSheet
          open={typesOpen}
          onClose={() => setTypesOpen(false)}
          title={text('checkoutAddress.addressType')}
          choices={ADDRESS_TYPES.map(({ key, labelKey }) => ({
            value: key,
            label: text(labelKey),
          }))}
          selected={values.type}
          onSelect={(type) => change({ type })}
        />
      </ScrollView>
    </Locked>
  );
}

interface ChipsProps {
  label: string;
  choices: Choice<string>[];
  /**
   * Compared with ===, so it must be a text like the choices' values: "11" marks a chip where the
   * number 11 would mark none.
   */
  selected: string;
  onSelect: (id: string) => void;
}

/**
 * One labelled group of chips, of which one can be selected. Without choices the label goes too,
 * so no empty heading is left while there are no cities to offer. The row is told the index of the
 * selected chip, which is -1 as long as nothing matches.
 */
function Chips({ label, choices, selected, onSelect }: ChipsProps) {
  if (!choices.length) return null;
  return (
    <View style={styles.group}>
      <Text preset="label">{label}</Text>
      <View role="radiogroup" aria-label={label} style={styles.chips}>
        <ScrollRow shown={choices.findIndex(({ value }) => value === selected)}>
          {choices.map((choice) => (
            <Chip
              key={choice.value}
              text={choice.label}
              selected={choice.value === selected}
              onPress={() => onSelect(choice.value)}
            />
          ))}
        </ScrollRow>
      </View>
    </View>
  );
}

/**
 * The margin of -16 on the chips cancels the form's padding of 16, so their row reaches both edges
 * of the screen; the two numbers have to change together. The hidden overflow clips the map to its
 * rounded corners.
 */
const styles = StyleSheet.create({
  form: { gap: 16, paddingHorizontal: 16 },
  group: { gap: 8 },
  chips: { marginHorizontal: -16 },
  map: {
    height: 230,
    borderRadius: config.radius.large,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
    overflow: 'hidden',
  },
});

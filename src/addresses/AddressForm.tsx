/*
 * Shows the fields of a new or a saved address and hands over what is to be sent. Typed values
 * live in `useForm`, the pin in `useAddressPoint`, and `withPlace` joins them by adding the
 * province and city that go with the pin. Checking, drawing and sending all use the joined values,
 * so they agree on the place. The selects for province and city are left out when the saved
 * address came with both.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { PhoneField } from '@/core/phone/PhoneField';
import type { SavedAddress } from '@/core/records/savedAddress';
import { useAuth } from '@/core/session/AuthProvider';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';
import { Foot } from '@/kit/Foot';
import { Locked } from '@/kit/Locked';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { SectionHead } from '@/kit/SectionHead';
import { useForm } from '@/kit/useForm';

import type { AddressPayload } from './addressApi';
import {
  buildAddressPayload,
  findErrors,
  getDetectedAddress,
  getInitialValues,
  getSavedPlace,
  putOverStored,
} from './addressFields';
import { buildAddressFromParts } from './detailedAddress';
import { LocationFields } from './LocationFields';
import { PlaceSelects } from './PlaceSelects';
import { TypeCards } from './TypeCards';
import { useAddressPoint } from './useAddressPoint';
import { usePlaceNames, usePlaceOfPoint } from './usePlaces';

interface Props {
  title: string;
  /**
   * Without it the form is for a new address: the pin starts at the device and the button says
   * save instead of update.
   */
  address?: SavedAddress;
  onClose: () => void;
  /** Gets what to send, for what is stored by then. */
  onSave: (write: (stored?: SavedAddress) => AddressPayload) => void;
  /**
   * Locks the fields and keeps the button busy, so what is on the screen stays what was sent.
   */
  saving: boolean;
}

export function AddressForm({ title, address, onClose, onSave, saving }: Props) {
  const text = useText();
  const { user } = useAuth();
  const point = useStartingPoint(address);
  // As long as the point isn't chosen, null goes in instead of its position, so a merely rough or
  // provisional pin doesn't decide the city.
  const withPlace = usePlaceOfPoint(point.chosen ? point.position : null, address);
  // The check runs on the values with the place added. A city that follows from the pin therefore
  // counts as filled in, though the form's own state still holds none.
  const form = useForm(
    // The place is empty until it is chosen by hand.
    () => ({ ...getInitialValues(address, user?.phone), ...getSavedPlace() }),
    (typed) => findErrors(withPlace(typed), point.chosen, text),
  );
  const { change, submit, errorOf, part, scroller } = form;
  // Worked out on each render and not written back to the form, so the place can go on following
  // the pin. Code below should read `values`; `form.values` lacks the derived place.
  const values = withPlace(form.values);
  const { city, province } = usePlaceNames({
    province_id: values.province_id,
    province: values.province_name,
    city_id: values.city_id,
    city: values.city_name,
  });
  // Passes on a function instead of a finished payload, since the stored address may have changed
  // by the time it is sent. Called without an argument, it takes the address the form was opened
  // with. When editing, `putOverStored` gets all three: what is filled in, what the form began
  // with and what is stored now. A new address has nothing to be put over and goes out as filled
  // in.
  const send = () =>
    onSave((stored = address) => {
      const filled = { values, position: point.position, detected: point.detected };
      return buildAddressPayload(
        address && stored ? putOverStored(filled, address, stored) : filled,
        text,
      );
    });

  /** What the text fields have in common. */
  const textField = (name: TextFieldName, placeholder: string) => ({
    placeholder,
    value: values[name],
    // The name is both the key in the form's values and the key of the change, so a field only
    // ever updates itself.
    onChangeText: (typed: string) => change({ [name]: typed }),
  });

  return (
    <>
      <ScreenHead title={title} onBack={onClose} />
      <Locked when={saving}>
        <ScrollView ref={scroller} contentContainerStyle={styles.fields}>
          <View {...part('location')} style={styles.group}>
            <LocationFields
              point={point}
              city={buildAddressFromParts([city, province])}
              error={errorOf('location')}
            />
          </View>
          <View {...part('mobile')}>
            <PhoneField
              placeholder={text('addresses.mobile')}
              mobile={values.mobile}
              dialCode={values.dialCode}
              onChange={change}
              error={errorOf('mobile')}
            />
          </View>
          <View {...part('street_name')}>
            <Field
              {...textField('street_name', `${text('addresses.streetName')} *`)}
              error={errorOf('street_name')}
            />
          </View>
          <View {...part('street_no')}>
            <Row align="flex-start">
              <View style={styles.column}>
                <Field
                  {...textField('street_no', `${text('addresses.streetNo')} *`)}
                  error={errorOf('street_no')}
                />
              </View>
              <View style={styles.shortColumn}>
                <Field {...textField('floor', text('addresses.floor'))} />
              </View>
              <View style={styles.column}>
                <Field {...textField('flat_no', text('addresses.flatNo'))} />
              </View>
            </Row>
          </View>
          <Field
            {...textField('landmark', text('addresses.landmarkPlaceholder'))}
            // In the field itself, small phones would cut it off.
            hint={text('addresses.landmark')}
          />

          <SectionHead title={text('addresses.addressDetails')} style={styles.section} />
          <TypeCards selected={values.type} onSelect={(type) => change({ type })} />
          <Field {...textField('nickname', text('addresses.addressNickname'))} />

          {address?.province_id && address.city_id ? null : (
            <View {...part('province_id', 'city_id')} style={styles.group}>
              <SectionHead
                title={text('addresses.additionalDetails')}
                subtitle={text('addresses.additionalDetailsHelp')}
                style={styles.section}
              />
              <PlaceSelects
                place={values}
                errors={{ province_id: errorOf('province_id'), city_id: errorOf('city_id') }}
                onChange={change}
              />
            </View>
          )}
        </ScrollView>
      </Locked>
      <Foot>
        <Button
          text={text(address ? 'addresses.update' : 'addresses.save')}
          onPress={() => submit(send)}
          busy={saving}
        />
      </Foot>
    </>
  );
}

/**
 * The plain text fields. The phone isn't among them, as it has a dial code beside its number and a
 * field of its own.
 */
type TextFieldName = 'street_name' | 'street_no' | 'floor' | 'flat_no' | 'landmark' | 'nickname';

/** A new address begins where the device is, a saved one where it was. */
function useStartingPoint(address?: SavedAddress) {
  // A new address passes undefined, so the point has nothing to start from until the device
  // answers or the customer picks one.
  const point = useAddressPoint(
    address && {
      position: address.position,
      name: getDetectedAddress(address),
    },
  );
  // An effect event sees the point as it is when called, without the effect having to depend on
  // it. As a dependency, each change of the point would ask for the location again.
  const begin = useEffectEvent(() => {
    // Another screen can have covered the form while it waited for the device.
    const isWaiting = point.status === 'detecting';
    // Asks the device in two cases: a request was left unanswered, or a new address has no chosen
    // point yet. A saved address at rest matches neither, so its pin isn't moved to wherever the
    // customer happens to be.
    if (isWaiting || (!address && !point.chosen)) void point.requestUserLocation();
  });
  // The empty list ties this to the form appearing, not to its renders.
  useEffect(() => begin(), []);
  return point;
}

const styles = StyleSheet.create({
  fields: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  section: { marginTop: 8 },
  group: { gap: 12 },
  column: { flex: 5 },
  shortColumn: { flex: 3 },
});

import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View, type LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { showAlert } from '@/core/chrome/showAlert';
import { BackButton } from '@/core/navigation/BackButton';
import { PhoneField } from '@/core/phone/PhoneField';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { readPosition } from '@/platform/position';

import { saveAddress, type AddressPayload } from './addressApi';
import {
  buildAddressPayload,
  CHECKED_FIELDS,
  findErrors,
  getDetectedAddress,
  getInitialValues,
  nameOfCity,
  type AddressErrors,
  type AddressFormValues,
  type CheckedField,
} from './addressFields';
import { LocationFields } from './LocationFields';
import { PlaceSelects } from './PlaceSelects';
import { TypeCards } from './TypeCards';
import { addressesQuery } from './useAddresses';
import { useAddressPoint } from './useAddressPoint';

interface Props {
  title: string;
  address?: SavedAddress;
  onClose: () => void;
  onSuccess?: (reply: ServerRecord | null) => void;
}

export function AddressForm({ title, address, onClose, onSuccess }: Props) {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const [values, setValues] = useState(() => getInitialValues(address));
  const [errors, setErrors] = useState<AddressErrors>({});
  // They stay once they are there, or a wrong choice could never be mended.
  const [asksForCity] = useState(!values.province_id || !values.city_id);
  const point = useStartingPoint(address);
  const save = useSave(address, onSuccess);
  const { form, rememberTop, scrollTo } = useScrollingForm();

  function change(changes: Partial<AddressFormValues>) {
    setValues((earlier) => ({ ...earlier, ...changes }));
    // Whoever works on a field has read what was wrong with it.
    const mended = Object.fromEntries(Object.keys(changes).map((name) => [name, undefined]));
    setErrors((earlier) => ({ ...earlier, ...mended }));
  }

  function submit() {
    const found = findErrors(values, point.chosen);
    setErrors(found);
    const first = CHECKED_FIELDS.find((field) => found[field]);
    if (first) return scrollTo(first);
    const payload = buildAddressPayload(values, point.position, point.detected, text);
    save.mutate(payload, { onSuccess: onClose });
  }

  const errorOf = (field: CheckedField) => errors[field] && text(errors[field]);
  /** What the text fields have in common. */
  const textField = (name: TextFieldName, placeholder: string) => ({
    accessibilityLabel: placeholder,
    placeholder,
    value: values[name],
    onChangeText: (typed: string) => change({ [name]: typed }),
  });

  return (
    <>
      <Row gap={12} style={styles.head}>
        <BackButton onPress={onClose} />
        <Text preset="heading" role="heading">
          {title}
        </Text>
      </Row>
      <ScrollView
        ref={form}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.fields}
      >
        <View onLayout={rememberTop('location')} style={styles.group}>
          <LocationFields
            point={point}
            city={nameOfCity(values)}
            error={point.chosen ? undefined : errorOf('location')}
          />
        </View>
        <View onLayout={rememberTop('mobile')}>
          <PhoneField
            placeholder={text('addresses.mobile')}
            mobile={values.mobile}
            dialCode={values.dialCode}
            onChange={change}
            error={errorOf('mobile')}
          />
        </View>
        <View onLayout={rememberTop('street_name')}>
          <Field
            {...textField('street_name', `${text('addresses.streetName')} *`)}
            error={errorOf('street_name')}
          />
        </View>
        <View onLayout={rememberTop('street_no')}>
          <Row align="flex-start">
            <View style={styles.column}>
              <Field
                {...textField('street_no', `${text('addresses.streetNo')} *`)}
                error={errorOf('street_no')}
              />
            </View>
            <View style={styles.column}>
              <Field {...textField('floor', text('addresses.floor'))} />
            </View>
            <View style={styles.column}>
              <Field {...textField('flat_no', text('addresses.flatNo'))} />
            </View>
          </Row>
        </View>
        <Field {...textField('landmark', text('addresses.landmark'))} />

        <Text preset="heading">{text('addresses.addressDetails')}</Text>
        <TypeCards selected={values.type} onSelect={(type) => change({ type })} />
        <Field {...textField('nickname', text('addresses.addressNickname'))} />

        {asksForCity ? (
          <View onLayout={rememberTop('province_id')} style={styles.group}>
            <Text preset="heading">{text('addresses.additionalDetails')}</Text>
            <Text preset="caption">{text('addresses.additionalDetailsHelp')}</Text>
            <PlaceSelects
              place={values}
              errors={{ province_id: errorOf('province_id'), city_id: errorOf('city_id') }}
              onChange={change}
            />
          </View>
        ) : null}
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom + 12 }]}>
        <Button
          text={text(address ? 'addresses.update' : 'addresses.save')}
          onPress={submit}
          busy={save.isPending}
        />
      </View>
    </>
  );
}

type TextFieldName = 'street_name' | 'street_no' | 'floor' | 'flat_no' | 'landmark' | 'nickname';

/** A new address begins where the device is, a saved one where it was. */
function useStartingPoint(address?: SavedAddress) {
  const point = useAddressPoint(
    address && {
      position: readPosition(address.lat, address.lon),
      name: getDetectedAddress(address),
    },
  );
  const locate = useEffectEvent(() => void point.requestUserLocation());
  const isNew = !address;
  useEffect(() => {
    if (isNew) locate();
  }, [isNew]);
  return point;
}

/** The save ends as it ends, also when the form is closed meanwhile. */
function useSave(address: SavedAddress | undefined, onSuccess: Props['onSuccess']) {
  const text = useText();
  const client = useQueryClient();
  const { queryKey } = addressesQuery(useUserKey());
  return useMutation({
    mutationFn: (payload: AddressPayload) => saveAddress(payload, address?.id),
    onSuccess(reply) {
      void client.invalidateQueries({ queryKey });
      onSuccess?.(reply);
    },
    onError: () => showAlert(text, address ? 'addresses.updateError' : 'addresses.addError'),
  });
}

/** Brings the first field that is wrong into view. */
function useScrollingForm() {
  const form = useRef<ScrollView>(null);
  const [tops] = useState(() => new Map<CheckedField, number>());
  return {
    form,
    rememberTop:
      (field: CheckedField) =>
      ({ nativeEvent }: LayoutChangeEvent) =>
        void tops.set(field, nativeEvent.layout.y),
    scrollTo(field: CheckedField) {
      const top = tops.get(field) ?? tops.get('province_id') ?? 0;
      // The errors that show now move the fields below them.
      setTimeout(() => form.current?.scrollTo({ y: Math.max(0, top - 18) }), 80);
    },
  };
}

const styles = StyleSheet.create({
  head: { paddingHorizontal: 16, paddingVertical: 12 },
  fields: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
  group: { gap: 12 },
  column: { flex: 1 },
  foot: {
    paddingTop: 12,
    paddingHorizontal: 16,
    backgroundColor: ZEZ_COLORS.card,
    borderTopWidth: 1,
    borderTopColor: ZEZ_COLORS.border,
  },
});

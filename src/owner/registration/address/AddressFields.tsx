/*
 * Shows the fields for province, city and address and a map with a marker, all over the values of
 * one form that the caller holds. Edits go back through the form's `change`. The marker moves by a
 * tap, by the device or by the choice of a city, and the three go through one hook, which settles
 * which of them wins when answers come late. While the device or the city is searched, a cover
 * with a spinner lies over the map.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { findPlace } from '@/addresses/geocoding';
import { PinMap } from '@/addresses/PinMap';
import { provincesQuery } from '@/core/api/provinces';
import { explainMissingPlace } from '@/core/chrome/explainMissingPlace';
import CustomSelect from '@/core/forms/CustomSelect';
import type { City, Province } from '@/core/records/city';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { SectionHead } from '@/kit/SectionHead';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { offersLocation } from '@/platform/location';
import { locationPin } from '@/platform/maps/MapView';

import { DEFAULT_POINT } from './placeForm';
import { useBusinessPoint } from './useBusinessPoint';
import type { usePlaceForm } from './usePlaceForm';

interface Props {
  form: ReturnType<typeof usePlaceForm>;
  /** How near the map opens. */
  zoom: number;
  /** Lets the marker be dragged, beside being put with a tap. */
  draggable?: boolean;
  /** Between the address and the map. */
  children?: ReactNode;
}

/** Where a business is: in which city, at which address, and at which point of the map. */
export function AddressFields({ form, zoom, draggable, children }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { values, change, errorOf, part } = form;
  const { data: provinces = [], isFetching, refetch } = useQuery(provincesQuery);
  // The form holds ids as text, so they are compared as text. Without a chosen or known province
  // there are no cities to offer. Choosing a province also clears the city, as the old one
  // wouldn't be in the new list.
  const cities = provinces.find(({ id }) => String(id) === values.province)?.cities ?? [];
  // The hook only proposes a point. It becomes the marker's position once the form has taken it
  // through `change`.
  const point = useBusinessPoint(values.position, (position) => change({ position }));
  const begin = useEffectEvent(() => {
    // A position that the form already has is kept. The outcome is dropped here, so a device that
    // can't be located stays without a message, unlike after a press on the link.
    if (!values.position && offersLocation) void point.requestUserLocation();
  });
  // The empty list of dependencies lets this run on mount alone. Clearing or changing the position
  // later doesn't start another search.
  useEffect(() => begin(), []);
  async function takeOwnPlace() {
    // `isMissing` is false if the point was moved by something else during the search, so nobody
    // gets an explanation for an answer that they no longer wait for.
    const { isMissing } = await point.requestUserLocation();
    if (isMissing) await explainMissingPlace(text);
  }
  // What both selects have in common. Places without an id are left out, since there would be
  // nothing to store; for the others the id becomes text, as the form keeps it, and the label
  // follows the language of the app.
  const selectOf = (name: 'province' | 'city', places: (City | Province)[]) => ({
    label: text(`registerBusinessForm.address.fields.${name}.label`),
    placeholder: text(`registerBusinessForm.address.fields.${name}.placeholder`),
    options: places.flatMap((place) =>
      place.id ? [{ value: String(place.id), label: getCityDisplayName(place, locale) }] : [],
    ),
    value: values[name],
    error: errorOf(name),
    loading: isFetching,
    // The list of cities comes inside the provinces, so a retry from either select repeats the
    // same query.
    onRetry: () => void refetch(),
    position: 'bottom' as const,
  });

  function selectCityHandler(id: string) {
    // The choice is stored first and doesn't depend on the map: if the city can't be found there,
    // it stays chosen and the marker stays where it is.
    change({ city: id });
    const city = cities.find((one) => String(one.id) === id);
    // The search is handed over as a promise so that the hook can compare its answer with the
    // present point. A marker 2 km from the city's middle stays, while one 100 km away jumps to
    // the middle.
    if (city) void point.goToCity(findCity(city));
  }

  return (
    <>
      <SectionHead title={text('registerBusinessForm.address.title')} />
      <View {...part('province')}>
        <CustomSelect
          {...selectOf('province', provinces)}
          onSelect={(province) => change({ province, city: '' })}
        />
      </View>
      <View {...part('city')}>
        <CustomSelect
          {...selectOf('city', cities)}
          onSelect={selectCityHandler}
          disabled={!values.province}
        />
      </View>
      <View {...part('address')}>
        <Field
          label={`${text('registerBusinessForm.address.fields.address.label')} *`}
          placeholder={text('registerBusinessForm.address.fields.address.placeholder')}
          value={values.address}
          onChangeText={(address) => change({ address })}
          error={errorOf('address')}
          autoComplete="street-address"
          returnKeyType="done"
        />
      </View>
      {children}
      <View style={{ gap: 4 }}>
        <Text preset="label">{text('registerBusinessForm.address.mapInstruction')}</Text>
        {offersLocation ? (
          <TextLink
            icon="solar:gps-linear"
            text={text(
              point.search === 'device'
                ? 'registerBusinessForm.address.detectingLocation'
                : 'registerBusinessForm.address.useCurrentLocation',
            )}
            busy={point.search === 'device'}
            onPress={takeOwnPlace}
          />
        ) : null}
        <View style={styles.map}>
          <PinMap
            label={text('registerBusinessForm.address.mapInstruction')}
            position={values.position ?? DEFAULT_POINT}
            size={60}
            picture={locationPin}
            zoom={zoom}
            draggable={draggable}
            onPick={point.setByHand}
          />
          {point.search ? (
            <View style={[StyleSheet.absoluteFill, styles.cover]}>
              <Spinner />
            </View>
          ) : null}
        </View>
      </View>
    </>
  );
}

/** The directory says of most cities where they are; the map knows the others by their plain names. */
const findCity = async ({ position, name }: City) =>
  position ?? (name ? (await findPlace(name, 'en'))?.position : undefined);

/**
 * The clipped overflow keeps the map within the rounded corners. The cover lets touches through,
 * so a point can still be set by hand during a search.
 */
const styles = StyleSheet.create({
  map: {
    height: 300,
    borderRadius: config.radius.large,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
    overflow: 'hidden',
  },
  cover: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.8)',
    pointerEvents: 'none',
  },
});

/*
 * Brings together the search, the map and the summary by which the position of an address is set.
 * The point is handed in by the parent, and search, pin and location button all act on it, so the
 * map, the status and the summary show the same state. What is kept here is just the search text
 * and whether a search is running. The city narrows the search and steps in as a name when the
 * point has no description.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/chrome/showAlert';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { FieldNote } from '@/kit/Field';
import { Icon } from '@/kit/Icon';
import { useKeptState } from '@/kit/keptState';
import { Row } from '@/kit/Row';
import { SearchField } from '@/kit/SearchField';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { offersLocation } from '@/platform/location';
import { locationPin } from '@/platform/maps/MapView';

import { findPlaceNear } from './geocoding';
import { LocationStatus } from './LocationStatus';
import { PinMap } from './PinMap';
import type { useAddressPoint } from './useAddressPoint';
import { useCityNames } from './usePlaces';

interface Props {
  point: ReturnType<typeof useAddressPoint>;
  /** The chosen city and province. */
  city: string;
  /**
   * Gives the map's border the danger colour and is passed to the note beneath the map.
   */
  error?: string;
}

/** Where an address is: found by a search, on the map, or by the device. */
export function LocationFields({ point, city, error }: Props) {
  const text = useText();
  const { position, status } = point;
  // Disables the button on the map and shows its spinner, so a second request cannot be started
  // there in the meantime.
  const locating = status === 'detecting';
  return (
    <>
      <PlaceSearch point={point} city={city} />
      <Text preset="caption" align="center">
        {text('addresses.mapSearchHint')}
      </Text>
      <View style={[styles.map, !!error && styles.wrong]}>
        <PinMap
          label={text('addresses.selectLocationOnMap')}
          position={position}
          size={50}
          picture={locationPin}
          draggable
          onPick={(picked) => point.applySelectedLocation(picked)}
        />
        {offersLocation ? (
          <Touchable
            disabled={locating}
            aria-busy={locating}
            onPress={point.requestUserLocation}
            style={styles.locate}
          >
            {locating ? (
              <Spinner />
            ) : (
              <Icon icon="solar:gps-linear" width={18} color={ZEZ_COLORS.purple} />
            )}
            <Text size={13} weight="semiBold" color={ZEZ_COLORS.purple}>
              {text('addresses.myLocation')}
            </Text>
          </Touchable>
        ) : null}
      </View>
      <LocationStatus status={status} onRetry={point.requestUserLocation} />
      <FieldNote error={error} />
      <LocationSummary point={point} city={city} />
    </>
  );
}

/**
 * Looks up the text and moves the point to the place found. The answer passes through
 * point.unlessPicked, so the callback, alert included, runs only if that lets it.
 */
function PlaceSearch({ point, city }: Pick<Props, 'point' | 'city'>) {
  const text = useText();
  const { locale } = useLocale();
  // Kept under the name "place search", unlike the busy flag below, which is plain state and
  // starts as false with each mount.
  const [query, setQuery] = useKeptState('place search', '');
  const [searching, setSearching] = useState(false);
  // Recognises a text that is itself the name of a city. With Erbil chosen, a search for "Soran"
  // is then made with an empty city, while a street is still sought near Erbil.
  const isCity = useCityNames();

  async function handleLocationSearch() {
    // Blank text does nothing, nor does a second submit while a search is under way.
    if (!query.trim() || searching) return;
    setSearching(true);
    // Most look for a street nearby, some for the city itself.
    const answer = findPlaceNear(query, isCity(query) ? '' : city, locale).then(
      (found) => found ?? 'addresses.locationSearchNotFound',
      () => 'addresses.locationSearchError' as const,
    );
    // A failed lookup does not reject here: a miss and an error have both been turned into text
    // keys above. That is why the busy flag is cleared below without a try and finally.
    await point.unlessPicked(answer, (found) => {
      // A string is the key of a message, anything else a place. Its name is passed along with the
      // position, whereas a pick on the map passes the position alone.
      if (typeof found === 'string') showAlert(text, found);
      else point.applySelectedLocation(found.position, found.name);
    });
    setSearching(false);
  }

  return (
    <SearchField
      placeholder={text('addresses.searchStreetOrPostCode')}
      value={query}
      onChangeText={setQuery}
      onSubmit={handleLocationSearch}
      busy={searching}
    />
  );
}

/**
 * The headline takes the first name it can get: the point's description, then the city, then a
 * general text. With neither of the first two, that text says either that a location is selected
 * or that one should be picked on the map, depending on `chosen`.
 */
function LocationSummary({ point, city }: Pick<Props, 'point' | 'city'>) {
  const text = useText();
  const { detected, chosen, status } = point;
  const fallback = text(chosen ? 'addresses.locationSelected' : 'addresses.selectLocationOnMap');
  return (
    <Card style={styles.summary}>
      <Row align="flex-start">
        <Icon
          icon="solar:map-point-bold"
          width={18}
          color={ZEZ_COLORS.purple}
          style={{ marginTop: 2 }}
        />
        <View style={{ flex: 1 }}>
          <Text anyLanguage weight="semiBold" numberOfLines={2}>
            {detected || city || fallback}
          </Text>
          {city ? (
            <Text anyLanguage preset="caption" numberOfLines={1}>
              {city}
            </Text>
          ) : null}
        </View>
      </Row>
      {offersLocation ? (
        <TextLink
          icon="solar:gps-linear"
          text={text('addresses.myLocation')}
          busy={status === 'detecting'}
          onPress={point.requestUserLocation}
        />
      ) : null}
      <Text preset="caption">{text('addresses.deliveryLocationHelp')}</Text>
    </Card>
  );
}

/**
 * In `locate` the order counts: the gap follows the spread of config.row, so 8 holds whatever the
 * row style sets. The button lies over the map, inside its clipped frame, 12 from the bottom and
 * the left.
 */
const styles = StyleSheet.create({
  map: {
    height: 300,
    borderRadius: config.radius.large,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
    overflow: 'hidden',
  },
  wrong: { borderColor: ZEZ_COLORS.danger },
  // Maps aren't mirrored.
  locate: {
    position: 'absolute',
    bottom: 12,
    left: 12,
    minHeight: 44,
    ...config.row,
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.raised,
  },
  summary: { gap: 4 },
});

/*
 * Lets the user tick cities across provinces and then apply them together. The sheet keeps no
 * selection itself: the owner passes in `chosen`, and gets a new list back through `onChoose`
 * while ticking or `onApply` when the list is to count. PlaceSheet does the walk from provinces to
 * cities, and the chips of chosen cities stay above both steps.
 */
import { StyleSheet, View } from 'react-native';

import type { City } from '@/core/records/city';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { Foot } from '@/kit/Foot';
import { RemovableChip } from '@/kit/RemovableChip';
import { ScrollRow } from '@/kit/ScrollRow';
import { Text } from '@/kit/Text';

import { PlaceRow } from './PlaceRow';
import { PlaceSheet } from './PlaceSheet';

interface Props {
  open: boolean;
  /** What is ticked. */
  chosen: readonly City[];
  /**
   * Gets the whole new list after a tick, not just the city that was pressed. The owner must pass
   * it back as `chosen`, or the tick won't show.
   */
  onChoose: (cities: readonly City[]) => void;
  /** These count from now on; the sheet can stay open. */
  onApply: (cities: readonly City[]) => void;
  onClose: () => void;
}

/** The choice of several cities, of any provinces. */
export function CityFilterSheet({ open, chosen, onChoose, onApply, onClose }: Props) {
  const text = useText();
  const { locale } = useLocale();

  // Hands over the cities before the sheet is closed, so the owner already has them when it hears
  // of the closing.
  function applyAndClose(cities: readonly City[]) {
    onApply(cities);
    onClose();
  }

  // Removing a chip applies the shorter list at once and leaves the sheet open, while pressing a
  // city's row only changes the ticks. A chip goes through `onApply` alone, so the owner has to
  // update `chosen` there too.
  return (
    <PlaceSheet
      open={open}
      label={text('search.cityModal.title')}
      title={text('search.cityModal.selectAtLeastOne')}
      onClose={onClose}
      top={
        chosen.length ? (
          <View style={styles.chosen}>
            <ScrollRow>
              {chosen.map((city) => (
                <RemovableChip
                  key={city.id}
                  text={getCityDisplayName(city, locale)}
                  onRemove={() => onApply(toggleCity(chosen, city))}
                />
              ))}
            </ScrollRow>
          </View>
        ) : null
      }
      renderCities={(cities, backToProvinces) => (
        <>
          <Text preset="caption">
            {text('search.cityModal.citiesCount', undefined, { count: cities.length })}
          </Text>
          <PlaceRow
            icon="solar:undo-left-linear"
            name={text('search.cityModal.allCities')}
            onPress={backToProvinces}
          />
          {cities.map((city) => (
            <PlaceRow
              key={city.id}
              many
              name={getCityDisplayName(city, locale)}
              chosen={hasCity(chosen, city)}
              onPress={() => onChoose(toggleCity(chosen, city))}
            />
          ))}
        </>
      )}
      foot={
        <Foot style={styles.foot}>
          <ButtonRow>
            <Button kind="soft" text={text('common.cancel')} onPress={() => applyAndClose([])} />
            <Button text={text('common.apply')} onPress={() => applyAndClose(chosen)} />
          </ButtonRow>
        </Foot>
      }
    />
  );
}

/**
 * Ids are compared as strings, so that 3 and "3" are the same city.
 */
const hasCity = (cities: readonly City[], { id }: City) =>
  cities.some((one) => String(one.id) === String(id));

/**
 * Gives a new list and leaves the old one as it was. With ids 3 and 7, toggling 7 gives 3;
 * toggling 9 gives 3, 7, 9, so chips stand in the order of ticking.
 */
const toggleCity = (cities: readonly City[], city: City) =>
  hasCity(cities, city)
    ? cities.filter(({ id }) => String(id) !== String(city.id))
    : [...cities, city];

const styles = StyleSheet.create({
  chosen: { paddingTop: 12 },
  foot: { paddingBottom: 16 },
});

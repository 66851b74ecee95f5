import { useDeferredValue, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { City } from '@/core/records/city';
import type { ReadRecord } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { SearchField } from '@/kit/SearchField';
import { SearchSuggestions } from '@/kit/SearchSuggestions';

import { CityFilterSheet } from '../cities/CityFilterSheet';
import { CityPill } from '../cities/CityPill';
import { getNameSuggestionFields, getSearchSuggestions } from './multilingualSearch';

const SHORTEST = 3;
const DELAY_MS = 300;
const NONE: never[] = [];

interface Props {
  /** The cities that the list is narrowed to; none for all. */
  cities: readonly City[];
  onCitiesChange: (cities: readonly City[]) => void;
  /** Gets what to look for, "" for everything, once the customer pauses. */
  onQueryChange: (query: string) => void;
  /** For lists that are searched on the device: they get every text, and at once. */
  disableRemoteSearch?: boolean;
  /** While the answer is on its way. */
  busy?: boolean;
  /** Their names can complete what is typed. */
  suggestionData?: readonly ReadRecord[];
}

/**
 * Looks for businesses by a text and by their cities. The text stays in here, so that a key press
 * draws the field, and nothing else of the screen.
 */
export function Searchbar({
  cities,
  onCitiesChange,
  onQueryChange,
  disableRemoteSearch = false,
  busy,
  suggestionData = NONE,
}: Props) {
  const text = useText();
  const [typed, setTyped] = useState('');
  const [suggesting, setSuggesting] = useState(false);
  const [choosing, setChoosing] = useState(false);
  /** What is ticked, also before it counts. */
  const [chosen, setChosen] = useState(cities);
  // A letter is seen first, and what it suggests in the next frame.
  const shown = useDeferredValue(typed);
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pending.current), []);

  function handleTextChange(next: string) {
    clearTimeout(pending.current);
    setTyped(next);
    setSuggesting(true);
    if (disableRemoteSearch) onQueryChange(next);
    else if (!next) onQueryChange('');
    // One letter or two would find too much: what was found before stays.
    else if (next.length >= SHORTEST) pending.current = setTimeout(onQueryChange, DELAY_MS, next);
  }

  /** For a text that is complete. */
  function search(next: string) {
    clearTimeout(pending.current);
    setTyped(next);
    setSuggesting(false);
    onQueryChange(next);
  }

  return (
    <View style={styles.bar}>
      <Row gap={8}>
        <CityPill cities={cities} onPress={() => setChoosing(true)} />
        <View style={{ flex: 1 }}>
          <SearchField
            value={typed}
            onChangeText={handleTextChange}
            placeholder={text('search.placeholder')}
            onSubmit={() => search(typed)}
            busy={busy}
          />
        </View>
      </Row>
      {suggesting ? (
        <SearchSuggestions
          suggestions={getSearchSuggestions(shown, suggestionData, {
            getSuggestionFields: getNameSuggestionFields,
          })}
          onSelect={search}
        />
      ) : null}
      <CityFilterSheet
        open={choosing}
        chosen={chosen}
        onChoose={setChosen}
        onApply={(next) => {
          setChosen(next);
          onCitiesChange(next);
          search(typed);
        }}
        onClose={() => setChoosing(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { width: '100%', maxWidth: 512, alignSelf: 'center', gap: 8 },
});

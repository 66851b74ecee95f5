import { startTransition, useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { SearchField } from '@/kit/SearchField';

interface Props {
  /** What the field begins with. */
  search: string;
  onSearch: (search: string) => void;
}

/** The text stays in here, so that a letter is seen at once. The list and the map follow. */
export function NearbySearch({ search, onSearch }: Props) {
  const text = useText();
  const [typed, setTyped] = useState(search);
  return (
    <SearchField
      value={typed}
      onChangeText={(next) => {
        setTyped(next);
        startTransition(() => onSearch(next));
      }}
      placeholder={text('explore.exploreSearchPlaceholder')}
    />
  );
}

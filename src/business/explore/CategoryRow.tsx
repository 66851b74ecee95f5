import { useText } from '@/i18n/LocaleProvider';
import { Chip } from '@/kit/Chip';
import { ScrollRow } from '@/kit/ScrollRow';
import { Text } from '@/kit/Text';

import { ALL } from './exploreFilters';
import type { Discovery } from './useDiscovery';

/** Above the map: of which kind the businesses on it are. */
export function CategoryRow({
  categories,
  category,
  setCategory,
}: Pick<Discovery, 'categories' | 'category' | 'setCategory'>) {
  const text = useText();
  const choices = [{ key: ALL, name: text('common.all'), emoji: '🗺️' }, ...categories];
  return (
    <ScrollRow inset={12}>
      {choices.map(({ key, name, emoji }) => (
        <Chip
          key={key}
          text={name}
          before={
            <Text latin size={14} aria-hidden>
              {emoji}
            </Text>
          }
          selected={key === category}
          onPress={() => setCategory(key)}
        />
      ))}
    </ScrollRow>
  );
}

/*
 * Shows a scrolling row of chips from which one category is picked. The choice is held by the
 * caller: a chip is marked when its key equals the current category, and a press passes its key
 * back.
 */
import { useText } from '@/i18n/LocaleProvider';
import { Chip } from '@/kit/Chip';
import { Icon } from '@/kit/Icon';
import { ScrollRow } from '@/kit/ScrollRow';

import { EMOJI_PICTURES } from './emojiPictures';
import { ALL } from './exploreFilters';
import type { Discovery } from './useDiscovery';

/** Above the map: of which kind the businesses on it are. */
export function CategoryRow({
  categories,
  category,
  setCategory,
}: Pick<Discovery, 'categories' | 'category' | 'setCategory'>) {
  const text = useText();
  // The chip for everything comes first and uses the key ALL, so it is selected and pressed like
  // any other.
  const choices = [{ key: ALL, name: text('common.all'), emoji: '🗺️' }, ...categories];
  return (
    <ScrollRow inset={12}>
      {choices.map(({ key, name, emoji }) => (
        <Chip
          key={key}
          text={name}
          before={<Icon icon={EMOJI_PICTURES[emoji]} width={18} />}
          selected={key === category}
          onPress={() => setCategory(key)}
        />
      ))}
    </ScrollRow>
  );
}

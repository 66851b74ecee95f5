/*
 * Lists what was found for each ingredient of a recipe: a heading with a status pill, then a
 * result card per item, or a line that says there is none.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';

import type { IngredientGroup, SearchScope } from '../protocol/records';
import { AIAssistantResultCard } from './AIAssistantResultCard';

interface Props {
  groups: IngredientGroup[];
  /**
   * Handed on to the result cards as it is, null included.
   */
  scope: SearchScope | null;
}

/** What the menus have for a recipe, one ingredient after the other. */
export function AIAssistantIngredientGroups({ groups, scope }: Props) {
  const text = useText();
  // Whether an ingredient counts as found depends on items, not on count, which only fills the
  // pill's text: a group without items reads as missing whatever its count. An item without an id
  // takes its place in the list as key; ?? keeps an id of 0, which || would drop.
  return (
    <View style={{ gap: 12 }}>
      <SectionHead
        icon="solar:cart-check-linear"
        title={text('aiAssistant.ingredientsFoundHeader')}
      />
      {groups.map(({ key, label, items, count }) => (
        <View key={key} style={{ gap: 8 }}>
          <Row justify="space-between">
            <Text anyLanguage size={14} weight="semiBold" numberOfLines={2} style={{ flex: 1 }}>
              {label || text('aiAssistant.unknownItem')}
            </Text>
            <Pill
              tone={items.length ? 'success' : 'neutral'}
              text={
                items.length
                  ? text('aiAssistant.ingredientFoundCount', undefined, { count })
                  : text('aiAssistant.ingredientMissingStatus')
              }
            />
          </Row>
          {items.length ? (
            items.map((item, place) => (
              <AIAssistantResultCard key={item.id ?? place} item={item} scope={scope} />
            ))
          ) : (
            <Text preset="caption">{text('aiAssistant.ingredientNoExactItem')}</Text>
          )}
        </View>
      ))}
    </View>
  );
}

/*
 * Draws the settings of an item and the heading over its variants, but not the variants
 * themselves. Switches send a partial draft through change, and what they show comes back in
 * filled.draft. For fashion items the heading counts the rows that aren't blank, next to the sizes
 * and colours picked in choice, and offers a link that folds the list.
 */
import { useText } from '@/i18n/LocaleProvider';
import { Section } from '@/kit/Section';
import { Switch } from '@/kit/Switch';
import { Text } from '@/kit/Text';
import { TextLink } from '@/kit/TextLink';

import { takesVariants, type FilledItem } from '../editor/filledItem';
import type { ItemDraft } from '../editor/itemDraft';
import type { FashionChoice } from './useFashionChoice';
import { isBlank } from './variantDraft';

interface Props {
  filled: FilledItem;
  change: (changes: Partial<ItemDraft>) => void;
  choice: FashionChoice;
  /**
   * The parent owns this state; here it only picks the caption, the icon and the link's text.
   */
  expanded: boolean;
  /**
   * Called by the same link for opening and for closing, so it has to flip expanded rather than
   * just set it.
   */
  onExpand: () => void;
}

/** How an item is shown, and whether its variants are: they stand below. */
export function VariantsHead({ filled, change, choice, expanded, onExpand }: Props) {
  const text = useText();
  const { draft, rows, isFashion } = filled;
  // Where customers can't choose a variant, they can only be switched off.
  const hasSwitch = !isFashion && (draft.has_variants || takesVariants(filled.item));
  // The second section has three cases. Fashion items get the counts and the link whatever
  // has_variants says, other items get a short helper text while has_variants is on, and with it
  // off there is nothing below the settings.
  return (
    <>
      <Section icon="solar:settings-linear" title={text('menuManagement.tabSettings')}>
        <Switch
          text={text('menuManagement.isFeatured')}
          on={draft.is_featured}
          onChange={(is_featured) => change({ is_featured })}
        />
        <Switch
          text={text('menuManagement.isHidden')}
          on={draft.is_hidden}
          onChange={(is_hidden) => change({ is_hidden })}
        />
        {hasSwitch ? (
          <Switch
            text={text('menuManagement.hasVariants')}
            on={draft.has_variants}
            onChange={(has_variants) => change({ has_variants })}
          />
        ) : null}
      </Section>
      {isFashion ? (
        <Section
          icon="solar:layers-linear"
          title={text('menuManagement.fashionVariants')}
          subtitle={text('menuManagement.variantCounts', '', {
            variants: rows.filter((row) => !isBlank(row)).length,
            sizes: choice.sizes.length,
            colors: choice.colors.length,
          })}
        >
          <Text preset="caption">
            {text(
              expanded
                ? 'menuManagement.variantsBecomeOptions'
                : 'menuManagement.variantsCollapsed',
            )}
          </Text>
          <TextLink
            icon={expanded ? 'solar:alt-arrow-up-linear' : 'solar:alt-arrow-down-linear'}
            text={text(expanded ? 'menuManagement.hideVariants' : 'menuManagement.showVariants')}
            onPress={onExpand}
          />
        </Section>
      ) : draft.has_variants ? (
        <Section icon="solar:layers-linear" title={text('menuManagement.variants')}>
          <Text preset="caption">{text('menuManagement.variantsHelper')}</Text>
        </Section>
      ) : null}
    </>
  );
}

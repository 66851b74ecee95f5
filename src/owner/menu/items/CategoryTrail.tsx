/*
 * Draws the head of the owner's item list: chips for the way down to the open place, then a title
 * with the count and a link one level up. It keeps no state: a tap hands onOpen the keys of the
 * place to go to, and the new place comes back through the props. At the top of the menu, without
 * a category, the chips and the link are left out.
 */
import { View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Chip } from '@/kit/Chip';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { ScrollRow } from '@/kit/ScrollRow';
import { SectionHead } from '@/kit/SectionHead';
import { TextLink } from '@/kit/TextLink';

import type { Place } from './menuItemsList';

interface Props {
  place: Place;
  /** How many rows are listed there. */
  count: number;
  /**
   * The keys are the whole new place and not a change to the old one: an empty object leads to the
   * top, a category alone leaves its part.
   */
  onOpen: (keys: { category?: string; subCategory?: string }) => void;
}

/** Says where in the menu one is, and leads back up. */
export function CategoryTrail({ place: { category, subCategory }, count, onOpen }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // An empty name gives way to the general word too, which ?? would not do.
  const name = category?.name[locale] || text('menuManagement.itemCategory');
  const subName = subCategory?.name[locale] || text('menuManagement.subCategory');
  return (
    <View style={{ gap: 8 }}>
      {category ? (
        <View role="radiogroup" aria-label={text('menuManagement.categories')} style={BLEED}>
          <ScrollRow>
            <Chip
              icon="solar:folder-with-files-linear"
              text={text('menuManagement.allCategories')}
              selected={false}
              onPress={() => onOpen({})}
            />
            <Chip
              text={name}
              selected={!subCategory}
              onPress={() => onOpen({ category: category.key })}
            />
            {subCategory ? <Chip text={subName} selected onPress={() => undefined} /> : null}
          </ScrollRow>
        </View>
      ) : null}
      <SectionHead
        icon={category ? 'solar:box-linear' : 'solar:folder-with-files-linear'}
        title={subCategory ? subName : category ? name : text('menuManagement.categories')}
      >
        <Row>
          <Pill text={String(count)} />
        </Row>
        {category ? (
          <TextLink
            text={text('common.back')}
            onPress={() => onOpen(subCategory ? { category: category.key } : {})}
          />
        ) : null}
      </SectionHead>
    </View>
  );
}

/**
 * Takes back the 16 of side padding that ItemsTab has around its header, so the chips reach the
 * edges of the list. The two numbers must change together.
 */
const BLEED = { marginHorizontal: -16 };

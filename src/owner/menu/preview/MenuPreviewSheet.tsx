/*
 * Shows one product in a sheet from the bottom, with a button to edit it. The parent opens it by
 * passing an item with its category and closes it by passing null, so no state is held here.
 * Details lays out picture, price, names and description, then hands the texts gathered from the
 * variants to Values, which draws a titled group of them. Clothes get colours and sizes ahead of
 * the labels; other products get the labels alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { getItemDescription } from '@/catalogue/items/itemDescription';
import { getDetailPictures, getItemPictures } from '@/catalogue/pictures/galleries';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { Foot } from '@/kit/Foot';
import { Icon } from '@/kit/Icon';
import { Photo } from '@/kit/Photo';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Sheet } from '@/kit/Sheet';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import type { OwnCategory, OwnItem } from '../records/ownMenu';
import { ColorDot } from '../variants/ColorDot';
import {
  getPreviewVariantColors,
  getPreviewVariantLabels,
  getPreviewVariantSizes,
  variantsOf,
} from './previewTexts';

interface Props {
  /**
   * Both what to show and whether the sheet is open: null closes it and takes the contents away in
   * the same render.
   */
  shown: { item: OwnItem; category: OwnCategory } | null;
  currency: Currency;
  isFashion: boolean;
  onClose: () => void;
  onEdit: (item: OwnItem) => void;
}

/** A product with all that customers read about it. */
export function MenuPreviewSheet({ shown, onClose, onEdit, ...rest }: Props) {
  const text = useText();
  const { height } = useFrameSize();
  // The sheet grows with its contents up to 88 percent of the frame: at a height of 800 it stops
  // at 704, and the details scroll.
  return (
    <Sheet
      open={!!shown}
      onClose={onClose}
      position="bottom"
      maxHeight={height * 0.88}
      title={text('menuManagement.customerViewPreview')}
      closeLabel={text('common.close')}
    >
      {shown ? (
        <>
          <Details {...shown} {...rest} />
          <Foot>
            <Button
              icon="solar:pen-linear"
              text={text('menuManagement.editProduct')}
              onPress={() => {
                // Closes before editing starts, so the sheet does not stay open over what follows.
                // The item can still be read afterwards, because shown keeps its value from this
                // render even when the parent sets its own to null.
                onClose();
                onEdit(shown.item);
              }}
            />
          </Foot>
        </>
      ) : null}
    </Sheet>
  );
}

/**
 * Filled by two spreads: shown gives the item and category, and the sheet's remaining props give
 * the rest. A prop added to the sheet therefore reaches Details too, unless it is taken out by
 * name.
 */
interface DetailsProps {
  item: OwnItem;
  category: OwnCategory;
  currency: Currency;
  isFashion: boolean;
}

function Details({ item, category, currency, isFashion }: DetailsProps) {
  const text = useText();
  const { locale } = useLocale();
  const description = getItemDescription(item, locale);
  // Counts variants and not different labels: ten variants with four labels between them show four
  // values above and a count of ten. Zero hides the section, and one has a text of its own.
  const variants = variantsOf(item).length;
  // The first detail picture is preferred; the card's picture steps in when there is none or it
  // has no detailUri.
  return (
    <ScrollView contentContainerStyle={styles.details}>
      <Photo
        source={getDetailPictures(item)[0]?.detailUri ?? getItemPictures(item).card}
        icon="solar:bag-4-linear"
        style={[styles.photo, isFashion ? styles.portrait : styles.landscape]}
      />
      <View>
        <Row>
          <Text latin preset="title" color={ZEZ_COLORS.purple}>
            {formatMoney(item.final_price ?? item.price, currency)}
          </Text>
        </Row>
        <Text anyLanguage preset="heading">
          {item.name[locale] || text('menuManagement.product')}
        </Text>
        <Text anyLanguage preset="caption">
          {category.name[locale]}
        </Text>
      </View>
      {description ? <Text anyLanguage>{description}</Text> : null}
      {isFashion ? (
        <>
          <Values
            title={text('menuManagement.colors')}
            values={getPreviewVariantColors(item)}
            sign={(color) => <ColorDot color={color} />}
          />
          <Values
            title={text('menuManagement.sizes')}
            values={getPreviewVariantSizes(item, locale)}
          />
        </>
      ) : null}
      <Values
        title={text(
          isFashion ? 'menuManagement.variantLabels' : 'menuManagement.variantsAndOptions',
        )}
        values={getPreviewVariantLabels(item, locale)}
      />
      {variants ? (
        <View>
          <Text preset="label">{text('menuManagement.availability')}</Text>
          <Text color={ZEZ_COLORS.muted}>
            {variants === 1
              ? text('menuManagement.oneVariantConfigured')
              : text('menuManagement.variantsConfigured', '', { count: variants })}
          </Text>
        </View>
      ) : null}
      <Row style={styles.note}>
        <Icon icon="solar:eye-linear" width={18} color={ZEZ_COLORS.purple} />
        <Text size={13} style={{ flex: 1 }}>
          {text('menuManagement.previewOnly')}
        </Text>
      </Row>
    </ScrollView>
  );
}

interface ValuesProps {
  title: string;
  values: readonly string[];
  /**
   * Draws something ahead of the text, as the dots of colours do; without it the text stands
   * alone.
   */
  sign?: (value: string) => ReactNode;
}

/**
 * Gives nothing for an empty list, title included, so callers need not check first. The values
 * serve as keys and must differ from each other, which getUniquePreviewValues sees to.
 */
function Values({ title, values, sign }: ValuesProps) {
  if (!values.length) return null;
  return (
    <View style={{ gap: 6 }}>
      <Text preset="label">{title}</Text>
      <Row gap={8} style={{ flexWrap: 'wrap' }}>
        {values.map((value) => (
          <Row key={value} gap={6} style={styles.value}>
            {sign?.(value)}
            <Text anyLanguage size={13}>
              {value}
            </Text>
          </Row>
        ))}
      </Row>
    </View>
  );
}

/**
 * For clothes the height follows the width up to a limit: 410 wide gives 500 high, while 492 wide
 * would give 600 and is held at 520. Other products have a fixed height.
 */
const styles = StyleSheet.create({
  details: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  photo: { width: '100%', borderRadius: config.radius.medium },
  portrait: { aspectRatio: 0.82, maxHeight: 520 },
  landscape: { height: 260 },
  value: {
    minHeight: 32,
    paddingHorizontal: 12,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  note: { padding: 12, borderRadius: config.radius.medium, backgroundColor: ZEZ_COLORS.softPurple },
});

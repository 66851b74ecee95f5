/*
 * Draws the form of one item as a single virtualized list: its fields and pictures are the header,
 * its variants the rows, and the button that adds a variant the footer. `useItemEditor` holds the
 * draft and its problems; this component makes rows of them and passes edits back. For a fashion
 * business the rows begin with a variant generator and can be folded away. A problem reported
 * through `onProblem` is scrolled to by `show`, which has to open the rows first.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { FormFoot } from '@/core/forms/FormFoot';
import { askToDiscard, UnsavedNote } from '@/core/forms/UnsavedNote';
import type { Id } from '@/core/records/serverRecord';
import type { MessageKey } from '@/i18n/i18n';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { useKeptState } from '@/kit/keptState';
import { Locked } from '@/kit/Locked';
import { FlatList } from '@/kit/scrolling';
import { Text } from '@/kit/Text';

import type { OwnMenu } from '../records/ownMenu';
import { FashionVariantCard } from '../variants/FashionVariantCard';
import { GENERATOR_ROWS, generatorParts, type GeneratorPart } from '../variants/generatorParts';
import { useFashionChoice } from '../variants/useFashionChoice';
import { VariantCard } from '../variants/VariantCard';
import { addVariants, FIRST_ROW } from '../variants/variantChanges';
import { emptyVariant, type VariantDraft } from '../variants/variantDraft';
import { VariantsHead } from '../variants/VariantsHead';
import type { ItemDraft } from './itemDraft';
import type { DraftProblem } from './itemProblems';
import { ItemFields } from './ItemFields';
import { PictureFields } from './PictureFields';
import { useItemEditor } from './useItemEditor';
import type { EditedItem, ItemForms } from './useItemForms';

interface Props {
  title: string;
  /**
   * Without an `item` the form is for a new one: it has no cancel button, and its submit reads as
   * adding.
   */
  edited: EditedItem;
  businessId: Id;
  menu: OwnMenu;
  isFashion: boolean;
  forms: ItemForms;
}

/**
 * `renderRow` tells the two apart by the key `variant`, so a generator part, which brings its own
 * `element`, must not have one.
 */
type EditorRow = GeneratorPart | { key: string; variant: VariantDraft };

/** One item with all that belongs to it. Its variants can be hundreds, so they stand in a list. */
export function ItemEditor({ title, forms, ...options }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { edited, menu, isFashion } = options;
  const { close, busy, progress } = forms;
  const list = useRef<FlatList<EditorRow>>(null);
  const [expanded, setExpanded] = useKeptState('are variants shown', false);
  // `show` is a function declaration, so it can be handed over above its place in the body. It
  // reads `variants`, which is set further down, so it must not be called during this render.
  const editor = useItemEditor({ ...options, save: forms.save, onProblem: show });
  const { filled, change, changeVariants, problems } = editor;
  const { draft } = filled;
  // With no variants in the draft, one card is still drawn, from `FIRST_ROW`. That row is not in
  // `filled.rows`, which is what the choice and the generator read.
  const variants = filled.rows.length ? filled.rows : [FIRST_ROW];
  const choice = useFashionChoice(filled.rows);

  // A field without a label adds nothing, as `flatMap` flattens the empty array away. Fields can
  // share a label, so the `Set` below leaves each one once: changes to `name`, `has_variants` and
  // `variants` give two entries.
  const labels = editor.changed.flatMap((field) => LABELS[field] ?? []);
  const changed = [...new Set(labels)].map((label) => text(label));

  // Fashion items open their rows by the fold in the head; for others the draft itself says
  // whether there are variants.
  const isOpen = isFashion ? expanded : draft.has_variants;
  const parts: EditorRow[] =
    isFashion && expanded
      ? generatorParts({
          choice,
          itemPrice: filled.price,
          readPrice: filled.readPrice,
          language: locale,
          variants: filled.rows,
          onGenerate: (added) => changeVariants((now) => addVariants(now, added)),
        })
      : [];
  // Keyed by `client_id` and not by place, so the removal of one variant leaves the other cards
  // with their own state.
  const rows: EditorRow[] = isOpen
    ? [...parts, ...variants.map((variant) => ({ key: variant.client_id, variant }))]
    : [];

  function show(problem: DraftProblem) {
    if (problem.field !== 'variant') {
      // The other fields stand in the header of the list, so its top is the place to go.
      return list.current?.scrollToOffset({ offset: 0, animated: true });
    }
    // A folded row is not in the data and could not be scrolled to.
    setExpanded(true);
    // Searched in `variants` and not in `filled.rows`, so that `FIRST_ROW` can be found as well.
    const place = variants.findIndex(({ client_id }) => client_id === problem.client_id);
    // The rows may be drawn only now.
    setTimeout(() => {
      // `parts.length` would not do here: this closure belongs to the render before the rows were
      // opened, when it can be 0. `GENERATOR_ROWS` must therefore equal the number of parts that
      // `generatorParts` gives. Were it 3, the variant at place 2 would be at index 5; without a
      // generator it is at 2.
      const index = (isFashion ? GENERATOR_ROWS : 0) + place;
      // 0.2 puts the row near the top with some room above it. A row too far down to have been
      // measured goes to `onScrollToIndexFailed`, which jumps to an estimate: index 50 with an
      // average length of 300 gives 1400 + 15000 = 16400.
      list.current?.scrollToIndex({ index, viewPosition: 0.2, animated: false });
    }, 100);
  }

  function cancel() {
    // With no labelled change the form closes at once. Otherwise dropping and closing wait in the
    // callback of the question, so the draft is kept until then.
    if (!changed.length) return close();
    askToDiscard(text, changed, () => {
      editor.drop();
      close();
    });
  }

  const renderRow = ({ item: row, index }: { item: EditorRow; index: number }) => {
    if (!('variant' in row)) return row.element;
    // Matched by `client_id`, as the index also counts the generator parts. Only the first problem
    // of a variant reaches its card.
    const problem = problems.find(
      (one) => one.field === 'variant' && one.client_id === row.variant.client_id,
    );
    const Card = isFashion ? FashionVariantCard : VariantCard;
    // The number leaves the generator out: with 3 parts, the row at index 3 is number 1. `field`
    // is tested again because `find` does not narrow the type of its result.
    return (
      <Card
        variant={row.variant}
        number={index - parts.length + 1}
        problem={problem?.field === 'variant' ? problem : undefined}
        onChange={editor.changeVariant}
        onRemove={editor.removeVariant}
      />
    );
  };

  return (
    <>
      <ScreenHead icon="solar:bag-4-linear" title={title} onBack={close} />
      <Locked when={busy}>
        <FlatList
          ref={list}
          data={rows}
          // What a variant is chosen from stands in its row; `SheetWindow` says why.
          removeClippedSubviews={false}
          keyExtractor={({ key }) => key}
          renderItem={renderRow}
          initialNumToRender={4}
          maxToRenderPerBatch={4}
          windowSize={5}
          contentContainerStyle={styles.list}
          onScrollToIndexFailed={({ index, averageItemLength }) => {
            // It is too far down to be known; from close by, it is found.
            list.current?.scrollToOffset({ offset: 1400 + index * averageItemLength });
          }}
          ListHeaderComponent={
            <View style={{ gap: 16 }}>
              <ItemFields
                filled={filled}
                change={change}
                categories={menu.categories}
                problems={problems}
              />
              <PictureFields
                pictures={draft.pictures}
                onChange={editor.changePictures}
                isFashion={isFashion}
              />
              <VariantsHead
                filled={filled}
                change={change}
                choice={choice}
                expanded={expanded}
                onExpand={() => setExpanded(!expanded)}
              />
            </View>
          }
          ListFooterComponent={
            isOpen ? (
              <Button
                kind="soft"
                icon="solar:add-linear"
                text={text(
                  isFashion ? 'menuManagement.addVariantManually' : 'menuManagement.addVariant',
                )}
                onPress={() => {
                  const added = emptyVariant(isFashion ? [] : undefined);
                  // With no rows in the draft, the card on screen is `FIRST_ROW`, which the draft
                  // does not hold. It is added along with the new one, so a press leads from one
                  // card to two; the new one alone would merely take its place.
                  const rows = filled.rows.length ? [added] : [FIRST_ROW, added];
                  changeVariants((now) => addVariants(now, rows));
                }}
              />
            ) : null
          }
        />
      </Locked>
      <FormFoot>
        {busy ? null : (
          <>
            {draft.is_awaited && filled.item?.is_hidden ? (
              <Text size={13}>{text('menuManagement.hiddenUntilSaved')}</Text>
            ) : null}
            <UnsavedNote changed={changed} onDrop={editor.drop} />
          </>
        )}
        <ButtonRow>
          {edited.item ? (
            <Button
              kind="soft"
              text={text('menuManagement.cancel')}
              disabled={busy}
              onPress={cancel}
            />
          ) : null}
          <Button
            text={
              progress
                ? text('menuManagement.savingVariants', '', progress)
                : text(edited.item ? 'menuManagement.saveChanges' : 'menuManagement.addItem')
            }
            busy={busy}
            onPress={editor.submit}
          />
        </ButtonRow>
      </FormFoot>
    </>
  );
}

/** What its fields are called. */
const LABELS: { [field in keyof ItemDraft]?: MessageKey } = {
  name: 'menuManagement.itemName',
  name_ar: 'menuManagement.itemNameAr',
  name_ku: 'menuManagement.itemNameKu',
  price: 'menuManagement.itemPrice',
  description: 'menuManagement.itemDescriptionEn',
  description_ar: 'menuManagement.itemDescriptionAr',
  description_ku: 'menuManagement.itemDescriptionKu',
  place: 'menuManagement.itemCategory',
  discount: 'menuManagement.discountType',
  is_featured: 'menuManagement.isFeatured',
  is_hidden: 'menuManagement.isHidden',
  has_variants: 'menuManagement.variants',
  sort_order: 'menuManagement.sortOrder',
  barcode: 'menuManagement.barcode',
  variants: 'menuManagement.variants',
  pictures: 'menuManagement.productImages',
};

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
});

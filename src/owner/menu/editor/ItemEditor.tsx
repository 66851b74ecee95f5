import { useRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { ScreenHead } from '@/core/chrome/ScreenHead';
import { FormFoot } from '@/core/forms/FormFoot';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { ButtonRow } from '@/kit/ButtonRow';
import { useKeptState } from '@/kit/keptState';
import { Locked } from '@/kit/Locked';
import { FlatList } from '@/kit/scrolling';

import type { OwnMenu } from '../records/ownMenu';
import { FashionVariantCard } from '../variants/FashionVariantCard';
import { GENERATOR_ROWS, generatorParts, type GeneratorPart } from '../variants/generatorParts';
import { useFashionChoice } from '../variants/useFashionChoice';
import { VariantCard } from '../variants/VariantCard';
import { emptyVariant, type VariantDraft } from '../variants/variantDraft';
import { VariantsHead } from '../variants/VariantsHead';
import type { EditedItem } from './editedItem';
import { findLowestPrice, takesVariants } from './itemDraft';
import type { DraftProblem } from './itemProblems';
import { ItemFields } from './ItemFields';
import { PictureFields } from './PictureFields';
import { useItemEditor, type FormState } from './useItemEditor';

interface Props {
  title: string;
  edited: EditedItem;
  businessId: string;
  menu: OwnMenu;
  isFashion: boolean;
  state: Ref<() => FormState>;
  onBack: () => void;
  onSaved: () => void;
}

type EditorRow = GeneratorPart | { key: string; variant: VariantDraft };

/** One item with all that belongs to it. Its variants can be hundreds, so they stand in a list. */
export function ItemEditor({ title, onBack, ...options }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { edited, menu, isFashion } = options;
  const list = useRef<FlatList<EditorRow>>(null);
  const [expanded, setExpanded] = useKeptState('are variants shown', false);
  const editor = useItemEditor({ ...options, onProblem: show });
  const { draft, change, changeVariants, changeVariant, removeVariant, problems } = editor;
  const choice = useFashionChoice(draft.variants);

  const isOpen = isFashion ? expanded : draft.has_variants;
  const parts: EditorRow[] =
    isFashion && expanded
      ? generatorParts({
          choice,
          itemPrice: draft.price,
          language: locale,
          variants: draft.variants,
          onGenerate: (variants) => change({ variants }),
        })
      : [];
  const rows: EditorRow[] = isOpen
    ? [...parts, ...draft.variants.map((variant) => ({ key: variant.client_id, variant }))]
    : [];

  function show(problem: DraftProblem) {
    if (problem.field !== 'variant') {
      return list.current?.scrollToOffset({ offset: 0, animated: true });
    }
    setExpanded(true);
    const place = draft.variants.findIndex(({ client_id }) => client_id === problem.client_id);
    // The rows may be drawn only now.
    setTimeout(() => {
      const index = (isFashion ? GENERATOR_ROWS : 0) + place;
      list.current?.scrollToIndex({ index, viewPosition: 0.2, animated: false });
    }, 100);
  }

  const renderRow = ({ item: row, index }: { item: EditorRow; index: number }) => {
    if (!('variant' in row)) return row.element;
    const problem = problems.find(
      (one) => one.field === 'variant' && one.client_id === row.variant.client_id,
    );
    const Card = isFashion ? FashionVariantCard : VariantCard;
    return (
      <Card
        variant={row.variant}
        number={index - parts.length + 1}
        problem={problem?.field === 'variant' ? problem : undefined}
        onChange={changeVariant}
        onRemove={removeVariant}
      />
    );
  };

  return (
    <>
      <ScreenHead icon="solar:bag-4-linear" title={title} onBack={onBack} />
      <Locked when={editor.busy}>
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
                draft={draft}
                change={change}
                categories={menu.categories}
                isFashion={isFashion}
                pricedBy={
                  findLowestPrice(draft, edited.item) === undefined
                    ? undefined
                    : takesVariants(edited.item)
                      ? 'variants'
                      : 'options'
                }
                problems={problems}
              />
              <PictureFields
                pictures={draft.pictures}
                onChange={editor.changePictures}
                isFashion={isFashion}
              />
              <VariantsHead
                draft={draft}
                change={change}
                choice={choice}
                isFashion={isFashion}
                isOffered={takesVariants(edited.item)}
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
                onPress={() =>
                  changeVariants((all) => [...all, emptyVariant(isFashion ? [] : undefined)])
                }
              />
            ) : null
          }
        />
      </Locked>
      <FormFoot>
        <ButtonRow>
          {edited.item ? (
            <Button
              kind="soft"
              text={text('menuManagement.cancel')}
              disabled={editor.busy}
              onPress={onBack}
            />
          ) : null}
          <Button
            text={
              editor.synced
                ? text('menuManagement.savingVariants', '', editor.synced)
                : text(edited.item ? 'menuManagement.saveChanges' : 'menuManagement.addItem')
            }
            busy={editor.busy}
            onPress={editor.save}
          />
        </ButtonRow>
      </FormFoot>
    </>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingBottom: 24 },
});

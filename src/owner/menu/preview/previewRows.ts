import type { OwnCategory, OwnItem } from '../records/ownMenu';

/** A row of the preview. */
export type PreviewRow =
  | { kind: 'category-card' | 'category'; key: string; category: OwnCategory }
  | { kind: 'empty-category'; key: string }
  | { kind: 'fashion-row'; key: string; items: OwnItem[]; category: OwnCategory }
  | { kind: 'item'; key: string; item: OwnItem; category: OwnCategory };

/** What customers see of the categories. */
export const toPreview = (categories: readonly OwnCategory[]) =>
  categories.map((category) => ({
    ...category,
    items: category.items.filter(({ is_hidden }) => !is_hidden),
  }));

/** One category, or all that have something to show: as cards, or for clothes with their products. */
export function listPreviewRows(
  categories: readonly OwnCategory[],
  selected: OwnCategory | undefined,
  isFashion: boolean,
): PreviewRow[] {
  const shown = selected ? [selected] : categories.filter(({ items }) => items.length);
  if (!selected && !isFashion) {
    return shown.map((category) => ({
      kind: 'category-card',
      key: `preview-category-card-${category.key}`,
      category,
    }));
  }
  return shown.flatMap((category): PreviewRow[] => {
    const { key, items } = category;
    const head: PreviewRow = { kind: 'category', key: `preview-category-${key}`, category };
    if (!items.length) return [head, { kind: 'empty-category', key: `preview-empty-${key}` }];
    return [head, ...(isFashion ? inPairs(category) : items.map(toRow(category)))];
  });
}

const toRow = (category: OwnCategory) => (item: OwnItem) => ({
  kind: 'item' as const,
  key: `preview-item-${item.id}`,
  item,
  category,
});

/** A list of one column shows a grid of two. */
const inPairs = (category: OwnCategory) =>
  category.items.flatMap((_, i) =>
    i % 2
      ? []
      : {
          kind: 'fashion-row' as const,
          key: `preview-fashion-row-${category.key}-${i}`,
          items: category.items.slice(i, i + 2),
          category,
        },
  );

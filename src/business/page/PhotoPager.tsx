/*
 * Wraps a Rail whose pages are as wide as the frame and snap one by one. The rail runs from left
 * to right, and each page gets the app's own direction back inside it.
 */
import type { ReactElement } from 'react';

import { LanguageContext, useLanguage } from '@/kit/language';
import { Rail } from '@/kit/Rail';
import { DirectedView } from '@/platform/DirectedView';
import { useFrameSize } from '@/platform/useFrameSize';

interface Props<Item> {
  items: readonly Item[];
  renderPage: (item: Item, index: number) => ReactElement;
  initialIndex?: number;
  onIndexChange?: (index: number) => void;
}

/** Pictures to turn over, as wide as the screen: from left to right in every language. */
export function PhotoPager<Item>({ items, renderPage, ...rail }: Props<Item>) {
  // Read outside the provider below, so it is still the app's language. Taken inside a page
  // without being restored, the direction would be the rail's ltr, and Arabic or Kurdish texts
  // would be laid out wrongly.
  const language = useLanguage();
  const { width } = useFrameSize();
  return (
    <LanguageContext value={{ ...language, direction: 'ltr' }}>
      <DirectedView direction="ltr">
        <Rail
          items={items}
          keyOf={(_, index) => String(index)}
          renderItem={(item, index) => (
            <LanguageContext value={language}>
              <DirectedView direction={language.direction}>{renderPage(item, index)}</DirectedView>
            </LanguageContext>
          )}
          itemWidth={width}
          gap={0}
          inset={0}
          snap="page"
          {...rail}
        />
      </DirectedView>
    </LanguageContext>
  );
}

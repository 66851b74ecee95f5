/*
 * Fills the pager with a button for each page number that `getPages` picks, and with dots where it
 * leaves a gap. The page itself belongs to the caller: a press only reports the number, even that
 * of the current page. That one is marked by colour and, for screen readers, by `aria-current`.
 */
import { StyleSheet } from 'react-native';

import { Pager, pagerStyles, type PagerProps } from '@/core/chrome/Pager';
import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { getPages } from './pagerPages';

/** A pager with the numbers of the pages near by. */
export function BusinessesPagination({ page, lastPage, onPage }: PagerProps) {
  const text = useText();
  return (
    <Pager page={page} lastPage={lastPage} onPage={onPage}>
      {getPages(page, lastPage).map((one) =>
        one === 'gap' ? (
          <Text key={one} latin color={ZEZ_COLORS.muted}>
            ···
          </Text>
        ) : (
          <Touchable
            key={one}
            label={`${text('common.page')} ${one}`}
            aria-current={one === page ? 'page' : undefined}
            onPress={() => onPage(one)}
            style={[pagerStyles.button, one === page && styles.current]}
          >
            <Text
              latin
              weight="semiBold"
              color={one === page ? ZEZ_COLORS.card : ZEZ_COLORS.purple}
            >
              {one}
            </Text>
          </Touchable>
        ),
      )}
    </Pager>
  );
}

/**
 * Stands behind the shared button style in the array, so its background wins.
 */
const styles = StyleSheet.create({
  current: { backgroundColor: ZEZ_COLORS.purple },
});

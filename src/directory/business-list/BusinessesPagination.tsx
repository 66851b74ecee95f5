import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { BackArrow, ForwardArrow } from '@/kit/Arrows';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import { getPages } from './pagerPages';

interface Props {
  page: number;
  lastPage: number;
  onPage: (page: number) => void;
}

/** Leads through the pages of a list; a list of one page has none. */
export function BusinessesPagination({ page, lastPage, onPage }: Props) {
  const text = useText();
  const pages = getPages(page, lastPage);
  if (!pages.length) return null;
  return (
    <View role="navigation" aria-label={text('common.page')} style={styles.pager}>
      <Touchable
        label={text('common.previous')}
        disabled={page <= 1}
        onPress={() => onPage(page - 1)}
        style={[styles.button, page <= 1 && styles.off]}
      >
        <BackArrow color={ZEZ_COLORS.purple} />
      </Touchable>
      {pages.map((one) =>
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
            style={[styles.button, one === page && styles.current]}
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
      <Touchable
        label={text('common.next')}
        disabled={page >= lastPage}
        onPress={() => onPage(page + 1)}
        style={[styles.button, page >= lastPage && styles.off]}
      >
        <ForwardArrow color={ZEZ_COLORS.purple} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  pager: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingVertical: 16,
  },
  button: {
    minWidth: 40,
    height: 44,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: config.radius.small,
    backgroundColor: ZEZ_COLORS.card,
  },
  current: { backgroundColor: ZEZ_COLORS.purple },
  off: { opacity: 0.4 },
});

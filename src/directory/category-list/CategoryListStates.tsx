import type { UseInfiniteQueryResult } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Notice } from '@/kit/Notice';
import { Spinner } from '@/kit/Spinner';

interface EmptyProps {
  failed: boolean;
  searched: boolean;
  hasCity: boolean;
  onRetry: () => void;
  onCityPress: () => void;
}

/** Says why there is no business to see, and what to do about it. */
export function EmptyCategoryList({ failed, searched, hasCity, onRetry, onCityPress }: EmptyProps) {
  const text = useText();
  if (failed) {
    return (
      <Notice
        icon="solar:cloud-cross-linear"
        title={text('errors.networkError')}
        button={{ text: text('common.retry'), onPress: onRetry }}
      />
    );
  }
  const changeCity = { text: text('menus.changeCity'), onPress: onCityPress };
  if (searched) {
    return (
      <Notice icon="solar:magnifer-linear" title={text('menus.noResults')} button={changeCity} />
    );
  }
  return (
    <Notice
      icon="solar:shop-2-linear"
      title={text(hasCity ? 'menus.noBusinessesInCategoryTitle' : 'menus.selectCity')}
      text={text(hasCity ? 'menus.noBusinessesInCategoryDescription' : 'menus.citySelectFirstBody')}
      button={changeCity}
    />
  );
}

interface EndProps {
  list: Pick<UseInfiniteQueryResult, 'isFetchingNextPage' | 'hasNextPage' | 'fetchNextPage'>;
}

/** Behind the last row: more rows on their way, or to be asked for. */
export function CategoryListEnd({ list }: EndProps) {
  const text = useText();
  const { isFetchingNextPage, hasNextPage, fetchNextPage } = list;
  if (!hasNextPage) return null;
  return (
    <View style={styles.end}>
      {isFetchingNextPage ? (
        <Spinner />
      ) : (
        <Button
          kind="soft"
          text={text('menus.loadMoreBusinesses')}
          onPress={() => void fetchNextPage()}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the button, so that nothing moves when it takes the spinner's place.
  end: { minHeight: 72, justifyContent: 'center', paddingTop: 8 },
});

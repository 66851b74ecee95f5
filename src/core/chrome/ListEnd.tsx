import { StyleSheet, View } from 'react-native';

import type { PagedList } from '@/core/api/pages';
import { Button } from '@/kit/Button';
import { Spinner } from '@/kit/Spinner';

interface Props {
  list: PagedList;
  /** Asks for the next page, such as "Load more". */
  moreText: string;
}

/** Behind the last row of a list in pages: more rows on their way, or to be asked for. */
export function ListEnd({ list, moreText }: Props) {
  if (!list.hasNextPage) return null;
  return (
    <View style={styles.end}>
      {list.isFetchingNextPage ? (
        <Spinner />
      ) : (
        <Button kind="soft" text={moreText} onPress={() => void list.fetchNextPage()} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As high as the button, so that nothing moves when it takes the spinner's place.
  end: { minHeight: 72, justifyContent: 'center', paddingTop: 8 },
});

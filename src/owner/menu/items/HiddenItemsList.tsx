/*
 * Lists the hidden items of a business, with buttons to show one again or delete it. The items
 * come from useHiddenItems; a tap goes up through onUnhide or onDelete, and changes under way come
 * back down in onTheWay, looked up by id for each row. Until there is data, skeletons or a failure
 * with a retry take the whole place. Once there is data the list stays, even when a later load
 * fails.
 */
import { StyleSheet, View } from 'react-native';

import { getItemPictures } from '@/catalogue/pictures/galleries';
import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { type Currency, formatMoney } from '@/i18n/money';
import { Button } from '@/kit/Button';
import { FailureNote } from '@/kit/FailureNote';
import { IconButton } from '@/kit/IconButton';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { Photo } from '@/kit/Photo';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { FlatList } from '@/kit/scrolling';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { OwnItem } from '../records/ownMenu';
import { useHiddenItems, type ItemsOnTheWay } from '../useOwnMenu';
import { OnTheWay } from './OnTheWay';
import { RowSkeletons } from './RowSkeletons';

interface Props {
  businessId: Id;
  currency: Currency;
  /**
   * Looked up by the id as a string. True means that the item is being hidden, false that it is
   * being shown again, and no entry that nothing is under way.
   */
  onTheWay: ItemsOnTheWay;
  onUnhide: (item: OwnItem) => void;
  onDelete: (item: OwnItem) => void;
}

/** What customers don't see, to show it again with one tap. */
export function HiddenItemsList({ businessId, onTheWay, ...row }: Props) {
  const text = useText();
  const { data, isError, isFetching, refetch } = useHiddenItems(businessId);
  // The promise is dropped on purpose: how the reload goes is read from isFetching and isError.
  const reload = () => void refetch();

  // Asked before isError, so a failed reload doesn't take away a list that is already there; it
  // only adds a note to the header. An empty list counts as data too and gets the notice that
  // nothing is hidden.
  if (!data) {
    return isError ? (
      <LoadFailure title={text('menuManagement.hiddenLoadError')} onRetry={reload} />
    ) : (
      <RowSkeletons />
    );
  }
  // Eight rows are drawn at first and up to eight more per batch. A windowSize of 5 keeps about
  // two screens of rows above and two below the visible one.
  return (
    <FlatList
      data={data}
      keyExtractor={({ id }) => String(id)}
      initialNumToRender={8}
      maxToRenderPerBatch={8}
      windowSize={5}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <View style={{ gap: 8 }}>
          <SectionHead icon="solar:eye-closed-linear" title={text('menuManagement.hiddenItems')}>
            <Row>
              <Pill text={String(data.length)} />
            </Row>
            <IconButton
              icon="solar:refresh-linear"
              label={text('menuManagement.refresh')}
              busy={isFetching}
              onPress={reload}
            />
          </SectionHead>
          {isError ? (
            <FailureNote text={text('menuManagement.hiddenLoadError')} onRetry={reload} />
          ) : null}
        </View>
      }
      ListEmptyComponent={
        <Notice
          icon="solar:check-circle-linear"
          title={text('menuManagement.noHiddenItems')}
          text={text('menuManagement.noHiddenItemsDesc')}
        />
      }
      renderItem={({ item }) => (
        <HiddenItemRow {...row} item={item} isBeingHidden={onTheWay.get(String(item.id))} />
      )}
    />
  );
}

/**
 * Picks what the list hands through untouched in `row`, so these types are kept in one place.
 */
interface RowProps extends Pick<Props, 'currency' | 'onUnhide' | 'onDelete'> {
  item: OwnItem;
  /** False while it is being shown again. */
  isBeingHidden?: boolean;
}

/**
 * At rest isBeingHidden is undefined, not false: false already means that the item is being shown
 * again. The busy button and the status line therefore compare with undefined; a plain truth test
 * would miss the very change that this list starts.
 */
function HiddenItemRow({ item, currency, isBeingHidden, onUnhide, onDelete }: RowProps) {
  const text = useText();
  const { locale } = useLocale();
  // Also goes into the label of the delete button, which is only an icon and would otherwise sound
  // the same in each row.
  const name = item.name[locale] || text('menuManagement.product');
  // The price is final_price if there is one, or else price: 9000 with a final_price of null shows
  // 9000, while a final_price of 0 stays 0.
  return (
    <View style={styles.row}>
      <Photo
        source={getItemPictures(item).thumbnail}
        emoji={item.icon}
        icon="solar:eye-closed-linear"
        style={styles.photo}
      />
      <View style={{ flex: 1 }}>
        <Text anyLanguage weight="semiBold" numberOfLines={1}>
          {name}
        </Text>
        <Row>
          <Text latin size={13} color={ZEZ_COLORS.purple}>
            {formatMoney(item.final_price ?? item.price, currency)}
          </Text>
        </Row>
        {isBeingHidden === undefined ? null : <OnTheWay hidden={isBeingHidden} />}
      </View>
      <Button
        kind="soft"
        icon="solar:eye-linear"
        text={text('menuManagement.activate')}
        busy={isBeingHidden !== undefined}
        onPress={() => onUnhide(item)}
        style={{ paddingHorizontal: 14 }}
      />
      <IconButton
        icon="solar:trash-bin-minimalistic-linear"
        label={`${text('menuManagement.delete')}: ${name}`}
        size={20}
        color={ZEZ_COLORS.danger}
        onPress={() => onDelete(item)}
        style={{ marginEnd: -8 }}
      />
    </View>
  );
}

/**
 * config.row is spread first, so the entries after it win where both set the same key.
 */
const styles = StyleSheet.create({
  list: { gap: 10, paddingHorizontal: 16, paddingBottom: 24 },
  row: {
    ...config.row,
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderRadius: config.radius.medium,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
  photo: {
    width: 52,
    height: 52,
    borderRadius: config.radius.small,
    backgroundColor: config.colors.warningSoft,
  },
});

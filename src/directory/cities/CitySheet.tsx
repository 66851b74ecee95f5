import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { provincesQuery } from '@/core/api/provinces';
import { BackButton } from '@/core/navigation/BackButton';
import type { City, Province } from '@/core/records/business';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { CloseButton } from '@/kit/CloseButton';
import { FailureNote } from '@/kit/FailureNote';
import { ForwardArrow } from '@/kit/ForwardArrow';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Sheet } from '@/kit/Sheet';
import { Spinner } from '@/kit/Spinner';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { useFrameSize } from '@/platform/useFrameSize';

interface Props {
  open: boolean;
  city: City | null;
  /** Gets none for all cities. */
  onPick: (city: City | null) => void;
  onClose: () => void;
}

/** The choice of a city: first its province, then the city itself. */
export function CitySheet({ open, city, onPick, onClose }: Props) {
  const text = useText();
  const { height } = useFrameSize();
  return (
    <Sheet
      open={open}
      onClose={onClose}
      label={text('menus.selectCity')}
      position="bottom"
      maxHeight={height * 0.76}
    >
      <Steps city={city} onPick={onPick} onClose={onClose} />
    </Sheet>
  );
}

/** Begins anew each time that the sheet opens. */
function Steps({ city, onPick, onClose }: Omit<Props, 'open'>) {
  const text = useText();
  const { locale } = useLocale();
  const { data: provinces = [], isLoading, isError, refetch } = useQuery(provincesQuery);
  const [province, setProvince] = useState<Province | null>(null);

  return (
    <>
      <Row style={styles.head}>
        <View style={styles.corner}>
          {province ? <BackButton onPress={() => setProvince(null)} /> : null}
        </View>
        <View style={styles.titles}>
          <Text preset="heading" role="heading" numberOfLines={1}>
            {province ? getCityDisplayName(province, locale) : text('menus.selectCity')}
          </Text>
          <Text preset="caption" numberOfLines={1}>
            {getCityDisplayName(city, locale) || text('menus.currentCity')}
          </Text>
        </View>
        <CloseButton label={text('common.close')} onPress={onClose} />
      </Row>
      <ScrollView contentContainerStyle={styles.rows}>
        {province ? (
          province.cities?.map((one) => (
            <PlaceRow
              key={one.id}
              icon="solar:map-point-linear"
              name={getCityDisplayName(one, locale)}
              chosen={!!city && String(one.id) === String(city.id)}
              onPress={() => onPick(one)}
            />
          ))
        ) : (
          <>
            <PlaceRow
              icon="solar:global-linear"
              name={text('menus.allCities')}
              onPress={() => onPick(null)}
            />
            {provinces.map((one) => (
              <PlaceRow
                key={one.id}
                leadsOn
                icon="solar:map-point-linear"
                name={getCityDisplayName(one, locale)}
                onPress={() => setProvince(one)}
              />
            ))}
            {isLoading ? <Spinner /> : null}
            {isError && !provinces.length ? (
              <FailureNote
                text={text('errors.networkError')}
                button={{ text: text('common.retry'), onPress: () => void refetch() }}
              />
            ) : null}
          </>
        )}
      </ScrollView>
    </>
  );
}

interface PlaceRowProps {
  icon: string;
  name: string;
  /** For what can be chosen itself. */
  chosen?: boolean;
  /** A province leads to its cities. */
  leadsOn?: boolean;
  onPress: () => void;
}

function PlaceRow({ icon, name, chosen, leadsOn, onPress }: PlaceRowProps) {
  return (
    <Touchable
      role={chosen === undefined ? 'button' : 'radio'}
      aria-checked={chosen}
      onPress={onPress}
      style={[styles.row, chosen && styles.chosenRow]}
    >
      <View style={[styles.mark, chosen && styles.chosenMark]}>
        <Icon
          icon={chosen ? 'material-symbols:check-small-rounded' : icon}
          width={18}
          color={chosen ? ZEZ_COLORS.card : ZEZ_COLORS.purple}
        />
      </View>
      <Text weight="medium" numberOfLines={1} style={{ flex: 1 }}>
        {name}
      </Text>
      {leadsOn ? <ForwardArrow color={ZEZ_COLORS.muted} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  head: { padding: 8, borderBottomWidth: 1, borderBottomColor: ZEZ_COLORS.border },
  corner: { width: 44, alignItems: 'center' },
  titles: { flex: 1, alignItems: 'center' },
  rows: { padding: 16, gap: 8 },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: 'transparent',
    backgroundColor: ZEZ_COLORS.background,
  },
  chosenRow: { borderColor: ZEZ_COLORS.purple, backgroundColor: '#F4EEF9' },
  mark: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  chosenMark: { backgroundColor: ZEZ_COLORS.purple },
});

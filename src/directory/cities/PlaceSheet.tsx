/*
 * Shows a bottom sheet with two steps: the provinces, then the cities of the one that was pressed.
 * The provinces come from a shared query, and the pressed one is kept in local state that decides
 * which step is drawn. The caller draws the cities through `renderCities` and can add parts above
 * the places and below them, so sheets for one city and for several share the same walk.
 */
import { useQuery } from '@tanstack/react-query';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { provincesQuery } from '@/core/api/provinces';
import { BackButton } from '@/core/navigation/BackButton';
import type { City, Province } from '@/core/records/city';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { CloseButton } from '@/kit/CloseButton';
import { FailureNote } from '@/kit/FailureNote';
import { Row } from '@/kit/Row';
import { ScrollView } from '@/kit/scrolling';
import { Sheet } from '@/kit/Sheet';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import { PlaceRow } from './PlaceRow';

interface Props extends StepsProps {
  open: boolean;
  /** For screen readers. */
  label: string;
  /** Below the places. */
  foot?: ReactNode;
}

/** A sheet that leads to a city through its province. Each opening begins with the provinces. */
export function PlaceSheet({ open, label, foot, ...steps }: Props) {
  // Caps the sheet at 76% of the frame: 608 of 800 points. Longer lists scroll inside it.
  const { height } = useFrameSize();
  return (
    <Sheet
      open={open}
      onClose={steps.onClose}
      label={label}
      position="bottom"
      maxHeight={height * 0.76}
    >
      <PlaceSteps {...steps} />
      {foot}
    </Sheet>
  );
}

interface StepsProps {
  /** Above the provinces; their cities stand below the province's name. */
  title: string;
  /**
   * Stays below the heading in both steps, also when that is a province's name.
   */
  subtitle?: string;
  /** Between the head and the places. */
  top?: ReactNode;
  /** Above the provinces, among their rows. */
  allCities?: ReactNode;
  /**
   * Called only once a province is open, with that province's cities alone. The second argument
   * closes the province again, for callers that want a row for it besides the back button in the
   * head.
   */
  renderCities: (cities: readonly City[], backToProvinces: () => void) => ReactNode;
  onClose: () => void;
}

/**
 * Holds the open province here, inside the sheet's content, and not in PlaceSheet: the state is
 * gone as soon as that content is unmounted, whereas PlaceSheet itself can stay mounted while
 * closed.
 */
function PlaceSteps({ title, subtitle, top, allCities, renderCities, onClose }: StepsProps) {
  const text = useText();
  const { locale } = useLocale();
  // The empty list stands in until the provinces are there, so the rows below need no check of
  // their own.
  const { data: provinces = [], isLoading, isError, refetch } = useQuery(provincesQuery);
  // Keeps the province itself, not its id, so the cities on show stay the same if the query brings
  // new provinces meanwhile.
  const [province, setProvince] = useState<Province | null>(null);
  const backToProvinces = () => setProvince(null);

  // The row for all cities is there while the provinces load and even if they fail. Placeholders
  // show only during a load without earlier data. A failed refresh keeps the known provinces in
  // place, and the failure note appears only when there are none to show.
  return (
    <>
      <Row style={styles.head}>
        <View style={styles.corner}>
          {province ? <BackButton onPress={backToProvinces} /> : null}
        </View>
        <View style={styles.titles}>
          <Text preset="heading" role="heading" numberOfLines={2}>
            {province ? getCityDisplayName(province, locale) : title}
          </Text>
          {subtitle ? (
            <Text preset="caption" numberOfLines={1}>
              {subtitle}
            </Text>
          ) : null}
        </View>
        <CloseButton label={text('common.close')} onPress={onClose} />
      </Row>
      {top}
      <ScrollView contentContainerStyle={styles.rows}>
        {province ? (
          renderCities(province.cities, backToProvinces)
        ) : (
          <>
            {allCities}
            {provinces.map((one) => (
              <PlaceRow
                key={one.id}
                leadsOn
                name={getCityDisplayName(one, locale)}
                onPress={() => setProvince(one)}
              />
            ))}
            {isLoading
              ? Array.from({ length: 6 }, (_, i) => (
                  <Skeleton key={i} width="100%" height={52} radius={config.radius.medium} />
                ))
              : null}
            {isError && !provinces.length ? (
              <FailureNote text={text('errors.networkError')} onRetry={refetch} />
            ) : null}
          </>
        )}
      </ScrollView>
    </>
  );
}

/**
 * The corner keeps its width when it is empty, so the heading doesn't jump when the back button
 * comes and goes. `top` isn't among these scrolling rows and stays in view.
 */
const styles = StyleSheet.create({
  head: { padding: 8, borderBottomWidth: 1, borderBottomColor: ZEZ_COLORS.border },
  corner: { width: 44, alignItems: 'center' },
  titles: { flex: 1, alignItems: 'center' },
  rows: { padding: 16, gap: 8 },
});

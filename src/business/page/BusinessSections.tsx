/*
 * Renders the body of the business page as a run of sections, from the menu card down to the
 * reviews. Each section but the reviews depends on the business having something for it. The
 * sections come as a fragment, so they become direct children of the page's sheet and take their
 * spacing from it. One of them also reports its position, which the page uses as the target of its
 * contact button.
 */
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { partsOfPlace } from '@/core/records/cityName';
import type { TravelEstimate } from '@/core/records/travelEstimate';
import { commaIn } from '@/i18n/comma';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { BusinessProfile } from '../record/businessProfile';
import { Reviews } from '../reviews/Reviews';
import { ContactRows } from './ContactRows';
import { Directions } from './Directions';
import { PageSection } from './PageSection';
import { PlaceMap } from './PlaceMap';
import { SocialTiles } from './SocialTiles';
import { ViewMenuCard } from './ViewMenuCard';
import type { WaysToContact } from './waysToContact';
import { WorkSamples } from './WorkSamples';

/** The space beside all that stands on the page. */
export const PAGE_INSET = 16;

interface Props {
  /**
   * The reviews go by this id; the menu card uses it only where the record has no id of its own.
   */
  pageId: string;
  business: BusinessProfile;
  /**
   * Worked out once by the page, so its contact button and these sections go by the same answer.
   */
  ways: WaysToContact;
  distance?: TravelEstimate;
  /** Told where the contacts begin. */
  onContactsLayout: (top: number) => void;
}

/** All that a business tells of itself. What it doesn't tell leaves no gap. */
export function BusinessSections({ pageId, business, ways, distance, onContactsLayout }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { prices, portfolio, position } = business;
  // Only the current locale is asked, and an empty text drops the section.
  const description = business.description[locale];
  // WhatsApp and Instagram have no rows of their own; they appear only among the social tiles.
  const hasContactRows = ways.phones.length > 0 || !!ways.website;
  // The y of a layout event counts from the parent. Another view wrapped around these sections
  // would shift its origin and send the contact button to the wrong place.
  const noteTop = ({ nativeEvent }: LayoutChangeEvent) => onContactsLayout(nativeEvent.layout.y);
  // At most one section gets noteTop, so two reports can't overwrite each other. With a website
  // both contact sections show and the rows report; with WhatsApp alone there are no rows and the
  // social tiles report. The discount pill needs a single price above zero: discounts of 0, 0 and
  // 15 bring it up. Directions and map hang on the same position, so they come and go together.
  return (
    <>
      {business.has_menu ? (
        <ViewMenuCard business={business} businessId={business.id ?? pageId} />
      ) : null}
      {prices.length ? (
        <PageSection
          title={text('businessPage.services')}
          count={prices.length}
          after={
            prices.some(({ discount }) => discount > 0) ? (
              <Pill tone="danger" text={text('businessPage.specialDiscount')} />
            ) : null
          }
        >
          <Row style={styles.wrapped}>
            {prices.map(({ service_name }, i) => (
              <Text anyLanguage key={i} size={13} weight="medium" style={styles.service}>
                {service_name[locale]}
              </Text>
            ))}
          </Row>
        </PageSection>
      ) : null}
      <Address business={business} />
      {hasContactRows ? (
        <PageSection
          icon="solar:phone-linear"
          title={text('businessPage.contact')}
          onLayout={noteTop}
        >
          <ContactRows {...ways} />
        </PageSection>
      ) : null}
      {description ? (
        <PageSection title={text('businessPage.description')}>
          <Text anyLanguage>{description}</Text>
        </PageSection>
      ) : null}
      {portfolio.length ? (
        <PageSection title={text('businessPage.workExamples')}>
          <WorkSamples samples={portfolio} inset={PAGE_INSET} />
        </PageSection>
      ) : null}
      {position ? (
        <PageSection title={text('businessPage.navigation')}>
          <Directions position={position} distance={distance} />
        </PageSection>
      ) : null}
      {ways.instagram || ways.whatsapp || ways.website ? (
        <PageSection
          title={text('businessPage.socialNetworks')}
          onLayout={hasContactRows ? undefined : noteTop}
        >
          <SocialTiles {...ways} />
        </PageSection>
      ) : null}
      {position ? (
        <PageSection icon="solar:map-point-linear" title={text('businessPage.map')}>
          <PlaceMap position={position} label={text('businessPage.map')} />
        </PageSection>
      ) : null}
      <PageSection icon="solar:star-linear" title={text('businessPage.reviews')}>
        <Reviews businessId={pageId} />
      </PageSection>
    </>
  );
}

/** Where it is, as its owner writes it, and as the map calls the place. */
function Address({ business }: { business: BusinessProfile }) {
  const { locale } = useLocale();
  const { province_name, city_name, address, map_address } = business;
  // The address decides for the whole block: without one in this locale, the province, the city
  // and the map's own wording stay away too.
  if (!address[locale]) return null;
  // The parts are joined with the locale's comma and a space.
  const parts = partsOfPlace(province_name[locale], city_name[locale], address[locale]);
  return (
    <Row gap={12} align="flex-start">
      <Icon icon="solar:map-point-linear" width={22} color={ZEZ_COLORS.purple} />
      <View style={styles.words}>
        <Text anyLanguage>{parts.join(`${commaIn(locale)} `)}</Text>
        {map_address[locale] ? (
          <Text anyLanguage preset="caption">
            {map_address[locale]}
          </Text>
        ) : null}
      </View>
    </Row>
  );
}

/**
 * The service names are Text with a background of their own; hiding the overflow keeps it inside
 * the round corners.
 */
const styles = StyleSheet.create({
  wrapped: { flexWrap: 'wrap' },
  service: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: config.radius.round,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.softPurple,
  },
  words: { flex: 1, gap: 2 },
});

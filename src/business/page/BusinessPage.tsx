/*
 * Puts the loaded page together: photos or a coloured band on top, a rounded sheet with head and
 * sections drawn over their lower edge, and a bar and a photo viewer outside the scrolling part.
 * Follow and share state is made here and handed down, so that the parts using it agree. The
 * sections report where the contacts begin, and the contact button scrolls there.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { TravelEstimate } from '@/core/records/travelEstimate';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Gradient } from '@/kit/Gradient';
import { Photo } from '@/kit/Photo';
import { ScrollView } from '@/kit/scrolling';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { useFrameSize } from '@/platform/useFrameSize';

import type { BusinessProfile } from '../record/businessProfile';
import { BusinessHead } from './BusinessHead';
import { BusinessSections, PAGE_INSET } from './BusinessSections';
import { HeadActions } from './HeadActions';
import { BAR_HEIGHT, PageBar } from './PageBar';
import { PhotoStrip, STRIP_HEIGHT } from './PhotoStrip';
import { PhotoViewer } from './PhotoViewer';
import { RatingRow } from './RatingRow';
import { useFollow } from './useFollow';
import { useShare } from './useShare';
import { getWaysToContact } from './waysToContact';

interface Props {
  /** The id that the page was opened with. */
  pageId: string;
  business: BusinessProfile;
  distance?: TravelEstimate;
}

/** How much of the photos the sheet below them covers, as far down as its corners are round. */
const OVERLAP = 24;

export function BusinessPage({ pageId, business, distance }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { width } = useFrameSize();
  const { bottom } = useSafeAreaInsets();
  // Made once for both the head's buttons and the bar; a second call in either could let them
  // drift apart.
  const follow = useFollow(pageId, business.id);
  const share = useShare(pageId, business);
  // The index of the photo in the viewer, or null while it is closed. Zero is the first photo, so
  // it mustn't be tested for truth.
  const [opened, setOpened] = useState<number | null>(null);
  const [isScrolled, setScrolled] = useState(false);
  const scroller = useRef<ScrollView>(null);
  // Measured from the top of the sheet. A ref is enough, since it is read on a press and a change
  // needs no new render.
  const contactsTop = useRef(0);

  const { gallery } = business;
  const hasPhotos = gallery.length > 0;
  const ways = getWaysToContact(business);
  // Any one way is enough. Without one, the head gets no onContact handler.
  const isReachable = ways.phones.length || ways.website || ways.whatsapp || ways.instagram;
  // Where the sheet begins in the scrolled content. Without photos the band is OVERLAP taller than
  // the bar and the sheet is pulled up by as much, which leaves BAR_HEIGHT.
  const sheetTop = hasPhotos ? STRIP_HEIGHT - OVERLAP : BAR_HEIGHT;
  // Stops with the contacts 20 below the bar, which would otherwise cover them. Without photos
  // sheetTop and BAR_HEIGHT cancel out, so contacts at 300 scroll to 280.
  const showContacts = () =>
    scroller.current?.scrollTo({ y: sheetTop + contactsTop.current - BAR_HEIGHT - 20 });

  // The bar changes its look once the sheet's top has scrolled past the top of the screen. In the
  // viewer a photo is fitted whole into a box measured from the frame: a width of 400 gives 368 by
  // 320.
  return (
    <>
      <ScrollView
        ref={scroller}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setScrolled(nativeEvent.contentOffset.y > sheetTop)}
        contentContainerStyle={{ paddingBottom: bottom + 100 }}
      >
        {hasPhotos ? (
          <PhotoStrip photos={gallery} onOpen={setOpened} />
        ) : (
          <Gradient colors={[ZEZ_COLORS.purple, ZEZ_COLORS.deepPurple]} style={styles.band} />
        )}
        <View style={styles.sheet}>
          <View style={styles.head}>
            <BusinessHead business={business} />
            <HeadActions
              business={business}
              follow={follow}
              onContact={isReachable ? showContacts : undefined}
            />
            <RatingRow pageId={pageId} business={business} />
          </View>
          <BusinessSections
            pageId={pageId}
            business={business}
            ways={ways}
            distance={distance}
            onContactsLayout={(top) => (contactsTop.current = top)}
          />
        </View>
      </ScrollView>
      <PageBar
        name={business.name[locale]}
        isScrolled={isScrolled}
        hasPhotos={hasPhotos}
        follow={follow}
        share={share}
      />
      <PhotoViewer
        items={gallery}
        opened={opened}
        onClose={() => setOpened(null)}
        label={text('businessPage.photo')}
        renderPage={(photo) => (
          <Photo
            source={photo}
            fit="contain"
            style={[styles.photo, { width: width - 32, height: width * 0.8 }]}
          />
        )}
      />
    </>
  );
}

/**
 * The negative margin and the round corners share OVERLAP with sheetTop; changing one alone would
 * put the scroll target off.
 */
const styles = StyleSheet.create({
  band: { height: BAR_HEIGHT + OVERLAP },
  sheet: {
    gap: 28,
    marginTop: -OVERLAP,
    paddingHorizontal: PAGE_INSET,
    paddingTop: 20,
    borderTopStartRadius: OVERLAP,
    borderTopEndRadius: OVERLAP,
    backgroundColor: ZEZ_COLORS.card,
  },
  head: { gap: 16 },
  photo: {
    alignSelf: 'center',
    borderRadius: config.radius.medium,
    backgroundColor: 'transparent',
  },
});

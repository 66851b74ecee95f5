/*
 * Holds the whole description of a hotel and shows one tab of it at a time. The details, rooms,
 * photos and amenities live here, go down to the forms as props and come back through onChange.
 * Since this state sits above the tabs, switching unmounts a form without losing what it has
 * reported; whatever a form keeps only for itself goes with it.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { safeGoBack } from '@/core/navigation/safeGoBack';
import { AboveKeyboard } from '@/kit/AboveKeyboard';
import { Icon } from '@/kit/Icon';
import { IconButton } from '@/kit/IconButton';
import { LanguageContext } from '@/kit/language';
import { Row } from '@/kit/Row';
import { Screen } from '@/kit/Screen';
import { ScrollView } from '@/kit/scrolling';
import { ScrollRow } from '@/kit/ScrollRow';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';
import { showDialog } from '@/platform/dialogs';

import { AmenitiesEditor } from './AmenitiesEditor';
import { GalleryManager } from './GalleryManager';
import { HOTEL_COLORS, MainButton } from './hotelControls';
import { HotelInfo, HotelPolicies, type HotelDetails } from './HotelDetailsForms';
import type { HotelPhoto, HotelRoomType } from './hotelRecords';
import { RoomManager } from './RoomManager';

/**
 * The order here is the order on the screen, and the keys give the tab state its type. A new tab
 * also needs its own branch in the ScrollView below, or choosing it would show an empty page.
 */
const TABS = [
  { key: 'info', label: 'Info', icon: 'solar:document-text-linear' },
  { key: 'rooms', label: 'Rooms', icon: 'solar:bed-linear' },
  { key: 'gallery', label: 'Gallery', icon: 'solar:gallery-wide-linear' },
  { key: 'amenities', label: 'Amenities', icon: 'solar:star-shine-linear' },
  { key: 'policies', label: 'Policies', icon: 'solar:shield-check-linear' },
] as const;

interface Props {
  /**
   * Only these three details can be given from outside; the others start from the constants below.
   */
  business?: Partial<Pick<HotelDetails, 'tagline' | 'description' | 'stars'>>;
}

/** Describes a hotel. It is in English only, and keeps what is entered while it is open. */
export default function HotelManagementScreen({ business }: Props) {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const [tab, setTab] = useState<(typeof TABS)[number]['key']>('info');
  // Read once, when the screen mounts, so a later change of business does not reach the fields.
  // Using || instead of ?? gives the default to empty values as well: stars of 0 become 5, just as
  // missing ones do.
  const [details, setDetails] = useState<HotelDetails>({
    tagline: business?.tagline || 'Luxury stay in the heart of Erbil',
    description: business?.description || '',
    stars: business?.stars || 5,
    checkIn: '14:00',
    checkOut: '12:00',
    cancellation: 'Free cancellation up to 24h before check-in',
    children: 'Children of all ages are welcome',
    pets: false,
    smoking: false,
  });
  // These setters are passed to the editors directly, because each reports its whole new list. The
  // details need updateInfo in between, as their forms send only the changed field.
  const [rooms, setRooms] = useState<HotelRoomType[]>([]);
  const [photos, setPhotos] = useState<HotelPhoto[]>([]);
  // These are chosen at the start whatever business holds. Each must equal a key in
  // HOTEL_AMENITIES to light up its chip.
  const [amenities, setAmenities] = useState<string[]>([
    'wifi',
    'pool',
    'parking',
    'restaurant',
    'ac',
    'breakfast',
  ]);
  // The change is laid over a copy of the details: pets: true replaces that field and keeps the
  // other eight.
  const updateInfo = (changed: Partial<HotelDetails>) => setDetails({ ...details, ...changed });
  const save = () =>
    showDialog({
      title: 'Saved ✅',
      text: 'Hotel settings saved successfully!',
      buttons: [{ text: 'OK' }],
    });

  // The context sets English and left-to-right for what is drawn below, to go with the labels
  // written here in English. The button at the bottom floats over the scrolled content, so the
  // content is padded to clear it: with an inset of 34, the button sits 50 above the edge while
  // the content ends 134 above it.
  return (
    <LanguageContext value={{ language: 'en', direction: 'ltr' }}>
      <Screen background="#F9FAFB">
        <Row style={styles.head}>
          <IconButton
            icon="solar:arrow-left-linear"
            label="Back"
            color={ZEZ_COLORS.card}
            onPress={() => safeGoBack(navigation)}
          />
          <Text
            preset="heading"
            role="heading"
            color={ZEZ_COLORS.card}
            align="center"
            style={styles.title}
          >
            Hotel Management
          </Text>
          <Touchable onPress={save} style={styles.save}>
            <Text preset="label" color={ZEZ_COLORS.card}>
              Save
            </Text>
          </Touchable>
        </Row>
        <View role="radiogroup" aria-label="Hotel Management" style={styles.tabs}>
          <ScrollRow shown={TABS.findIndex(({ key }) => key === tab)}>
            {TABS.map(({ key, label, icon }) => {
              // Exactly one tab is active, as the state can only hold a key from TABS. They are
              // announced as radio buttons in one group, and ScrollRow is given the index of the
              // active one, such as 2 for gallery.
              const active = key === tab;
              const color = active ? ZEZ_COLORS.card : ZEZ_COLORS.muted;
              return (
                <Touchable
                  key={key}
                  role="radio"
                  aria-checked={active}
                  onPress={() => setTab(key)}
                  style={[styles.tab, active && styles.active]}
                >
                  <Icon icon={icon} width={18} color={color} />
                  <Text size={13} weight={active ? 'bold' : 'regular'} color={color}>
                    {label}
                  </Text>
                </Touchable>
              );
            })}
          </ScrollRow>
        </View>
        <AboveKeyboard>
          <ScrollView contentContainerStyle={{ padding: 16, paddingBottom: bottom + 100 }}>
            {tab === 'info' ? <HotelInfo details={details} onChange={updateInfo} /> : null}
            {tab === 'rooms' ? <RoomManager rooms={rooms} onChange={setRooms} /> : null}
            {tab === 'gallery' ? <GalleryManager images={photos} onChange={setPhotos} /> : null}
            {tab === 'amenities' ? (
              <AmenitiesEditor selected={amenities} onChange={setAmenities} />
            ) : null}
            {tab === 'policies' ? <HotelPolicies details={details} onChange={updateInfo} /> : null}
          </ScrollView>
          <MainButton
            icon="solar:diskette-bold"
            text="Save All Changes"
            onPress={save}
            style={[styles.saveAll, { bottom: bottom + 16 }]}
          />
        </AboveKeyboard>
      </Screen>
    </LanguageContext>
  );
}

/**
 * Both tab and active set a background, so active has to come later in the style array to win.
 */
const styles = StyleSheet.create({
  head: { minHeight: 56, paddingHorizontal: 8, backgroundColor: HOTEL_COLORS.main },
  title: { flex: 1 },
  save: { minWidth: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  tabs: { paddingVertical: 8, backgroundColor: ZEZ_COLORS.card },
  tab: {
    minHeight: 44,
    ...config.row,
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: config.radius.round,
    backgroundColor: config.colors.grey,
  },
  active: { backgroundColor: HOTEL_COLORS.main },
  saveAll: { position: 'absolute', start: 16, end: 16, ...config.shadow.raised },
});

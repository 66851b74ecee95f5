/*
 * Lists the businesses of an owner as cards, one of which can be picked. A press gives the id of
 * its business to `onSelect`, and no choice is kept here. Each card reads the approval state of
 * its business and shows either a label for managing the menu or a hint that this comes after
 * approval.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Photo } from '@/kit/Photo';
import { Pill } from '@/kit/Pill';
import { ScrollView } from '@/kit/scrolling';
import { SectionHead } from '@/kit/SectionHead';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

import type { OwnBusiness } from '../../ownBusiness';
import { getBusinessApprovalState } from '../records/approval';
import { getBusinessSelectorImage } from '../records/businessPicture';

interface Props {
  businesses: readonly OwnBusiness[];
  /**
   * Gets the id as a string, the form in which the screen keeps and compares its choice.
   * Businesses without an id get no card, as there would be nothing to pass.
   */
  onSelect: (id: string) => void;
}

/** For an owner of several businesses: whose menu it shall be. */
export function BusinessSelector({ businesses, onSelect }: Props) {
  const text = useText();
  return (
    <ScrollView contentContainerStyle={styles.list}>
      <SectionHead
        icon="solar:buildings-2-linear"
        title={text('menuManagement.selectBusinessTitle')}
        subtitle={text('menuManagement.selectBusinessMenuHint')}
      />
      {businesses.map((business) =>
        business.id ? (
          <BusinessCard
            key={business.id}
            business={business}
            onPress={() => onSelect(String(business.id))}
          />
        ) : null,
      )}
    </ScrollView>
  );
}

/**
 * The whole card takes the press, whatever the state: a business that is not approved can be
 * chosen too, and the screen then shows `LockedMenu`. The label for managing is a plain `View`
 * that looks like a button and has no press of its own.
 */
function BusinessCard({ business, onPress }: { business: OwnBusiness; onPress: () => void }) {
  const text = useText();
  const { locale } = useLocale();
  // The test for 'approved' in the JSX narrows this to the keys of `STATE_TEXTS`, so the lookup
  // there compiles. Of these, 'pending' is drawn as a warning and the other as a danger.
  const state = getBusinessApprovalState(business);
  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Photo
        source={getBusinessSelectorImage(business)}
        icon="solar:shop-linear"
        style={styles.photo}
      />
      <View style={{ flex: 1, gap: 4 }}>
        <Text anyLanguage weight="semiBold" numberOfLines={2}>
          {business.name[locale] || text('menuManagement.unnamedBusiness')}
        </Text>
        <Text preset="caption">
          {text('menuManagement.businessId')}: #{business.id}
        </Text>
        {state === 'approved' ? (
          <>
            <Pill text={text('menuManagement.approved')} />
            <View style={styles.manage}>
              <Text size={13} weight="semiBold" color={ZEZ_COLORS.card}>
                {text('menuManagement.manageMenu')}
              </Text>
            </View>
          </>
        ) : (
          <>
            <Pill
              tone={state === 'pending' ? 'warning' : 'danger'}
              text={text(STATE_TEXTS[state])}
            />
            <Text preset="caption">{text('menuManagement.menuManagementAfterApproval')}</Text>
          </>
        )}
      </View>
    </Touchable>
  );
}

/**
 * Shared with `LockedMenu`, so that card and notice name a state alike. It has no entry for
 * 'approved', which must be ruled out before a lookup; a further state that locks the menu needs
 * its text here.
 */
export const STATE_TEXTS = {
  pending: 'menuManagement.businessPendingApproval',
  rejected: 'menuManagement.businessRejected',
} as const;

const styles = StyleSheet.create({
  list: { gap: 12, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  card: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: config.radius.large,
    borderColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
  photo: { width: 64, height: 64, borderRadius: config.radius.medium },
  manage: {
    alignSelf: 'flex-end',
    marginTop: 4,
    paddingHorizontal: 16,
    paddingVertical: 6,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.purple,
  },
});

/*
 * Shows one business that is either refused or, in every other case, taken as waiting: is_rejected
 * alone picks the colours, icon, heading and text. The caller therefore has to pass only a
 * business in one of these two states, as DashboardScreen does through findJudged. Only a refused
 * one gets the button, which opens NewBusiness with the id of this business.
 */
import { StyleSheet, View } from 'react-native';

import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { IconTile } from '@/kit/IconTile';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { OwnBusiness } from '../../ownBusiness';
import { usePanelNavigation } from '../usePanelNavigation';

/** What has become of a registration: it waits for Ziruzi, or was refused and can be sent again. */
export function ApprovalStateCard({ business }: { business: OwnBusiness }) {
  const text = useText();
  const { locale } = useLocale();
  const navigation = usePanelNavigation();
  // Three of these may be missing or empty and have a way out below: a name that is empty in the
  // current locale becomes the text for an unnamed business, a missing id drops its pill, and a
  // missing reason gives way to a general sentence.
  const { id, name, is_rejected, rejection_reason } = business;
  return (
    <View style={[styles.card, is_rejected && styles.rejected]}>
      <Row gap={12} align="flex-start">
        <IconTile
          icon={is_rejected ? 'solar:close-circle-linear' : 'solar:clock-circle-linear'}
          color={ZEZ_COLORS.card}
          background={is_rejected ? ZEZ_COLORS.danger : config.colors.warning}
        />
        <View style={styles.texts}>
          <Text preset="heading" role="heading">
            {text(is_rejected ? 'dashboard.businessRejected' : 'dashboard.awaitingAdminReview')}
          </Text>
          <Row style={{ flexWrap: 'wrap' }}>
            <Text anyLanguage preset="label">
              {name[locale] || text('dashboard.unnamedBusiness')}
            </Text>
            {id ? <Pill text={`${text('dashboard.businessId')}: #${id}`} tone="neutral" /> : null}
          </Row>
          <Text anyLanguage={!!rejection_reason} size={14}>
            {is_rejected
              ? rejection_reason || text('dashboard.rejectionReasonUnavailable')
              : text('dashboard.pendingApprovalDescription')}
          </Text>
        </View>
      </Row>
      {is_rejected ? (
        <Button
          icon="solar:pen-new-square-linear"
          text={text('dashboard.editAndResubmit')}
          onPress={() => navigation.navigate('NewBusiness', { businessId: id })}
        />
      ) : null}
    </View>
  );
}

/**
 * The styles of rejected come after those of card in the style array, so they replace just the two
 * colours and keep the spacing and border width.
 */
const styles = StyleSheet.create({
  card: {
    gap: 12,
    padding: 16,
    borderWidth: 1,
    borderRadius: config.radius.large,
    borderColor: config.colors.warningBorder,
    backgroundColor: config.colors.warningSoft,
  },
  rejected: {
    borderColor: config.colors.dangerBorder,
    backgroundColor: config.colors.dangerSoft,
  },
  texts: { flex: 1, gap: 6 },
});

/*
 * Shows the terms of settlement from the account's summary: billing type, commission, cycle and
 * currency. An account without a profile gets a line of text in their place, while the business's
 * name stays in the heading.
 */
import { useText } from '@/i18n/LocaleProvider';
import { Section } from '@/kit/Section';
import { Text } from '@/kit/Text';

import type { AccountingSummary } from './accountingRecords';
import { Metric, Metrics } from './Metric';

/** On which terms Ziruzi settles with the business. */
export function AccountingProfile({ account }: { account: AccountingSummary }) {
  const text = useText();
  const { profile, businessName } = account;
  // An empty name falls back to the text for an unnamed business. The rate is shown as it comes,
  // with a sign added: 12 becomes "12%".
  return (
    <Section
      icon="solar:wallet-money-linear"
      title={text('accounting.profile')}
      subtitle={businessName || text('dashboard.unnamedBusiness')}
    >
      {profile ? (
        <Metrics>
          <Metric label="billingType" value={profile.billingType} />
          <Metric label="commissionRate" value={`${profile.commissionRate}%`} />
          <Metric label="settlementCycle" value={profile.cycle} />
          <Metric label="currency" value={profile.currency} />
        </Metrics>
      ) : (
        <Text preset="caption">{text('accounting.noProfile')}</Text>
      )}
    </Section>
  );
}

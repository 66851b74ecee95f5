/*
 * Shows one service as a card with its price and a switch, and lets the owner change the terms in
 * a sheet. The switch sends just the status. The form remembers the terms as they were on opening,
 * checks what is typed, then loads the business again and sends the owner's changes on top of the
 * stored terms. Card and form use the same key, and reload brings the list up to date afterwards.
 */
import { changedFields } from '@/core/forms/changedFields';
import type { Id } from '@/core/records/serverRecord';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { formatNumber } from '@/i18n/numbers';
import { useKeptState } from '@/kit/keptState';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';
import { useForm } from '@/kit/useForm';

import { editService, updateServiceStatus } from '../../panel/businessPanelApi';
import { EditSheet } from '../EditSheet';
import { loadBusiness, findStored } from '../registrationApi';
import { useFieldChain } from '../useFieldChain';
import { AMOUNT_FIELDS, PriceFields } from './PriceFields';
import { checkTerms, termsBody, termsOf, type PriceTerms } from './priceForm';
import type { ServicePrice } from './servicePrice';
import { SwitchCard } from './SwitchCard';
import type { TabProps } from './tab';
import { useBusinessChange } from './useBusinessChange';

interface Props extends Pick<TabProps, 'reload'> {
  business: Id;
  service: ServicePrice;
}

/** A service with its price. */
export function PriceItem({ business, service, reload }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { id, name, is_off, safe_payment } = service;

  // A service without a name in the current language is headed by the general label, so that the
  // card never lacks a title.
  return (
    <SwitchCard
      kind="pricing"
      of={[business, 'service', id]}
      name={name[locale] || text('registerBusinessForm.pricing.fields.service.label')}
      isOff={is_off}
      badge={
        safe_payment ? <Pill text={text('registerBusinessForm.pricing.safePaymentBadge')} /> : null
      }
      sendStatus={(by, status) => updateServiceStatus(by, { service_id: id, status })}
      reload={reload}
      editTitle={text('businessManagement.editForm.pricing.editModalTitle')}
      renderForm={(close) => (
        <TermsForm business={business} service={service} reload={reload} onClose={close} />
      )}
    >
      <ServiceAmount service={service} />
    </SwitchCard>
  );
}

/**
 * The discount is the price after the reduction, not the sum taken off. With a price of 200 and a
 * discount of 150, 200 is struck through and 150 stands beside it; with a discount of 0, 200
 * stands alone.
 */
function ServiceAmount({ service: { price, discount } }: Pick<Props, 'service'>) {
  const text = useText();
  // Without either amount there is nothing to show, not even a zero with its currency.
  if (!price && !discount) return null;
  return (
    <Row gap={6}>
      {discount ? (
        <Text
          latin
          size={12}
          color={ZEZ_COLORS.muted}
          style={{ textDecorationLine: 'line-through' }}
        >
          {formatNumber(price)}
        </Text>
      ) : null}
      <Text latin size={14} weight="semiBold" color={ZEZ_COLORS.purple}>
        {formatNumber(discount || price)} {text('registerBusinessForm.pricing.currency')}
      </Text>
    </Row>
  );
}

function TermsForm({ business, service, reload, onClose }: Props & { onClose: () => void }) {
  const text = useText();
  // Fixed when the sheet opens and never set again here. Both the form's first values and the
  // later comparison rest on it; taken from service at each render, it could shift after a reload
  // and make untouched fields look changed.
  const [opened] = useKeptState('opened', () => termsOf(service));
  const form = useForm(opened, checkTerms(text));
  // Built from the same list that PriceFields walks through, so the chain follows the fields as
  // they are seen.
  const chain = useFieldChain(AMOUNT_FIELDS);
  // The key must match the card's `of`, so that switching and editing count as changes to one
  // service.
  const { run, busy } = useBusinessChange({
    of: [business, 'service', service.id],
    async send(by, typed: PriceTerms) {
      // The service is looked up by id in a fresh copy, as its place in the list may have moved.
      const stored = findStored((await loadBusiness(business)).prices, service.id);
      // Say the sheet opened with a price of 200 and a discount of 150, the owner types 180 as the
      // price, and the discount has since become 120 on the server. Then 180 and 120 are sent. The
      // order of the spreads matters: turned round, the stored terms would wipe out what was
      // typed.
      const terms = { ...termsOf(stored), ...changedFields(typed, opened) };
      await editService(by, { service_id: service.id, ...termsBody(terms) });
    },
    reload,
    done: 'businessManagement.editForm.pricing.toastEditSuccess',
    failed: 'businessManagement.editForm.pricing.toastEditError',
  });

  // Saving passes the form's check first, and run gets onClose along with the terms, so the press
  // alone doesn't close the sheet.
  return (
    <EditSheet.Body
      onClose={onClose}
      onSave={() => form.submit((terms) => run(terms, onClose))}
      busy={busy}
    >
      <PriceFields
        chain={chain}
        terms={form.values}
        onChange={form.change}
        errorOf={form.errorOf}
      />
    </EditSheet.Body>
  );
}

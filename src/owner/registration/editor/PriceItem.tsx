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
import { useFieldChain } from '../useFieldChain';
import { useUpload } from '../useUpload';
import { AMOUNT_FIELDS, AMOUNT_TEXTS, PriceFields } from './PriceFields';
import { checkTerms, termsBody, termsOf, type PriceTerms } from './priceForm';
import { findStored, sendJoined } from './sendJoined';
import type { ServicePrice } from './servicePrice';
import { SwitchCard } from './SwitchCard';
import type { useChange } from './useChange';

interface Props {
  business: Id;
  service: ServicePrice;
  change: ReturnType<typeof useChange>;
}

/** A service with its price. */
export function PriceItem({ business, service, change }: Props) {
  const text = useText();
  const { locale } = useLocale();
  const { id, name, is_off, safe_payment } = service;

  async function disableServiceHandler() {
    const body = { service_id: id, status: is_off ? 'available' : 'disable' };
    const changed = await change((by) => updateServiceStatus(by, body), {
      done: 'businessManagement.editForm.pricing.toastStatusSuccess',
      failed: 'businessManagement.editForm.pricing.toastStatusError',
    });
    return !!changed;
  }

  return (
    <SwitchCard
      name={name[locale] || text('registerBusinessForm.pricing.fields.service.label')}
      isOff={is_off}
      badge={
        is_off ? (
          <Pill tone="danger" text={text('businessManagement.editForm.pricing.statusDisabled')} />
        ) : safe_payment ? (
          <Pill text={text('registerBusinessForm.pricing.safePaymentBadge')} />
        ) : null
      }
      question={text(
        `businessManagement.editForm.pricing.${is_off ? 'confirmEnable' : 'confirmDisable'}`,
      )}
      onSwitch={disableServiceHandler}
      editTitle={text('businessManagement.editForm.pricing.editModalTitle')}
      renderForm={(close) => (
        <TermsForm business={business} service={service} change={change} onClose={close} />
      )}
    >
      <ServiceAmount service={service} />
    </SwitchCard>
  );
}

function ServiceAmount({ service: { price, discount } }: Pick<Props, 'service'>) {
  const text = useText();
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

function TermsForm({ business, service, change, onClose }: Props & { onClose: () => void }) {
  const text = useText();
  const [opened] = useKeptState('opened', () => termsOf(service));
  const form = useForm(opened, checkTerms(text));
  const chain = useFieldChain(AMOUNT_FIELDS);
  const { run, busy } = useUpload(business, 'service', service.id);

  const editPriceHandler = (terms: PriceTerms) =>
    run(async () => {
      const request = sendJoined(business, {
        text,
        versions: ({ prices }) => ({
          opened,
          typed: terms,
          now: termsOf(findStored(prices, service.id)),
        }),
        nameOf: ([field]) => text(`${AMOUNT_TEXTS[field as keyof typeof AMOUNT_TEXTS]}.label`),
        send: (by, joined) => editService(by, { service_id: service.id, ...termsBody(joined) }),
      });
      const edited = await change(request, {
        done: 'businessManagement.editForm.pricing.toastEditSuccess',
        failed: 'businessManagement.editForm.pricing.toastEditError',
      });
      if (edited) onClose();
    });

  return (
    <EditSheet.Body onClose={onClose} onSave={() => form.submit(editPriceHandler)} busy={busy}>
      <PriceFields
        chain={chain}
        terms={form.values}
        onChange={form.change}
        errorOf={form.errorOf}
      />
    </EditSheet.Body>
  );
}

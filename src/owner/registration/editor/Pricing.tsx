/*
 * Shows a business's services and adds new ones. What is typed lives in the draft of `useNewRow`,
 * and `useHeldForm` wraps that draft with the checks for category, name and terms. The button
 * hands `run` to `form.submit`; `useBusinessChange` then sends the row, shows a message and
 * reloads the business, and `draft.settle` ends the draft. When the request fails, `form.refuse`
 * gets what the server found wrong, by field name. The stored services come from
 * `business.prices`, so a new one appears among them through `reload`.
 */
import CustomSelect from '@/core/forms/CustomSelect';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { useHeldForm } from '@/kit/useForm';

import { addService } from '../../panel/businessPanelApi';
import { FormPage } from '../FormPage';
import { GrowingList } from '../GrowingList';
import { useFieldChain } from '../useFieldChain';
import { AMOUNT_FIELDS, PriceFields } from './PriceFields';
import { checkTerms, NO_TERMS, termsBody } from './priceForm';
import { PriceItem } from './PriceItem';
import type { TabProps } from './tab';
import { useBusinessChange } from './useBusinessChange';
import { useNewRow } from './useNewRow';
import { useServiceCategories } from './useServiceCategories';

/**
 * The category is held as the text of its id, since the select works with strings; '' means that
 * none is chosen.
 */
const NO_SERVICE = { ...NO_TERMS, category: '', service_name: '' };

/** The services that customers can book, with their prices. */
export function Pricing({ business, top, reload }: TabProps) {
  const text = useText();
  const { locale } = useLocale();
  const { categories, isFetching, refetch } = useServiceCategories(business);
  const draft = useNewRow(business, {
    form: 'service',
    empty: NO_SERVICE,
    list: 'prices',
    // The form takes one name without a language, so a row counts as the sent one if its name
    // matches in at least one language. It trims as the request does: ' Haircut ' goes out as
    // 'Haircut' and is looked for as that.
    isIt: ({ name }, sent) => Object.values(name).includes(sent.service_name.trim()),
  });
  // A field that is `undefined` here has no error. A name of spaces alone counts as missing. From
  // `checkTerms`, a price of 100 with a discount of 100 is refused and 80 passes; an empty
  // discount counts as 0 and passes too.
  const form = useHeldForm(draft.values, draft.change, (typed) => ({
    category: typed.category
      ? undefined
      : text('registerBusinessForm.pricing.fields.category.errors.required'),
    service_name: typed.service_name.trim()
      ? undefined
      : text('registerBusinessForm.pricing.fields.name.errors.required'),
    ...checkTerms(text)(typed),
  }));
  const { values, errorOf } = form;
  const chain = useFieldChain(['service_name', ...AMOUNT_FIELDS]);
  const { run, busy } = useBusinessChange({
    of: [business.id, 'new service'],
    async send(by, sent: typeof NO_SERVICE) {
      const body = {
        id: business.id,
        service_name: sent.service_name.trim(),
        service_category_id: Number(sent.category),
        ...termsBody(sent),
      };
      // The argument `draft.find(sent)` is awaited before `addService` is called, so if it throws,
      // nothing has been sent.
      await addService(by, body, await draft.find(sent));
    },
    reload,
    done: 'businessManagement.editForm.pricing.toastAddSuccess',
    failed: 'registerBusinessForm.pricing.toastSaveError',
    onDone: draft.settle,
    onRefused: form.refuse,
  });

  return (
    <FormPage top={top}>
      <GrowingList
        name="pricing"
        icon="solar:tag-price-linear"
        hint={text('registerBusinessForm.pricing.skipHint')}
        add={{ onPress: () => form.submit(run), busy, disabled: draft.isAdded }}
        entries={business.prices.map((service, i) => (
          <PriceItem
            key={service.id ?? i}
            business={business.id}
            service={service}
            reload={reload}
          />
        ))}
      >
        <CustomSelect
          label={text('registerBusinessForm.pricing.fields.category.label')}
          placeholder={text('registerBusinessForm.pricing.fields.category.placeholder')}
          options={categories.map(({ id, name }) => ({ value: String(id), label: name[locale] }))}
          value={values.category}
          onSelect={(category) => form.change({ category })}
          error={errorOf('category')}
          loading={isFetching}
          onRetry={() => void refetch()}
          position="bottom"
        />
        <Field
          {...chain('service_name')}
          label={`${text('registerBusinessForm.pricing.fields.name.label')} *`}
          placeholder={text('registerBusinessForm.pricing.fields.name.placeholder')}
          value={values.service_name}
          onChangeText={(service_name) => form.change({ service_name })}
          error={errorOf('service_name')}
        />
        <PriceFields chain={chain} terms={values} onChange={form.change} errorOf={errorOf} />
      </GrowingList>
    </FormPage>
  );
}

/*
 * Lists the staff of a business and adds new people to it. The services are loaded beside the
 * business, and serve twice: as choices for a new person and as the source of the label under each
 * present one. A new row passes from the draft through the held form, which checks it, to run,
 * which trims and sends it. After that the draft is settled, or the form is told what was refused.
 */
import { useQuery } from '@tanstack/react-query';

import { bodyOf } from '@/core/api/getJson';
import { extractApiList, readEach } from '@/core/api/values';
import { useUserKey } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { useHeldForm } from '@/kit/useForm';

import { addStaffMember, getServiceList } from '../../panel/businessPanelApi';
import { FormPage } from '../FormPage';
import { GrowingList } from '../GrowingList';
import { EmployeeItem } from './EmployeeItem';
import { readServicePrice } from './servicePrice';
import { ServicesSelect } from './ServicesSelect';
import type { TabProps } from './tab';
import { useBusinessChange } from './useBusinessChange';
import { useNewRow } from './useNewRow';

/**
 * The shape of an empty row, and the type of what is sent. A person can be given several services,
 * hence the list.
 */
const NOBODY = { name: '', service_id: [] as string[] };

/** The people that customers can book, each with the services that they give. */
export function Employees({ business, top, reload }: TabProps) {
  const text = useText();
  const { locale } = useLocale();
  const userKey = useUserKey();
  // The key carries the user and the business, so neither another account nor another business is
  // shown these services from the cache.
  const services = useQuery({
    queryKey: ['owner', 'services', userKey, business.id],
    queryFn: async () =>
      readEach(
        extractApiList(bodyOf(await getServiceList({ business_id: business.id }))),
        readServicePrice,
      ),
    // Services are added in the tab beside this one.
    staleTime: 0,
  });
  // Ids become texts so that they can be compared whatever the server sent: a service with the id
  // 12 is found for a service_id of 12 and of '12'. Services without an id are dropped, as they
  // couldn't be sent back as a choice.
  const choices = (services.data ?? []).flatMap(({ id, name }) =>
    id ? [{ value: String(id), label: name[locale] }] : [],
  );
  // Keeps the unfinished row and can look for it in the business's staff, where it shows up once
  // it has been added.
  const draft = useNewRow(business, {
    form: 'employee',
    empty: NOBODY,
    list: 'staff',
    // A row counts as the same person when the names agree. The typed name is trimmed for this
    // because it is sent trimmed: ' Sara ' is stored as 'Sara' and would otherwise not be found.
    isIt: ({ name }, sent) => name === sent.name.trim(),
  });
  // Undefined means that a field is fine. A name of mere spaces is refused, since nothing would be
  // left of it after trimming, and at least one service has to be chosen.
  const form = useHeldForm(draft.values, draft.change, ({ name, service_id }) => ({
    name: name.trim()
      ? undefined
      : text('registerBusinessForm.employees.fields.name.errors.required'),
    service_id: service_id.length
      ? undefined
      : text('registerBusinessForm.employees.fields.services.errors.required'),
  }));
  // The key says 'new employee' and bears no id, as there is none before the server has answered.
  // It thus stays apart from the keys of the people already listed.
  const { run, busy } = useBusinessChange({
    of: [business.id, 'new employee'],
    async send(by, sent: typeof NOBODY) {
      // The trimmed name comes after the spread, or the typed one would win.
      const body = { ...sent, business_id: business.id, name: sent.name.trim() };
      // The search ends before the request begins, because its result is one of the arguments. If
      // it fails, nothing is added. It gets the row as typed, which is why isIt does its own
      // trimming.
      await addStaffMember(by, body, await draft.find(sent));
    },
    reload,
    done: 'businessManagement.editForm.employees.toastAddSuccess',
    failed: 'registerBusinessForm.employees.toastSaveError',
    onDone: draft.settle,
    onRefused: form.refuse,
  });

  // The button for adding is off once the draft counts as added. A member without an id takes its
  // position as key. Where there are no services to choose from, loaded data leads to a notice
  // that none exist, and missing data to a failure with a retry.
  return (
    <FormPage top={top}>
      <GrowingList
        name="employees"
        icon="solar:users-group-rounded-linear"
        add={{ onPress: () => form.submit(run), busy, disabled: draft.isAdded }}
        entries={business.staff.map((member, i) => (
          <EmployeeItem
            key={member.id ?? i}
            business={business.id}
            member={member}
            service={choices.find(({ value }) => value === String(member.service_id))?.label}
            reload={reload}
          />
        ))}
      >
        <Field
          label={`${text('registerBusinessForm.employees.fields.name.label')} *`}
          placeholder={text('registerBusinessForm.employees.fields.name.placeholder')}
          value={form.values.name}
          onChangeText={(name) => form.change({ name })}
          error={form.errorOf('name')}
        />
        <ServicesSelect
          choices={choices}
          chosen={form.values.service_id}
          onChange={(service_id) => form.change({ service_id })}
          error={form.errorOf('service_id')}
          isFetching={services.isFetching}
          empty={
            services.data ? (
              <Notice
                icon="solar:tag-price-linear"
                title={text('registerBusinessForm.pricing.emptyState')}
              />
            ) : (
              <LoadFailure
                title={text('registerBusinessForm.employees.toastLoadError')}
                onRetry={() => void services.refetch()}
              />
            )
          }
        />
      </GrowingList>
    </FormPage>
  );
}

/*
 * Shows one member of staff as a card with a switch, and lets the owner rename that person in a
 * sheet. The card sends the on or off status by itself, while the form it renders sends the name,
 * so the two changes never travel in one request. Both are given the same key of business and
 * member, and both get reload so that the list can follow the server.
 */
import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { useKeptState } from '@/kit/keptState';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { editStaffMember, updateStaffStatus } from '../../panel/businessPanelApi';
import { EditSheet } from '../EditSheet';
import type { StaffMember } from './staffMember';
import { SwitchCard } from './SwitchCard';
import type { TabProps } from './tab';
import { useBusinessChange } from './useBusinessChange';

/**
 * The service arrives as a finished label, because the member holds just an id and the list of
 * services is loaded by the tab around it.
 */
interface Props extends Pick<TabProps, 'reload'> {
  business: Id;
  member: StaffMember;
  /** The name of the service that this person gives. */
  service?: string;
}

/** Somebody who works for the business. */
export function EmployeeItem({ business, member, service, reload }: Props) {
  const text = useText();
  const { id, name, is_off } = member;

  // The line for the service is left out when no label was found, for instance while the services
  // are still loading. The form receives the card's close function, which it needs to end the
  // editing.
  return (
    <SwitchCard
      kind="employees"
      of={[business, 'employee', id]}
      name={name}
      isOff={is_off}
      sendStatus={(by, status) => updateStaffStatus(by, { id, status })}
      reload={reload}
      editTitle={text('registerBusinessForm.employees.editModal.editTitle')}
      renderForm={(close) => (
        <NameForm business={business} member={member} reload={reload} onClose={close} />
      )}
    >
      {service ? (
        <Text anyLanguage size={14} color={ZEZ_COLORS.muted} numberOfLines={2}>
          {service}
        </Text>
      ) : null}
    </SwitchCard>
  );
}

interface FormProps extends Pick<Props, 'business' | 'member' | 'reload'> {
  onClose: () => void;
}

function NameForm({ business, member, reload, onClose }: FormProps) {
  const text = useText();
  // Starts from the stored name. It is kept under a key of its own, so another field in this sheet
  // would need a different one.
  const [name, setName] = useKeptState('name', member.name);
  // The key has to stay equal to the card's `of`, so that a rename and a switch count as changes
  // to the same person.
  const { run, busy } = useBusinessChange({
    of: [business, 'employee', member.id],
    // Sends the id and the name alone; is_off has its own request in the card.
    send: (by) => editStaffMember(by, { id: member.id, name }),
    reload,
    done: 'businessManagement.editForm.employees.toastEditSuccess',
    failed: 'registerBusinessForm.employees.toastEditError',
  });
  // Nothing is handed over as typed, since send reads the name from this render. onClose is passed
  // on and not called here, so the press itself doesn't close the sheet while the request may
  // still fail. The button and the keyboard's "done" key share this path.
  const editEmployeeHandler = () => run(undefined, onClose);

  return (
    <EditSheet.Body onClose={onClose} onSave={editEmployeeHandler} busy={busy}>
      <Field
        label={`${text('registerBusinessForm.employees.fields.name.label')} *`}
        placeholder={text('registerBusinessForm.employees.fields.name.placeholder')}
        value={name}
        onChangeText={setName}
        autoFocus
        returnKeyType="done"
        onSubmitEditing={editEmployeeHandler}
      />
    </EditSheet.Body>
  );
}

import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { useKeptState } from '@/kit/keptState';
import { Pill } from '@/kit/Pill';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

import { editStaffMember, updateStaffStatus } from '../../panel/businessPanelApi';
import { EditSheet } from '../EditSheet';
import { useUpload } from '../useUpload';
import { findStored, sendJoined } from './sendJoined';
import type { StaffMember } from './staffMember';
import { SwitchCard } from './SwitchCard';
import type { useChange } from './useChange';

interface Props {
  business: Id;
  member: StaffMember;
  /** The name of the service that this person gives. */
  service?: string;
  change: ReturnType<typeof useChange>;
}

/** Somebody who works for the business. */
export function EmployeeItem({ business, member, service, change }: Props) {
  const text = useText();
  const { id, name, is_off } = member;

  async function disableServiceHandler() {
    const body = { id, status: is_off ? 'available' : 'disable' };
    const changed = await change((by) => updateStaffStatus(by, body), {
      done: 'businessManagement.editForm.employees.toastStatusSuccess',
      failed: 'businessManagement.editForm.employees.toastStatusError',
    });
    return !!changed;
  }

  return (
    <SwitchCard
      name={name}
      isOff={is_off}
      badge={
        is_off ? (
          <Pill tone="danger" text={text('businessManagement.editForm.employees.statusDisabled')} />
        ) : null
      }
      question={text(
        `businessManagement.editForm.employees.${is_off ? 'confirmEnable' : 'confirmDisable'}`,
      )}
      onSwitch={disableServiceHandler}
      editTitle={text('registerBusinessForm.employees.editModal.editTitle')}
      renderForm={(close) => (
        <NameForm business={business} member={member} change={change} onClose={close} />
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

interface FormProps extends Pick<Props, 'business' | 'member' | 'change'> {
  onClose: () => void;
}

function NameForm({ business, member, change, onClose }: FormProps) {
  const text = useText();
  const [opened] = useKeptState('opened', member);
  const [name, setName] = useKeptState('name', member.name);
  const { run, busy } = useUpload(business, 'employee', member.id);

  const editEmployeeHandler = () =>
    run(async () => {
      const request = sendJoined(business, {
        text,
        versions: ({ staff }) => ({
          opened: { name: opened.name },
          typed: { name },
          now: { name: findStored(staff, member.id).name },
        }),
        nameOf: () => text('registerBusinessForm.employees.fields.name.label'),
        send: (by, joined) => editStaffMember(by, { id: member.id, ...joined }),
      });
      const edited = await change(request, {
        done: 'businessManagement.editForm.employees.toastEditSuccess',
        failed: 'registerBusinessForm.employees.toastEditError',
      });
      if (edited) onClose();
    });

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

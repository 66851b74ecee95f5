/*
 * Edits the information about a business and its banner in one tab. Saving goes from the form's
 * submit to run, which loads the business, puts the form over the stored information and sends the
 * result as form parts, with progress for the upload. Deleting the banner is a request of its own
 * that doesn't pass through the form. Both share one key and one reload.
 */
import { useText } from '@/i18n/LocaleProvider';

import { editBusiness } from '../../panel/businessPanelApi';
import { buildForm } from '../buildForm';
import {
  informationParts,
  storedInformation,
  textsOf,
  type InformationValues,
} from '../information/informationForm';
import { InformationFields } from '../information/InformationFields';
import { useInformationForm } from '../information/useInformationForm';
import { deleteBanner, loadBusiness } from '../registrationApi';
import { SavePage } from './SavePage';
import type { TabProps } from './tab';
import { useBusinessChange } from './useBusinessChange';

/** What a business is called, and how to reach it. */
export function PlaceInfo({ business, outdated, top, reload }: TabProps) {
  const text = useText();
  const form = useInformationForm(business);
  // They take turns.
  const shared = { of: [business.id, 'information'], reload };
  const { run, busy, progress } = useBusinessChange({
    ...shared,
    // The typed values go unused, because the form is put over what the server has now. The
    // information in business may be older, and building on it could undo a change made elsewhere.
    async send(by, _typed: InformationValues, onProgress) {
      const { information } = await loadBusiness(business.id);
      const parts = informationParts(form.putOver(storedInformation(information)));
      // The id goes in beside the form's parts, which describe the information but don't say whose
      // it is.
      const body = buildForm([['business_id', String(business.id)], ...parts]);
      await editBusiness(by, body, onProgress);
    },
    done: 'registerBusinessForm.placeInfo.toastUpdated',
    failed: 'registerBusinessForm.placeInfo.toastUpdateError',
    // A form that is no longer shown isn't settled.
    onDone: (typed, isShown) => isShown && form.settle(typed),
    onRefused: form.refuse,
  });
  // Takes effect on the server without a press on save, and leaves the other fields as they are
  // typed.
  const removal = useBusinessChange({
    ...shared,
    send: (by) => deleteBanner(by, business.id),
    done: 'businessManagement.editForm.common.toastSuccess',
    failed: 'registerBusinessForm.editForm.common.toastError',
  });

  // The changed fields are named by their labels, so that the save page can tell the owner what is
  // still unsaved.
  return (
    <SavePage
      top={top}
      scroller={form.scroller}
      onSave={() => form.submit(run)}
      busy={busy}
      progress={progress}
      changed={form.changed.map((field) => text(`${textsOf(field)}.label`))}
      drop={form.drop}
      outdated={outdated}
    >
      <InformationFields
        form={form}
        banner={business.banner}
        onDeleteBanner={() => removal.run()}
      />
    </SavePage>
  );
}

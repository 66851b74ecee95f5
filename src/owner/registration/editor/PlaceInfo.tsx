import { useText } from '@/i18n/LocaleProvider';

import { buildForm } from '../buildForm';
import { FormPage } from '../FormPage';
import { informationParts, textsOf, type InformationValues } from '../information/informationForm';
import { InformationFields } from '../information/InformationFields';
import { useInformationForm } from '../information/useInformationForm';
import { deleteBanner, editInformation } from '../registrationApi';
import { useUpload } from '../useUpload';
import { SaveFoot } from './SaveFoot';
import { sendJoined } from './sendJoined';
import type { TabProps } from './tab';
import { useChange } from './useChange';

/** What a business is called, and how to reach it. */
export function PlaceInfo({ business, outdated, top, reload }: TabProps) {
  const text = useText();
  const form = useInformationForm(business);
  const change = useChange(reload);
  const { run, busy, progress } = useUpload(business.id, 'information');

  const nameOf = (field: keyof InformationValues) => text(`${textsOf(field)}.label`);

  const saveInfoHandler = () =>
    form.submit((values) =>
      run(async (onProgress) => {
        const request = sendJoined(business.id, {
          text,
          versions: form.versions,
          nameOf: ([field]) => nameOf(field),
          send: (by, joined) =>
            editInformation(
              by,
              buildForm([['business_id', String(business.id)], ...informationParts(joined)]),
              onProgress,
            ),
        });
        const saved = await change(request, {
          done: 'registerBusinessForm.placeInfo.toastUpdated',
          failed: 'registerBusinessForm.placeInfo.toastUpdateError',
          onRefused: form.refuse,
        });
        if (saved?.shown) form.settle(values);
      }),
    );

  const removeBanner = () =>
    void run(() =>
      change((by) => deleteBanner(by, business.id), {
        done: 'businessManagement.editForm.common.toastSuccess',
        failed: 'registerBusinessForm.editForm.common.toastError',
      }),
    );

  return (
    <FormPage
      top={top}
      scroller={form.scroller}
      foot={
        <SaveFoot
          onSave={saveInfoHandler}
          busy={busy}
          progress={progress}
          changed={form.changed.map(nameOf)}
          onDrop={form.drop}
          outdated={outdated}
        />
      }
    >
      <InformationFields form={form} banner={business.banner} onDeleteBanner={removeBanner} />
    </FormPage>
  );
}

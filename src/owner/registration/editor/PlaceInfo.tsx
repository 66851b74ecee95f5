import { buildForm } from '../buildForm';
import { FormPage } from '../FormPage';
import { informationParts } from '../information/informationForm';
import { InformationFields } from '../information/InformationFields';
import { useInformationForm } from '../information/useInformationForm';
import { deleteBanner, editInformation } from '../registrationApi';
import { useUpload } from '../useUpload';
import { SaveFoot } from './SaveFoot';
import type { TabProps } from './tab';
import { useChange } from './useChange';

/** What a business is called, and how to reach it. */
export function PlaceInfo({ business, top, reload }: TabProps) {
  const form = useInformationForm(business);
  const change = useChange(reload);
  const { run, busy, progress } = useUpload();

  const saveInfoHandler = () =>
    form.submit((values) =>
      run(async (onProgress) => {
        const body = buildForm([['business_id', String(business.id)], ...informationParts(values)]);
        const saved = await change(() => editInformation(body, onProgress), {
          done: 'registerBusinessForm.placeInfo.toastUpdated',
          failed: 'registerBusinessForm.placeInfo.toastUpdateError',
          onRefused: form.refuse,
        });
        if (saved?.shown) form.settle(values);
      }),
    );

  const removeBanner = () =>
    void run(() =>
      change(() => deleteBanner(business.id), {
        done: 'businessManagement.editForm.common.toastSuccess',
        failed: 'registerBusinessForm.editForm.common.toastError',
      }),
    );

  return (
    <FormPage
      top={top}
      scroller={form.scroller}
      foot={<SaveFoot onSave={saveInfoHandler} busy={busy} progress={progress} />}
    >
      <InformationFields form={form} banner={business.banner} onDeleteBanner={removeBanner} />
    </FormPage>
  );
}

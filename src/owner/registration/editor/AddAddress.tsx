import { useQuery } from '@tanstack/react-query';

import { provincesQuery } from '@/core/api/provinces';
import { getCityDisplayName } from '@/core/records/cityName';
import { useLocale, useText } from '@/i18n/LocaleProvider';

import { updateBusinessAddress } from '../../panel/businessPanelApi';
import { AddressFields } from '../address/AddressFields';
import { placeBody, type PlaceValues } from '../address/placeForm';
import { usePlaceForm } from '../address/usePlaceForm';
import { FormPage } from '../FormPage';
import { useUpload } from '../useUpload';
import { SaveFoot } from './SaveFoot';
import { sendJoined } from './sendJoined';
import type { TabProps } from './tab';
import { useChange } from './useChange';

/** Where a business is. */
export function AddAddress({ business, outdated, top, reload }: TabProps) {
  const text = useText();
  const { locale } = useLocale();
  const { data: provinces = [] } = useQuery(provincesQuery);
  const form = usePlaceForm(business);
  const change = useChange(reload);
  const { run, busy } = useUpload(business.id, 'address');

  const nameOf = (field: keyof PlaceValues) =>
    text(
      field === 'position'
        ? 'addresses.selectedLocation'
        : `registerBusinessForm.address.fields.${field}.label`,
    );

  const saveAddressHandler = () =>
    form.submit((values) =>
      run(async () => {
        const request = sendJoined(business.id, {
          text,
          versions: form.versions,
          nameOf: ([field]) => nameOf(field),
          wordsOf(field, saved) {
            if (field !== 'city') return undefined;
            const cities = provinces.flatMap((province) => province.cities);
            const city = cities.find(({ id }) => String(id) === saved.city);
            return getCityDisplayName(city ?? null, locale);
          },
          together: [['city', 'province'], ['position']],
          send: (by, joined) =>
            updateBusinessAddress(by, { ...placeBody(joined), business_id: business.id }),
        });
        const saved = await change(request, {
          done: 'registerBusinessForm.address.toastSaved',
          failed: 'registerBusinessForm.address.toastUpdateError',
          onRefused: form.refuse,
        });
        if (saved?.shown) form.settle(values);
      }),
    );

  return (
    <FormPage
      top={top}
      scroller={form.scroller}
      foot={
        <SaveFoot
          onSave={saveAddressHandler}
          busy={busy}
          changed={form.changed.map(nameOf)}
          onDrop={form.drop}
          outdated={outdated}
        />
      }
    >
      <AddressFields form={form} zoom={10} />
    </FormPage>
  );
}

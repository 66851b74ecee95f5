/*
 * Shows one tab of a business's settings at a time, under a head that the tabs share. The tab list
 * decides which forms exist and in what order; the business decides which of them are offered. The
 * head is built here, with a note on outdated data, a notice of rejection and the row of chips,
 * and is handed to the chosen form as top, so that the form can place it within its own page.
 * Saving is left to the forms, which get reload to fetch the business anew.
 */
import { useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Chip } from '@/kit/Chip';
import { FailureNote } from '@/kit/FailureNote';
import { ScrollRow } from '@/kit/ScrollRow';

import type { Registration } from '../registration';
import { RejectionNotice } from '../RejectionNotice';
import { AddAddress } from './AddAddress';
import { Employees } from './Employees';
import { Gallery, WorkSamples } from './PhotosTab';
import { PlaceInfo } from './PlaceInfo';
import { Pricing } from './Pricing';
import { SelectCategories } from './SelectCategories';
import type { TabProps } from './tab';

/**
 * The order is that of the chips. The first entry is where the editor opens and what it falls back
 * to, so it must not be one with booked set.
 */
const TABS: {
  name: 'placeInfo' | 'categories' | 'pricing' | 'employees' | 'address' | 'samples' | 'gallery';
  Form: ComponentType<TabProps>;
  /** Only for businesses that can be booked. */
  booked?: boolean;
}[] = [
  { name: 'placeInfo', Form: PlaceInfo },
  { name: 'categories', Form: SelectCategories },
  { name: 'pricing', Form: Pricing, booked: true },
  { name: 'employees', Form: Employees, booked: true },
  { name: 'address', Form: AddAddress },
  { name: 'samples', Form: WorkSamples },
  { name: 'gallery', Form: Gallery },
];

interface Props {
  business: Registration;
  /** What is shown is older than what the server has. */
  outdated: boolean;
  /**
   * Serves both the retry in the note above the tabs and the forms, which call for it after a
   * change.
   */
  reload: () => Promise<boolean>;
  /** Leads to where a refused registration is sent again, if it still can be. */
  onResubmit?: () => void;
  /** The registration that comes first, while it can't. */
  waitsFor?: string;
}

/** Everything that an owner can change about a business. Each tab is saved by itself. */
export function EditBusinessForm({ business, outdated, reload, onResubmit, waitsFor }: Props) {
  const text = useText();
  // Holds the name and not the entry, so that it can be looked up again in whatever tabs are
  // offered at the next render.
  const [chosen, setChosen] = useState(TABS[0]!.name);
  // A business that takes no bookings gets five of the seven tabs, without pricing and employees.
  const tabs = TABS.filter(({ booked }) => !booked || business.takes_bookings);
  // The chosen tab can vanish when a reload brings other data. With 'pricing' chosen and
  // takes_bookings now false, nothing is found and 'placeInfo' is shown instead.
  const tab = tabs.find(({ name }) => name === chosen) ?? tabs[0]!;
  const { Form } = tab;
  // A change of tab mounts another form, so plain state inside the old one is lost. The rejection
  // notice prefers onResubmit; without it, it leads to 'placeInfo', and on that tab itself it gets
  // no action, as the owner is already there.
  return (
    <Form
      key={tab.name}
      business={business}
      outdated={outdated}
      reload={reload}
      top={
        <>
          {outdated ? (
            <FailureNote text={text('businessManagement.errors.fetchData')} onRetry={reload} />
          ) : null}
          {business.is_rejected ? (
            <RejectionNotice
              reason={business.rejection_reason}
              waitsFor={waitsFor}
              onMend={
                onResubmit ?? (tab.name === 'placeInfo' ? undefined : () => setChosen('placeInfo'))
              }
            />
          ) : null}
          <View style={{ marginHorizontal: -16 }}>
            <ScrollRow shown={tabs.indexOf(tab)}>
              {tabs.map(({ name }) => (
                <Chip
                  key={name}
                  text={text(`registerBusinessForm.steps.${name}`)}
                  selected={name === tab.name}
                  onPress={() => setChosen(name)}
                />
              ))}
            </ScrollRow>
          </View>
        </>
      }
    />
  );
}

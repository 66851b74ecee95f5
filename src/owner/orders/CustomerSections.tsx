/*
 * Renders a section about the customer and, when anything is known of the destination, a second
 * one about the delivery. The order supplies all values; texts are translated for display, while
 * the map search is made from the untranslated ones. The search opens outside this component, and
 * a failure to open it is told in an alert.
 */
import { getAddressTypeOptionFromLabel } from '@/addresses/addressTypes';
import { translateLabels } from '@/addresses/detailedAddress';
import { showAlert } from '@/core/chrome/showAlert';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { OrderSection } from '@/orders/OrderSection';
import { openMapSearch } from '@/platform/mapLinks';

import type { IncomingOrder } from './incomingOrder';
import { InfoRow } from './InfoRow';

/** Who ordered and where it goes, as far as the server tells the business. */
export function CustomerSections({ order }: { order: IncomingOrder }) {
  const text = useText();
  const { customer, customer_id, place } = order;
  const { position } = customer;
  // Finds the kind of address that the stored label stands for, so that it can be shown in the
  // reader's language. A label that matches none is shown as it was written.
  const type = getAddressTypeOptionFromLabel(place.label);
  // Used for the map search alone. Empty parts are dropped so that no stray commas get into it.
  const parts = [place.address, place.details, place.city, place.province].filter(Boolean);
  // One filled field of the place or a position is enough for the section.
  const isKnown = Object.values(place).some(Boolean) || !!position;
  // Coordinates win over the written address: latitude 36.2 and longitude 44 give "36.2,44".
  // Without them the parts are joined. When a label or a phone number is all that is known, this
  // is empty and the map button is left out, though the section is shown.
  const search = position ? `${position.latitude},${position.longitude}` : parts.join(', ');
  return (
    <>
      <OrderSection title={text('menuOrders.customer')}>
        <InfoRow label={text('menuOrders.name')} value={customer.name} />
        <InfoRow label={text('menuOrders.customerLoginPhone')} value={customer.phone || '-'} />
        <InfoRow
          label={text('menuOrders.customerId')}
          value={customer_id === undefined ? '' : String(customer_id)}
        />
      </OrderSection>
      {isKnown ? (
        <OrderSection title={text('menuOrders.deliveryLocation')}>
          <InfoRow
            label={text('menuOrders.label')}
            value={type ? text(type.labelKey) : place.label}
          />
          <InfoRow
            label={text('menuOrders.address')}
            value={translateLabels(place.address, text)}
          />
          <InfoRow
            label={text('menuOrders.details')}
            value={translateLabels(place.details, text)}
          />
          <InfoRow label={text('menuOrders.province')} value={place.province} />
          <InfoRow label={text('menuOrders.city')} value={place.city} />
          <InfoRow label={text('menuOrders.deliveryPhone')} value={place.phone} />
          <InfoRow
            label={text('menuOrders.coordinates')}
            value={position && `${position.latitude}, ${position.longitude}`}
          />
          {search ? (
            <Button
              kind="soft"
              icon="solar:map-point-linear"
              text={text('menuOrders.openInMaps')}
              onPress={() =>
                openMapSearch(search).catch(() => showAlert(text, 'menuOrders.mapsOpenError'))
              }
            />
          ) : null}
        </OrderSection>
      ) : null}
    </>
  );
}

import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstText, readEach, readRecord, valueAt } from '@/core/api/records';
import type { Business } from '@/core/records/business';
import type { ServerRecord } from '@/core/records/serverRecord';
import { getBusinessMenuTargetId } from '@/directory/businesses/menuTarget';
import { saysYes } from '@/directory/businesses/saysYes';
import type { ContentLanguage } from '@/i18n/languages';

const SHOWN_CATEGORIES = 2;

/** What the card of a favourite shows, and where it leads. */
export function readMenuBusiness(business: Business, language: ContentLanguage) {
  const translated = (record: unknown, field = 'name') =>
    firstText(valueAt(record, `${field}_translations.${language}`));
  const nameOf = (record: ServerRecord) => translated(record) || firstText(record.name);
  const { image_urls, cats, category_name, category, type_name, type } = business;
  const categories = readEach(
    cats,
    ({ label, categories }) => firstText(label) || nameOf(readRecord(categories)),
  );
  const kind =
    nameOf(readRecord(category_name)) || nameOf(readRecord(category)) || firstText(type_name, type);
  return {
    menuId: getBusinessMenuTargetId(business),
    /** Only a plain no counts: many answers don't tell. */
    hasMenu: business.has_menu !== false,
    name: nameOf(business),
    picture: resolveMediaUrl(
      business.gallery?.[0]?.img,
      business.banner,
      business.cover,
      business.logo,
      business.image_url,
      business.image,
      business.photo,
      business.thumbnail,
      valueAt(image_urls, 'card'),
      valueAt(image_urls, 'thumbnail'),
    ),
    rating: (Number(business.reviews_rating_sum) || 0).toFixed(1),
    city: translated(business.city_name),
    isOpen: takesOrders(business),
    categories: (categories.length ? categories : [kind])
      .filter(Boolean)
      .slice(0, SHOWN_CATEGORIES),
  };
}

/** The first field that says anything decides; where none does, the business counts as open. */
function takesOrders({ accepts_orders, ordering_available, is_open_now, is_open }: Business) {
  const said = accepts_orders ?? ordering_available ?? is_open_now ?? is_open;
  return said == null || saysYes(said);
}

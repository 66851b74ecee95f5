/*
 * Turns a business into the few values that a favourite's card needs. It reads the server's own
 * record behind the business rather than the typed fields, because the same fact can stand there
 * under several names. Each value is looked up through a chain of fields, with a translation tried
 * before the plain name.
 */
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstText, readEach, readRecord, sourceOf, valueAt } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import type { ServerRecord } from '@/core/records/serverRecord';
import { getBusinessMenuTargetId } from '@/directory/businesses/menuTarget';
import { saysYes } from '@/directory/businesses/saysYes';
import { firstPhoto } from '@/directory/pictures/pictures';
import type { ContentLanguage } from '@/i18n/languages';

/**
 * Applied after blank names are dropped, so a blank doesn't take up one of the places.
 */
const SHOWN_CATEGORIES = 2;

/** What the card of a favourite shows, and where it leads. */
export function readMenuBusiness(business: Business, language: ContentLanguage) {
  const record = sourceOf(business);
  const translated = (named: unknown) => firstText(valueAt(named, `name_translations.${language}`));
  const nameOf = (named: ServerRecord) => translated(named) || firstText(named.name);
  const { image_urls, cats, category_name, category, type_name, type } = record;
  const categories = readEach(
    cats,
    ({ label, categories }) => firstText(label) || nameOf(readRecord(categories)),
  );
  // Stands in when cats yields no categories. If this is empty too, the filter below leaves an
  // empty list.
  const kind =
    nameOf(readRecord(category_name)) || nameOf(readRecord(category)) || firstText(type_name, type);
  // A missing or unreadable rating becomes 0 and shows as "0.0".
  return {
    menuId: getBusinessMenuTargetId(record),
    /** Only a plain no counts: many answers don't tell. */
    hasMenu: record.has_menu !== false,
    name: nameOf(record),
    picture: resolveMediaUrl(
      firstPhoto(record).img,
      record.banner,
      record.cover,
      record.logo,
      record.image_url,
      record.image,
      record.photo,
      record.thumbnail,
      valueAt(image_urls, 'card'),
      valueAt(image_urls, 'thumbnail'),
    ),
    rating: (Number(record.reviews_rating_sum) || 0).toFixed(1),
    city: translated(record.city_name),
    isOpen: takesOrders(record),
    categories: (categories.length ? categories : [kind])
      .filter(Boolean)
      .slice(0, SHOWN_CATEGORIES),
  };
}

/** The first field that says anything decides; where none does, the business counts as open. */
function takesOrders({ accepts_orders, ordering_available, is_open_now, is_open }: ServerRecord) {
  // Only null and undefined are passed over. With accepts_orders false and is_open true, false is
  // what decides.
  const said = accepts_orders ?? ordering_available ?? is_open_now ?? is_open;
  return said == null || saysYes(said);
}

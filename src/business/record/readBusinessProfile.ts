/*
 * Turns a business as the server describes it, with fields that may be missing, differently named
 * or differently shaped, into the one profile that the page reads. The main function reads each
 * field on its own and hands the photos, work samples, categories and services to small readers.
 * Names are read before categories and services are filtered, because those without a name in any
 * language are left out.
 */
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import {
  firstText,
  isRecord,
  readEach,
  readId,
  readRecord,
  readWord,
  toAmount,
  valueAt,
} from '@/core/api/values';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import type { Localized } from '@/core/records/localized';
import { normalizePositiveId } from '@/core/records/positiveId';
import { readLocalized } from '@/core/records/readLocalized';
import { readPlace } from '@/core/records/readPlace';
import { readTranslated } from '@/core/records/readTranslated';
import type { ServerRecord } from '@/core/records/serverRecord';
import { toContentLanguage } from '@/i18n/languages';

import type { BusinessProfile, CategoryLabel, ServicePrice, WorkSample } from './businessProfile';

export function readBusinessProfile(business: ServerRecord): BusinessProfile {
  // Read ahead of the rest, because the menu picture is chosen by comparing it with these resolved
  // addresses.
  const gallery = readGallery(business.gallery);
  // The second field steps in only when the first is null or undefined. An id that is there but
  // isn't a positive one isn't replaced, and the profile then goes without an id.
  const id = business.id ?? business.business_id;
  return {
    id: normalizePositiveId(id) ? readId(id) : undefined,
    user_id: normalizePositiveId(business.user_id) ?? undefined,
    name: readTranslated(business, 'name'),
    description: readTranslated(business, 'description'),
    province_name: readTranslated(readRecord(business.province_name), 'name'),
    city_name: readTranslated(readRecord(business.city_name), 'name'),
    address: readTranslated(business, 'address'),
    map_address: readMapAddress(business),
    position: readPlace(business),
    mobile: readWord(business.mobile),
    phone: readWord(business.phone),
    whatsapp: readWord(business.whatsapp),
    instagram: firstText(business.instagram).replace(/^@+/, '').trim(),
    website: firstText(business.website),
    gallery,
    portfolio: readEach(business.portfolio, readWorkSample),
    menu_picture: findMenuPicture(business, gallery),
    has_menu: isExplicitTrue(business.has_menu),
    menu_link: firstText(business.menu_link, business.menu_url),
    cats: readEach(business.cats, ({ categories }) => readRecord(categories))
      .map(readCategoryLabel)
      .filter(({ name }) => isSaid(name)),
    prices: readServices(business.prices),
    followers_count: toAmount(business.followers_count),
    reviews_count: toAmount(business.reviews_count),
    reviews_rating_sum: toAmount(business.reviews_rating_sum),
  };
}

/** A category of the directory, out of whatever record names it. */
export const readCategoryLabel = (category: ServerRecord): CategoryLabel => ({
  id: readId(category.id),
  slug: readWord(category.slug),
  name: readTranslated(category, 'name'),
  has_subcategories: isExplicitTrue(category.has_subcategories),
});

/** A photo is a record, or its address alone. */
const readGallery = (gallery: unknown) =>
  (Array.isArray(gallery) ? gallery : [])
    .map((photo) => resolveMediaUrl(isRecord(photo) ? photo.img : photo))
    .filter((address) => address !== undefined);

/** The first photo stands at the top of the page already, so it comes last. */
function findMenuPicture(business: ServerRecord, gallery: string[]) {
  const { menu_banner, menu_image, banner, cover, cover_image } = business;
  // In order of preference. The second photo is undefined in a gallery of fewer than two and is
  // then passed over.
  const pictures = [menu_banner, menu_image, banner, cover, cover_image, gallery[1]];
  // Candidates are resolved before the comparison, since the gallery holds resolved addresses.
  // With a gallery of [a, b] and a cover that resolves to a, the cover is skipped and b is taken.
  // With a alone, a is used after all, and without any picture the result is undefined.
  return (
    pictures.map((picture) => resolveMediaUrl(picture)).find((one) => one && one !== gallery[0]) ??
    gallery[0]
  );
}

/** The map knows many places by an English name only. */
const readMapAddress = (business: ServerRecord) =>
  readLocalized((language) =>
    firstText(
      valueAt(business, `map_address_translations.${toContentLanguage(language)}`),
      valueAt(business, 'map_address_translations.en'),
      business.map_address,
    ),
  );

/**
 * A sample without a title isn't filtered out here, unlike a category or a service without a name.
 */
const readWorkSample = (sample: ServerRecord): WorkSample => ({
  title: readTranslated(sample, 'title'),
  des: readTranslated(sample, 'des'),
  img: resolveMediaUrl(sample.img),
});

/** Those that the business offers at the moment. */
const readServices = (prices: unknown) =>
  readEach(prices, (service) => service)
    .filter(({ status }) => status !== 'disable')
    .map(readService)
    .filter(({ service_name }) => isSaid(service_name));

/**
 * One language is enough; a text counts as missing only when all three are empty.
 */
const isSaid = (text: Localized) => !!(text.en || text.ar || text.ku);

function readService(service: ServerRecord): ServicePrice {
  // May be empty in some languages. The plain `name` of the service fills those gaps below, and
  // this happens before readServices drops the nameless.
  const name = readTranslated(service, 'service_name');
  // The durations are joined by || and not ??, so a 0 also gives way to the next source:
  // duration_minutes 0 with duration 45 comes to 45.
  return {
    id: readId(service.id),
    service_name: readLocalized((language) => name[language] || firstText(service.name)),
    price: toAmount(service.price),
    discount: toAmount(service.discount),
    duration_minutes: toAmount(
      service.duration_minutes ||
        service.duration ||
        valueAt(service, 'service_category.duration_minutes'),
    ),
  };
}

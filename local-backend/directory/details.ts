/*
 * Fills in what a business record leaves open: place, photos, work samples, services, staff and
 * documents. Values of the record win; staff and documents are otherwise empty, and the rest is
 * derived from sample data, the same each time. `changeBusiness` copies the result into the new
 * record, which fixes the samples from then on.
 */
import { coverOf, photosOf } from '../data/covers';
import { neighbourhoods } from '../data/neighbourhoods';
import { cities } from '../data/places';
import { services } from '../data/services';
import { workSamples } from '../data/workSamples';
import { createChance } from '../random';
import type { Business, BusinessDetails, Photo, Place, Service, WorkSample } from './business';

/**
 * Keyed by the record itself: a changed business is a new object and gets fresh details, and the
 * entry of the old one can be collected along with it.
 */
const known = new WeakMap<Business, BusinessDetails>();

export function detailsOf(business: Business): BusinessDetails {
  // Only `undefined` asks for a sample place; null says that there is none and must stay, which
  // `??` would not allow.
  const details = known.get(business) ?? {
    place: business.place === undefined ? samplePlace(business) : business.place,
    photos: business.photos ?? samplePhotos(business),
    workSamples: business.workSamples ?? sampleWork(business),
    services: business.services ?? sampleServices(business),
    staff: business.staff ?? [],
    documents: business.documents ?? [],
  };
  known.set(business, details);
  return details;
}

/** Somewhere in the business's city, always the same place. */
function samplePlace({ slug, cityId }: Business): Place | null {
  // One more draw before or between these three would move the sample places.
  const chance = createChance(slug);
  const around = neighbourhoods.filter((one) => one.cityId === cityId);
  const place =
    around[Math.floor(chance.between(0, around.length))] ?? cities.find(({ id }) => id === cityId);
  return place
    ? {
        lat: Number((place.lat + chance.between(-0.006, 0.006)).toFixed(5)),
        lon: Number((place.lon + chance.between(-0.006, 0.006)).toFixed(5)),
      }
    : null;
}

/**
 * Business 134 gets 13401, 13402 and so on; beyond 100 photos the ids would run into those of
 * business 135.
 */
const samplePhotos = (business: Business): Photo[] =>
  [coverOf(business), ...photosOf(business)].map((picture, index) => ({
    id: business.id * 100 + index + 1,
    name: `Photo ${index + 1}`,
    picture,
  }));

const sampleWork = ({ id, categoryIds }: Business): WorkSample[] =>
  (workSamples[categoryIds[0] ?? 0] ?? []).map((sample, index) => ({
    ...sample,
    id: id * 100 + index + 1,
  }));

/** Two of three businesses take part in safe payment. */
function sampleServices({ id, categoryIds, discountPercent = 0 }: Business): Service[] {
  // A price of 10000 at 20 percent off becomes 8000. Ids divisible by three go without safe
  // payment, such as 102, while 101 and 103 have it.
  return (services[categoryIds[0] ?? 0] ?? []).map((service, index) => ({
    ...service,
    id: id * 100 + index + 1,
    reducedPrice: discountPercent ? (service.price * (100 - discountPercent)) / 100 : 0,
    paysSafely: id % 3 !== 0,
  }));
}

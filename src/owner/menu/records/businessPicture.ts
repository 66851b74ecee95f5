import { getMenuImageUri } from '@/catalogue/pictures/imageAddresses';
import { readWord, sourceOf } from '@/core/api/values';

import type { OwnBusiness } from '../../ownBusiness';

/** The address of the picture by which owners know a business; nothing for one without pictures. */
export function getBusinessSelectorImage(business: OwnBusiness) {
  const record = sourceOf(business);
  const pictures = PICTURES.map((name) => record[name]);
  return getMenuImageUri(readWord(...pictures, business.gallery[0]));
}

const PICTURES = ['logo', 'image', 'business_image', 'banner', 'cover_image', 'cover'];

/*
 * Holds the rules of the information form apart from its screen: what it starts from, where its
 * texts are, what is checked and what is sent. The stored information gets an empty place for a
 * new banner, the check gives an error text or undefined by field, and the same values are then
 * turned into the parts of a request.
 */
import type { TextLookup } from '@/i18n/i18n';
import type { PickedMedia } from '@/platform/pickedMedia';

import type { FormPart } from '../buildForm';
import { keepDigits } from '../keepDigits';
import type { Information } from '../registration';

export interface InformationValues extends Information {
  /** A picture that was picked and isn't saved yet. */
  banner: PickedMedia | null;
}

const EMPTY: Information = {
  name: '',
  mobile: '',
  phone: '',
  website: '',
  telegram: '',
  instagram: '',
  whatsapp: '',
  menu_link: '',
  description: '',
};

/**
 * The default stands in only for undefined, as when there is no business yet. The banner starts as
 * null even where one is stored, for it means a new picture only.
 */
export const storedInformation = (information: Information = EMPTY): InformationValues => ({
  ...information,
  banner: null,
});

/** Where the dictionaries have the texts of a field. */
export const textsOf = <Field extends keyof typeof TEXTS>(field: Field) =>
  `registerBusinessForm.placeInfo.fields.${TEXTS[field]}` as const;

/**
 * A field that is added to the values without an entry here is a type error.
 */
const TEXTS = {
  name: 'name',
  mobile: 'mobile',
  phone: 'phoneSecondary',
  website: 'website',
  telegram: 'telegram',
  instagram: 'instagram',
  whatsapp: 'whatsapp',
  menu_link: 'menuLink',
  description: 'description',
  banner: 'banner',
} as const satisfies Record<keyof InformationValues, string>;

type Errors = { [field in keyof Information]?: string };

export const checkInformation =
  (text: TextLookup) =>
  (values: InformationValues): Errors => {
    const { name, mobile, whatsapp, description } = values;
    // A number passes when keepDigits leaves it as it is: "964750" does, "+964 750" doesn't. An
    // empty text passes as well, which keeps whatsapp optional, so mobile is tested for emptiness
    // first.
    const isNumber = (phone: string) => phone === keepDigits(phone);
    const errors = 'registerBusinessForm.placeInfo.fields';
    return {
      name: name.trim() ? undefined : text(`${errors}.name.errors.required`),
      mobile: !mobile.trim()
        ? text(`${errors}.mobile.errors.required`)
        : isNumber(mobile)
          ? undefined
          : text(`${errors}.mobile.errors.invalid`),
      whatsapp: isNumber(whatsapp) ? undefined : text(`${errors}.whatsapp.errors.invalid`),
      description: description.trim() ? undefined : text(`${errors}.description.errors.required`),
    };
  };

const OPTIONAL = ['phone', 'website', 'telegram', 'instagram', 'whatsapp', 'menu_link'] as const;

/** The server clears an optional text that is left out, but keeps the banner. */
export function informationParts(values: InformationValues): FormPart[] {
  const parts: FormPart[] = [
    ['name', values.name],
    ['mobile', values.mobile],
    ['description', values.description],
  ];
  for (const field of OPTIONAL) if (values[field]) parts.push([field, values[field]]);
  parts.push(['enable_booking', '0']);
  if (values.banner) parts.push(['banner', values.banner, 'banner.jpg']);
  return parts;
}

/*
 * Lays out the text fields of a business's information, with the banner picker between the menu
 * link and the description. Values, errors and changes go through the form object of
 * useInformationForm, so none of them is kept here. One helper builds each text field from its
 * dictionary texts, its value, its error and its place in the field chain.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { SectionHead } from '@/kit/SectionHead';

import { keepDigits } from '../keepDigits';
import { useFieldChain } from '../useFieldChain';
import { BannerField } from './BannerField';
import { textsOf } from './informationForm';
import type { useInformationForm } from './useInformationForm';

/**
 * These stand in the order in which the fields are rendered below, so a field that moves there has
 * to move here too. FieldName is taken from this tuple, and fieldOf accepts no other name.
 */
const ORDER = [
  'name',
  'mobile',
  'phone',
  'website',
  'telegram',
  'instagram',
  'whatsapp',
  'menu_link',
  'description',
] as const;
type FieldName = (typeof ORDER)[number];

/**
 * Decides only between the star and the word for optional in a label. What stops a submit is
 * checkInformation, which asks for the same three, so both must change together.
 */
const REQUIRED: FieldName[] = ['name', 'mobile', 'description'];
const PROSE: FieldName[] = ['name', 'description'];
/** The server takes these without a plus or a blank. */
const DIGITS: FieldName[] = ['mobile', 'whatsapp'];

const PHONE = { keyboardType: 'phone-pad', autoComplete: 'tel' } as const;
const WEB = {
  keyboardType: 'url',
  autoCapitalize: 'none',
  autoCorrect: false,
} as const;
const USER_NAME = { autoCapitalize: 'none', autoCorrect: false } as const;

interface Props {
  form: ReturnType<typeof useInformationForm>;
  /** The address of the stored banner. */
  banner?: string;
  /** Deletes the stored banner, where that can be done. */
  onDeleteBanner?: () => void;
}

/** The fields of a business's own words and numbers. They stand directly in the scroll view. */
export function InformationFields({ form, banner, onDeleteBanner }: Props) {
  const text = useText();
  const chain = useFieldChain(ORDER);
  const { values, change, errorOf, part } = form;

  // The extra props are spread last and win over the defaults, which is how the description
  // replaces the return key that the chain may set. For mobile and whatsapp, a typed "+964 750"
  // reaches the form as "964750".
  function fieldOf(name: FieldName, input?: Partial<ComponentProps<typeof Field>>) {
    const texts = textsOf(name);
    const mark = REQUIRED.includes(name) ? '*' : text('registerBusinessForm.common.optional');
    return (
      <View {...part(name)}>
        <Field
          {...chain(name)}
          label={`${text(`${texts}.label`)} ${mark}`}
          placeholder={text(`${texts}.placeholder`)}
          value={values[name]}
          onChangeText={(typed) =>
            change({ [name]: DIGITS.includes(name) ? keepDigits(typed) : typed })
          }
          error={errorOf(name)}
          // What stands in the empty field is in the app's language.
          latin={!PROSE.includes(name) && !!values[name]}
          {...input}
        />
      </View>
    );
  }

  return (
    <>
      <SectionHead title={text('registerBusinessForm.placeInfo.title')} />
      {fieldOf('name')}
      {fieldOf('mobile', PHONE)}
      {fieldOf('phone', PHONE)}
      {fieldOf('website', WEB)}
      {fieldOf('telegram', USER_NAME)}
      {fieldOf('instagram', USER_NAME)}
      {fieldOf('whatsapp', PHONE)}
      {fieldOf('menu_link', {
        ...WEB,
        hint: text('registerBusinessForm.placeInfo.fields.menuLink.description'),
      })}
      <BannerField
        picked={values.banner}
        stored={banner}
        onPick={(picked) => change({ banner: picked })}
        onDeleteStored={onDeleteBanner}
      />
      {fieldOf('description', {
        multiline: true,
        numberOfLines: 4,
        // Here the key begins a new line.
        submitBehavior: 'newline',
        returnKeyType: 'default',
      })}
    </>
  );
}

import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Field } from '@/kit/Field';
import { SectionHead } from '@/kit/SectionHead';

import { keepDigits } from '../keepDigits';
import { useFieldChain } from '../useFieldChain';
import { BannerField } from './BannerField';
import type { useInformationForm } from './useInformationForm';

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

const LABELS = {
  name: 'name',
  mobile: 'mobile',
  phone: 'phoneSecondary',
  website: 'website',
  telegram: 'telegram',
  instagram: 'instagram',
  whatsapp: 'whatsapp',
  menu_link: 'menuLink',
  description: 'description',
} as const;

const PROSE: FieldName[] = ['name', 'description'];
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

  const fieldOf = (name: FieldName, required = false) => {
    const field = `registerBusinessForm.placeInfo.fields.${LABELS[name]}` as const;
    const mark = required ? '*' : text('registerBusinessForm.common.optional');
    return {
      ...chain(name),
      label: `${text(`${field}.label`)} ${mark}`,
      placeholder: text(`${field}.placeholder`),
      value: values[name],
      // What stands in the empty field is in the app's language.
      latin: !PROSE.includes(name) && !!values[name],
      onChangeText: (typed: string) => change({ [name]: typed }),
    };
  };
  const digitsOf = (name: 'mobile' | 'whatsapp') => ({
    ...PHONE,
    onChangeText: (typed: string) => change({ [name]: keepDigits(typed) }),
    error: errorOf(name),
  });

  return (
    <>
      <SectionHead title={text('registerBusinessForm.placeInfo.title')} />
      <View {...part('name')}>
        <Field {...fieldOf('name', true)} error={errorOf('name')} />
      </View>
      <View {...part('mobile')}>
        <Field {...fieldOf('mobile', true)} {...digitsOf('mobile')} />
      </View>
      <Field {...fieldOf('phone')} {...PHONE} />
      <Field {...fieldOf('website')} {...WEB} />
      <Field {...fieldOf('telegram')} {...USER_NAME} />
      <Field {...fieldOf('instagram')} {...USER_NAME} />
      <View {...part('whatsapp')}>
        <Field {...fieldOf('whatsapp')} {...digitsOf('whatsapp')} />
      </View>
      <Field
        {...fieldOf('menu_link')}
        {...WEB}
        hint={text('registerBusinessForm.placeInfo.fields.menuLink.description')}
      />
      <BannerField
        picked={values.banner}
        stored={banner}
        onPick={(picked) => change({ banner: picked })}
        onDeleteStored={onDeleteBanner}
      />
      <View {...part('description')}>
        <Field
          {...fieldOf('description', true)}
          error={errorOf('description')}
          multiline
          numberOfLines={4}
          // Here the key begins a new line.
          submitBehavior="newline"
          returnKeyType="default"
        />
      </View>
    </>
  );
}

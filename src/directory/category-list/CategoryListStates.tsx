import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';

interface EmptyProps {
  failed: boolean;
  searched: boolean;
  hasCity: boolean;
  onRetry: () => void;
  onCityPress: () => void;
}

/** Says why there is no business to see, and what to do about it. */
export function EmptyCategoryList({ failed, searched, hasCity, onRetry, onCityPress }: EmptyProps) {
  const text = useText();
  if (failed) {
    return (
      <Notice
        icon="solar:cloud-cross-linear"
        title={text('errors.networkError')}
        button={{ text: text('common.retry'), onPress: onRetry }}
      />
    );
  }
  const changeCity = { text: text('menus.changeCity'), onPress: onCityPress };
  if (searched) {
    return (
      <Notice icon="solar:magnifer-linear" title={text('menus.noResults')} button={changeCity} />
    );
  }
  return (
    <Notice
      icon="solar:shop-2-linear"
      title={text(hasCity ? 'menus.noBusinessesInCategoryTitle' : 'menus.selectCity')}
      text={text(hasCity ? 'menus.noBusinessesInCategoryDescription' : 'menus.citySelectFirstBody')}
      button={changeCity}
    />
  );
}

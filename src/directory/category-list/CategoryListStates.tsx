/*
 * Chooses the message for an empty category list by testing the possible reasons in a fixed order:
 * a failed load, a search without results, then the city. Each message has a button that deals
 * with its own reason.
 */
import { useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';

interface EmptyProps {
  failed: boolean;
  searched: boolean;
  hasCity: boolean;
  onRetry: () => void;
  onCityPress: () => void;
  onClearSearch: () => void;
}

/** Says why there is no business to see, and what to do about it. */
export function EmptyCategoryList({
  failed,
  searched,
  hasCity,
  onRetry,
  onCityPress,
  onClearSearch,
}: EmptyProps) {
  const text = useText();
  if (failed) {
    return <LoadFailure title={text('errors.networkError')} onRetry={onRetry} />;
  }
  // Tested before the city, so a fruitless search offers to clear the words even when a city is
  // chosen.
  if (searched) {
    return (
      <Notice
        icon="solar:magnifer-linear"
        title={text('menus.noResults')}
        button={{ text: text('search.clearSearch'), onPress: onClearSearch }}
      />
    );
  }
  // `hasCity` changes only the words; the button leads to the choice of city either way.
  return (
    <Notice
      icon="solar:shop-2-linear"
      title={text(hasCity ? 'menus.noBusinessesInCategoryTitle' : 'menus.selectCity')}
      text={text(hasCity ? 'menus.noBusinessesInCategoryDescription' : 'menus.citySelectFirstBody')}
      button={{ text: text('menus.changeCity'), onPress: onCityPress }}
    />
  );
}

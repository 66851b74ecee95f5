/*
 * Lets an owner choose the categories of a business and saves the choice as a whole.
 * `CategoryBrowser` changes the values of `useChosenCategories`, and the button in `SavePage`
 * passes them to `run`, which sends them and reloads the business. The choice is settled only once
 * that reload has worked.
 */
import { tellFailure } from '@/core/api/failureReason';
import type { Id } from '@/core/records/serverRecord';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { syncBusinessCategories } from '../../panel/businessPanelApi';
import { CategoryBrowser } from '../categories/CategoryBrowser';
import { useChosenCategories } from '../categories/useChosenCategories';
import { SavePage } from './SavePage';
import type { TabProps } from './tab';
import { useBusinessChange } from './useBusinessChange';

/** Under which categories customers find a business. */
export function SelectCategories({ business, outdated, top, reload }: TabProps) {
  const text = useText();
  const { values, change, settle, changed, drop } = useChosenCategories(business);
  const tell = (title: string) => ({ kind: 'error' as const, title, duration: 3000 });
  const { run, busy } = useBusinessChange({
    of: [business.id, 'categories'],
    // The complete list of chosen ids goes out, not just what was added or removed.
    send: (by, category_ids: Id[]) =>
      syncBusinessCategories(by, { business_id: business.id, category_ids }),
    reload,
    done: 'registerBusinessForm.selectCategories.toastSaved',
    failed(error) {
      const failed = 'registerBusinessForm.selectCategories.toastUpdateError';
      // The toast has a title alone, so the reason takes its place; without a reason, the general
      // title stays.
      const { title, text: reason = title } = tellFailure(text, error, failed);
      return tell(reason);
    },
    // If the reload fails, the page still has the older business, so the choice stays unsettled.
    onDone: (categories, isShown) => isShown && settle({ categories }),
  });

  // An empty choice is not sent: the user gets a toast instead, and `run` isn't called.
  const businessCategoryHandler = () =>
    values.categories.length
      ? run(values.categories)
      : showToast(tell(text('registerBusinessForm.selectCategories.toastNoneChosen')));

  return (
    <SavePage
      top={top}
      onSave={businessCategoryHandler}
      busy={busy}
      changed={changed.map(() => text('registerBusinessForm.steps.categories'))}
      drop={drop}
      outdated={outdated}
    >
      <CategoryBrowser
        chosen={values.categories}
        onChange={(categories) => change({ categories })}
      />
    </SavePage>
  );
}

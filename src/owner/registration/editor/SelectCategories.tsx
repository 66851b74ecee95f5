import { refusalMessage } from '@/core/api/refusalMessage';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { syncBusinessCategories } from '../../panel/businessPanelApi';
import { CategoryBrowser } from '../categories/CategoryBrowser';
import { useChosenCategories } from '../categories/useChosenCategories';
import { FormPage } from '../FormPage';
import { useUpload } from '../useUpload';
import { SaveFoot } from './SaveFoot';
import { sendJoined } from './sendJoined';
import type { TabProps } from './tab';
import { useChange } from './useChange';

/** Under which categories customers find a business. */
export function SelectCategories({ business, outdated, top, reload }: TabProps) {
  const text = useText();
  const { values, change: choose, settle, versions, changed, drop } = useChosenCategories(business);
  const change = useChange(reload);
  const { run, busy } = useUpload(business.id, 'categories');
  const name = text('registerBusinessForm.steps.categories');
  const tell = (title: string) => ({ kind: 'error' as const, title, duration: 3000 });

  function businessCategoryHandler() {
    if (!values.categories.length) {
      return showToast(tell(text('registerBusinessForm.selectCategories.toastNoneChosen')));
    }
    const request = sendJoined(business.id, {
      text,
      versions,
      // What one side has chosen and the other has taken out is never the same.
      nameOf: () => name,
      send: (by, { categories }) =>
        syncBusinessCategories(by, { business_id: business.id, category_ids: categories }),
    });
    void run(async () => {
      const saved = await change(request, {
        done: 'registerBusinessForm.selectCategories.toastSaved',
        failed: (error) =>
          tell(
            refusalMessage(error) || text('registerBusinessForm.selectCategories.toastUpdateError'),
          ),
      });
      if (saved?.shown) settle(values);
    });
  }

  return (
    <FormPage
      top={top}
      foot={
        <SaveFoot
          onSave={businessCategoryHandler}
          busy={busy}
          changed={changed.map(() => name)}
          onDrop={drop}
          outdated={outdated}
        />
      }
    >
      <CategoryBrowser
        chosen={values.categories}
        onChange={(categories) => choose({ categories })}
      />
    </FormPage>
  );
}

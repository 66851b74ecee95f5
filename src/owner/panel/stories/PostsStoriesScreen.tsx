/*
 * Shows the screen on which an owner chooses one of their businesses and works with its stories.
 * The loaded list of businesses decides what stands under the head: the chooser, a notice that
 * there are none, a failure with a retry, or skeletons while neither data nor an error has come.
 * The chooser holds one set of story actions and hands it down, so that a change under way is not
 * tied to the part that shows a single business.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import CustomSelect from '@/core/forms/CustomSelect';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';
import { ScrollView } from '@/kit/scrolling';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import type { OwnBusiness } from '../../ownBusiness';
import { useOwnBusinesses } from '../../useOwnBusinesses';
import { businessOptions } from '../businessOptions';
import { NoBusiness } from '../NoBusiness';
import { PanelFailure } from '../PanelFailure';
import { PanelHead } from '../PanelHead';
import { Stories } from './Stories';
import { useStoryActions } from './useStories';

/** Where an owner publishes stories for one of their businesses. */
export function PostsStoriesScreen() {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  // The data is looked at before the error, so a list that is there stays in sight even when an
  // error comes with it. An empty list counts as loaded and leads to NoBusiness, not to the
  // skeletons.
  const { data, error, refetch } = useOwnBusinesses();
  return (
    <>
      <PanelHead title={text('businessManagement.stories.title')} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}>
        {data?.length ? (
          <ChosenStories businesses={data} />
        ) : data ? (
          <NoBusiness
            title={text('businessManagement.postsStories.noBusiness.title')}
            text={text('businessManagement.postsStories.noBusiness.description')}
          />
        ) : error ? (
          <PanelFailure
            error={error}
            title={text('businessManagement.postsStories.errors.loadBusinesses')}
            onRetry={refetch}
          />
        ) : (
          <>
            <Skeleton width="100%" height={80} radius={config.radius.medium} />
            <Skeleton width="100%" height={320} radius={config.radius.large} />
          </>
        )}
      </ScrollView>
    </>
  );
}

function ChosenStories({ businesses }: { businesses: OwnBusiness[] }) {
  const text = useText();
  const { locale } = useLocale();
  const options = businessOptions(businesses, locale);
  // The first option counts only on the first render. If the chosen business later drops out of
  // the list, no option matches and the notice asks for another choice.
  const [value, setValue] = useState(options[0]?.value);
  const chosen = options.find((option) => option.value === value);
  // These stand above the keyed Stories, which starts anew with each business. The select needs
  // the same busy flag to stay locked during an upload or a deletion.
  const actions = useStoryActions();
  return (
    <>
      <CustomSelect
        placeholder={text('businessManagement.postsStories.selectBusiness.label')}
        value={value}
        options={options}
        onSelect={setValue}
        position="bottom"
        // What is on its way is still shown, and kept for another try.
        disabled={actions.busy}
      />
      {chosen ? (
        // What was picked for one business isn't for another.
        <Stories key={chosen.value} businessId={chosen.value} actions={actions} />
      ) : (
        <Notice
          icon="solar:shop-linear"
          title={text('businessManagement.postsStories.selectBusiness.hint')}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
});

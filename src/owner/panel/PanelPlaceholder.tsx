/*
 * Finds the title of the current route among the drawer's entries and shows it above a notice that
 * the screen is still to come.
 */
import { useRoute } from '@react-navigation/native';

import { useText } from '@/i18n/LocaleProvider';
import { Notice } from '@/kit/Notice';

import { PANEL_SECTIONS } from './drawer/panelEntries';
import { PanelHead } from './PanelHead';

/** Stands in for a screen of the panel that isn't there yet. */
export function PanelPlaceholder() {
  const text = useText();
  const { name } = useRoute();
  // A route without an entry in the drawer gives `undefined`, and the head then gets no title.
  const entry = PANEL_SECTIONS.flatMap(({ entries }) => entries).find(
    ({ route }) => route === name,
  );
  return (
    <>
      <PanelHead title={entry && text(entry.name)} />
      <Notice icon="solar:widget-5-linear" title={text('common.comingSoon')} />
    </>
  );
}

import type { TextLookup } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';

import { joinForm, type Clash, type Together, type Versions } from './joinChanges';

export interface JoinOptions<Values> {
  text: TextLookup;
  /** Names to the user what a path leads to: a field, or a row in it and a part of that. */
  nameOf: (path: [field: keyof Values & string, ...parts: string[]]) => string;
  /**
   * How a field of the saved form reads whose value doesn't speak for itself. Without words, such as
   * for a picture, its name stands alone.
   */
  wordsOf?: (field: keyof Values, saved: Values) => string | undefined;
  together?: Together<Values>;
}

/**
 * Gives what to save of a form: what was typed, over what others have saved since it was opened.
 * Where both have changed the same, the user sees it and chooses. Nothing when they would rather go
 * back to the form.
 */
export function joinOrAsk<Values extends object>(
  versions: Versions<Values>,
  { text, nameOf, wordsOf, together }: JoinOptions<Values>,
) {
  const { mine, theirs, clashes } = joinForm(versions, together);
  if (!clashes.length) return Promise.resolve(mine);
  function describe({ path, theirs: value }: Clash) {
    const place = path as Parameters<typeof nameOf>[0];
    const ownWords = typeof value === 'string' ? value || '—' : '';
    const words =
      value === undefined
        ? text('common.deletedElsewhere')
        : (wordsOf?.(place[0], versions.now) ?? ownWords);
    return [nameOf(place), words].filter(Boolean).join(': ');
  }
  return new Promise<Values | null>((resolve) =>
    showDialog({
      title: text('common.changedElsewhere'),
      text: clashes.map(describe).join('\n'),
      buttons: [
        { text: text('common.cancel'), style: 'cancel', onPress: () => resolve(null) },
        { text: text('common.keepTheirs'), onPress: () => resolve(theirs) },
        { text: text('common.keepMine'), onPress: () => resolve(mine) },
      ],
    }),
  );
}

import type { TextLookup } from '@/i18n/i18n';
import { showDialog } from '@/platform/dialogs';

import { joinForm, type Clash, type Together, type Versions } from './joinChanges';

export interface JoinOptions<Values> {
  text: TextLookup;
  /** Names a field to the user. */
  nameOf: (path: string[]) => string;
  /** How a value reads that isn't a text. Without words, such as for a picture, its name stands alone. */
  wordsOf?: (clash: Clash) => string;
  together?: Together<Values>;
}

/**
 * Gives what to save of a form: what was typed, over what others have saved since it was opened.
 * Where both have changed the same, the user sees it and chooses. Nothing when they would rather go
 * back to the form.
 */
export function joinOrAsk<Values extends object>(
  versions: Versions<Values>,
  { text, nameOf, wordsOf = () => '', together }: JoinOptions<Values>,
) {
  const { mine, theirs, clashes } = joinForm(versions, together);
  if (!clashes.length) return Promise.resolve(mine);
  function describe(clash: Clash) {
    const { path, theirs: value } = clash;
    const isGone = value === undefined;
    const words = typeof value === 'string' ? value || '—' : wordsOf(clash);
    return [nameOf(path), isGone ? text('common.deletedElsewhere') : words]
      .filter(Boolean)
      .join(': ');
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

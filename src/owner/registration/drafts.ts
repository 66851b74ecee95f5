import { create } from 'zustand';

import { isRecord, valueAt } from '@/core/api/records';
import { openPhotoShelf } from '@/core/forms/photoShelf';
import {
  NOTHING_UNSAVED,
  typeOver,
  versionsOf,
  withoutSaved,
  type Unsaved,
} from '@/core/forms/unsaved';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { keepOnDevice } from '@/platform/keepOnDevice';

type Draft = Unsaved<Record<string, unknown>>;
type Drafts = Record<string, Draft>;

/** What owners have typed or picked and the server doesn't have yet, by the form it stands in. */
const useDrafts = create<Drafts>(() => ({}));

const device = keepOnDevice('business_drafts', 600, (userKey) =>
  useDrafts.setState(
    (drafts) =>
      Object.fromEntries(
        Object.entries(drafts).filter(([name]) => !name.startsWith(`${userKey}/`)),
      ),
    true,
  ),
);
const photos = openPhotoShelf('registration');
let restoring: Promise<void> | undefined;

/** Brings back what was typed in an earlier run. The forms wait for it. */
export const restoreDrafts = () => (restoring ??= restore());

async function restore() {
  const content = (await device.restore())?.content;
  if (isRecord(content)) useDrafts.setState(pickDrafts(await photos.restore(content)));
  useDrafts.subscribe((drafts) => {
    photos.keep(drafts);
    device.saveSoon(withoutEmpty(drafts));
  });
}

/** Only what has the shape of drafts: another version of the app can have kept something else. */
const pickDrafts = (content: ServerRecord) =>
  Object.fromEntries(
    Object.entries(content).filter((entry): entry is [string, Draft] => isDraft(entry[1])),
  );

const isDraft = (draft: unknown) =>
  isRecord(valueAt(draft, 'typed')) && isRecord(valueAt(draft, 'opened'));

const withoutEmpty = (drafts: Drafts) =>
  Object.fromEntries(
    Object.entries(drafts).filter(([, { typed }]) => Object.keys(typed).length > 0),
  );

/**
 * The values of a form: what the server has, and over it what was typed since. That stays through
 * failures, a reload, another step and another language, until the server has it.
 */
export function useDraft<Values extends object>(
  business: Id | undefined,
  form: string,
  stored: Values,
) {
  const name = draftName(useUserKey(), business, form);
  const unsaved = (useDrafts((drafts) => drafts[name]) ?? NOTHING_UNSAVED) as Unsaved<Values>;
  const update = (next: (before: Unsaved<Values>) => Unsaved<Values>) =>
    useDrafts.setState((drafts) => ({
      [name]: next((drafts[name] ?? NOTHING_UNSAVED) as Unsaved<Values>) as Draft,
    }));
  return {
    values: versionsOf(unsaved, stored).typed,
    /** For a save, with what the server has now. */
    versions: (now: Values) => versionsOf(unsaved, now),
    change: (changes: Partial<Values>) => update((before) => typeOver(before, stored, changes)),
    /** The server has these now. What has changed since they were sent stays. */
    settle(sent: Partial<Values>) {
      update((before) => withoutSaved(before, sent));
      void photos.tidy(useDrafts.getState());
    },
  };
}

/** The first form is begun before there is a business, which it then belongs to. */
export function adoptFirstDraft(userKey: string | null, business: Id) {
  const before = draftName(userKey, undefined, 'information');
  const after = draftName(userKey, business, 'information');
  const { [before]: draft } = useDrafts.getState();
  if (!draft) return;
  useDrafts.setState(({ [before]: _, ...others }) => ({ ...others, [after]: draft }), true);
}

const draftName = (userKey: string | null, business: Id | undefined, form: string) =>
  `${userKey}/${business ?? 'new'}/${form}`;

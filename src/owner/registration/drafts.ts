import { create } from 'zustand';

import { isRecord } from '@/core/api/records';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { keepOnDevice } from '@/platform/keepOnDevice';

import { openPhotoShelf } from '../photoShelf';

type Draft = Record<string, unknown>;
type Drafts = Record<string, Draft>;

/** What owners have typed or picked and the server doesn't have yet, by the form it stands in. */
const useDrafts = create<Drafts>(() => ({}));

const device = keepOnDevice('business_drafts', 600);
const photos = openPhotoShelf('registration');
let restoring: Promise<void> | undefined;

/** Brings back what was typed in an earlier run. The forms wait for it. */
export const restoreDrafts = () => (restoring ??= restore());

async function restore() {
  const content = (await device.restore())?.content;
  if (isRecord(content)) useDrafts.setState((await photos.restore(content)) as Drafts);
  useDrafts.subscribe((drafts) => {
    photos.keep(drafts);
    device.saveSoon(withoutEmpty(drafts));
  });
}

const withoutEmpty = (drafts: Drafts) =>
  Object.fromEntries(Object.entries(drafts).filter(([, draft]) => Object.keys(draft).length));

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
  const draft = useDrafts((drafts) => drafts[name]);
  return {
    values: { ...stored, ...draft } as Values,
    change: (changes: Partial<Values>) =>
      useDrafts.setState((drafts) => ({ [name]: { ...drafts[name], ...changes } })),
    /** The server has these now. What has changed since they were sent stays. */
    settle(sent: Partial<Values>) {
      useDrafts.setState((drafts) => ({
        [name]: Object.fromEntries(
          Object.entries(drafts[name] ?? {}).filter(
            ([field, value]) => !(field in sent) || sent[field as keyof Values] !== value,
          ),
        ),
      }));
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

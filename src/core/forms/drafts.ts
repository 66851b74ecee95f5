import { useEffect, useState } from 'react';
import { create } from 'zustand';

import { isRecord, readRecord, valueAt } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { keepOnDevice } from '@/platform/keepOnDevice';

import { changedFields } from './changedFields';
import { keepPhotos, restorePhotos, tidyPhotos } from './keptPhotos';

/** What was typed or picked, by the names of the fields. */
interface Draft {
  typed: Record<string, unknown>;
  /** From then on it would come as a surprise. Without it, it stays until it is sent. */
  until?: number;
}
type Drafts = Partial<Record<string, Draft>>;

/**
 * What people have typed or picked and the server doesn't have yet, by the form that it stands in. It
 * outlasts the screen, the session and the app, and each name begins with the user whose it is.
 */
const useDrafts = create<Drafts>(() => ({}));

const device = keepOnDevice('drafts', 600, (userKey) =>
  useDrafts.setState(
    (drafts) =>
      Object.fromEntries(
        Object.entries(drafts).filter(([name]) => !name.startsWith(nameOf(userKey, ''))),
      ),
    true,
  ),
);
let restoring: Promise<void> | undefined;

/** Brings back what was typed in an earlier run. What can't change under the eye waits for it. */
export const restoreDrafts = () => (restoring ??= restore());

async function restore() {
  const content = (await device.restore())?.content;
  const kept = isRecord(content) ? await restorePhotos(pickDrafts(content)) : {};
  useDrafts.setState((typedMeanwhile) => ({ ...kept, ...typedMeanwhile }));
  useDrafts.subscribe((drafts) => {
    keepPhotos(drafts);
    device.saveSoon(pickDrafts(drafts));
  });
}

/** Only what has the shape of drafts: another version of the app can have kept something else. */
const pickDrafts = (content: ServerRecord) =>
  Object.fromEntries(
    Object.entries(content).filter(
      (entry): entry is [string, Draft] => isDraft(entry[1]) && !isOver(entry[1], Date.now()),
    ),
  );

const isDraft = (draft: unknown): draft is Draft =>
  Object.keys(readRecord(valueAt(draft, 'typed'))).length > 0;

const isOver = ({ until = Infinity }: Draft, now: number) => until <= now;

/**
 * The values of a form: what the server has, and over it what was typed since. That stays through
 * failures, a reload, another screen and another language, until the server has it.
 */
export function useDraft<Values extends object>(
  form: string,
  stored: Values,
  /** How long after the last change it is still there when the form is opened again. */
  keptForMs?: number,
) {
  const userKey = useUserKey();
  const name = nameOf(userKey, form);
  useEffect(() => void restoreDrafts(), []);
  // Nothing goes while its form is open.
  const [openedAt] = useState(() => Date.now());
  const read = (draft?: Draft) =>
    (draft && !isOver(draft, openedAt) ? draft.typed : {}) as Partial<Values>;
  const typed = read(useDrafts((drafts) => drafts[name]));
  const update = (next: (before: Partial<Values>) => Partial<Values>) =>
    keepDraft(userKey, form, next(read(useDrafts.getState()[name])), keptForMs);
  const unsaved = changedFields(typed, stored);
  return {
    values: { ...stored, ...typed },
    /** What stands in the form otherwise than on the server. */
    changed: Object.keys(unsaved) as (keyof Values)[],
    /** What to send of a form that others may have saved since: what was changed here, over theirs. */
    putOver: (now: Values): Values => ({ ...now, ...unsaved }),
    /** What depends on the values by then, such as a row that joins a list, is given as a function. */
    change: (changes: Partial<Values> | ((now: Values) => Partial<Values>)) =>
      update((before) => {
        const changed = changes instanceof Function ? changes({ ...stored, ...before }) : changes;
        return changedFields({ ...before, ...changed }, stored);
      }),
    /** The server has these now. What has changed since they were sent stays. */
    settle(sent: Partial<Values>) {
      update((before) => changedFields(before, sent));
      void tidyPhotos(useDrafts.getState());
    },
    /** Its user wants none of it. */
    drop: () => dropDraft(userKey, form),
  };
}

// The same for a form that holds its values itself.

type UserKey = string | null;

export function readDraft<Values extends object>(userKey: UserKey, form: string) {
  const draft = useDrafts.getState()[nameOf(userKey, form)];
  return draft && !isOver(draft, Date.now()) ? (draft.typed as Partial<Values>) : undefined;
}

/** The forms of one kind in which something was typed: their names begin alike. */
export const findDrafts = <Values extends object>(userKey: UserKey, kind: string) =>
  Object.keys(useDrafts.getState())
    .filter((name) => name.startsWith(nameOf(userKey, kind)))
    .map((name) => name.slice(nameOf(userKey, '').length))
    .flatMap((form) => {
      const typed = readDraft<Values>(userKey, form);
      return typed ? [{ form, typed }] : [];
    });

export function keepDraft<Values extends object>(
  userKey: UserKey,
  form: string,
  typed: Partial<Values>,
  keptForMs?: number,
) {
  const until = keptForMs && Date.now() + keptForMs;
  put(nameOf(userKey, form), Object.keys(typed).length ? { typed, until } : undefined);
}

export function dropDraft(userKey: UserKey, form: string) {
  const name = nameOf(userKey, form);
  if (!useDrafts.getState()[name]) return;
  put(name);
  void tidyPhotos(useDrafts.getState());
}

/** What was typed into one form goes on in another one. */
export function moveDraft(userKey: UserKey, from: string, to: string) {
  const draft = useDrafts.getState()[nameOf(userKey, from)];
  if (!draft) return;
  put(nameOf(userKey, from));
  put(nameOf(userKey, to), draft);
}

const nameOf = (userKey: UserKey, form: string) => `${userKey}/${form}`;

const put = (name: string, draft?: Draft) =>
  useDrafts.setState(
    ({ [name]: _, ...others }) => (draft ? { ...others, [name]: draft } : others),
    true,
  );

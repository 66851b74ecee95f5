import { appendFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs';

/** The runner empties this folder when a run begins. */
export const NOTES = 'node_modules/.cache/lost-answers';

interface Noted {
  /** Such as `PUT /user/addresses/{id}`. */
  change: string;
  /** The test that has made it. */
  test: string;
}

/** A change that was made while the phone changed hands. */
interface HandedOver extends Noted {
  /** What reached its next user. */
  leaks: string[];
}

function openNotes<Note>(name: string) {
  const file = `${NOTES}/${name}.txt`;
  return {
    add(note: Note) {
      mkdirSync(NOTES, { recursive: true });
      appendFileSync(file, `${JSON.stringify(note)}\n`);
    },
    read: () => (existsSync(file) ? readFileSync(file, 'utf8').trim().split('\n') : []).map(parse),
  };
  function parse(line: string): Note {
    return JSON.parse(line);
  }
}

/** The changes whose answers were lost in this run. */
export const tried = openNotes<Noted>('tried');
/** Each is for one test, so that none is made twice; for another one when that has failed. */
export const claimed = openNotes<Noted & { hasFailed?: boolean }>('claimed');
export const handedOver = openNotes<HandedOver>('handed-over');

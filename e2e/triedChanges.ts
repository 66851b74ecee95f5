import { appendFileSync, existsSync, mkdirSync, readFileSync } from 'node:fs';

/** The runner empties this folder when a run begins. */
export const NOTES = 'node_modules/.cache/lost-answers';
const FILE = `${NOTES}/tried.txt`;

/** Notes a change whose answer was lost in this run, such as `PUT /user/addresses/{id}`. */
export function noteTried(change: string) {
  mkdirSync(NOTES, { recursive: true });
  appendFileSync(FILE, `${change}\n`);
}

export const readTried = () => (existsSync(FILE) ? readFileSync(FILE, 'utf8').split('\n') : []);

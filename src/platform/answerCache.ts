/**
 * For what is only somebody's own. Android's cache knows answers by their address alone, so it would
 * give them to the next person, and no sign-out empties it.
 */
export const KEEP_NO_ANSWER = { 'Cache-Control': 'no-store' };

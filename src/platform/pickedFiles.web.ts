import type { PickedMedia } from './pickedMedia';

/** A page that is loaded again has lost the files that it was given. */
export const isStillThere = (_: PickedMedia) => false;

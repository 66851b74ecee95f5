/*
 * Ties `PhotosTab` to the `workSamples` list and passes the tab's props on.
 */
import { PhotosTab } from './PhotosTab';
import type { TabProps } from './tab';

export const WorkSamples = (tab: TabProps) => <PhotosTab {...tab} name="workSamples" />;

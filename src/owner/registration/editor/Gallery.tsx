/*
 * Binds the photo tab to the list named "gallery".
 */
import { PhotosTab } from './PhotosTab';
import type { TabProps } from './tab';

export const Gallery = (tab: TabProps) => <PhotosTab {...tab} name="gallery" />;

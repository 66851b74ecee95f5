import { launchImageLibraryAsync } from 'expo-image-picker';

import { appendFile } from './formFile';
import { detectMediaType } from './pickedMedia';
import { pickMedia } from './pickMedia';
import { pickMedia as pickInBrowser } from './pickMedia.web';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));

const answer = (...assets: object[]) =>
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets } as never);

test.each([
  [{ type: 'VIDEO/mp4', uri: 'x.jpg' }, 'video'],
  [{ type: 'image/png', mediaType: 'video', uri: 'x' }, 'image'],
  [{ mediaType: 'pairedVideo', uri: 'x.jpg' }, 'video'],
  [{ uri: 'file:///clip.MOV?size=1#t' }, 'video'],
  [{ fileName: 'clip.jpg', uri: 'file:///x.mp4' }, 'image'],
  [{ uri: 'file:///x' }, 'image'],
])('%p is of the kind %s', (clues, kind) => expect(detectMediaType(clues)).toBe(kind));

test('a video of 60.5 seconds is as long on a phone as in a browser', async () => {
  const video = { uri: 'file:///x.mp4', mimeType: 'video/mp4', type: 'video' };
  answer({ ...video, duration: 60500 });
  expect(await pickMedia()).toMatchObject([{ durationMs: 60500 }]);
  answer({ ...video, duration: 60.5 }, { ...video, duration: Infinity });
  const media = await pickInBrowser();
  expect(media.map(({ durationMs }) => durationMs)).toEqual([60500, undefined]);
});

test("a photo goes up as what the phone's copy of it is", async () => {
  answer({ uri: 'file:///1.jpeg', mimeType: 'image/heic', fileName: 'IMG_1.HEIC', type: 'image' });
  const media = await pickMedia();
  const append = jest.fn();
  appendFile({ append } as never, 'image', media[0]!, 'banner.jpg');
  const part = { uri: 'file:///1.jpeg', type: 'image/jpeg', name: 'IMG_1.jpg' };
  expect(append).toHaveBeenCalledWith('image', part);
});

test('a cancelled pick gives nothing, and neither does a refused one', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  expect(await pickMedia()).toEqual([]);
  jest.mocked(launchImageLibraryAsync).mockRejectedValue(new Error('Permission denied'));
  expect(await pickMedia()).toEqual([]);
});

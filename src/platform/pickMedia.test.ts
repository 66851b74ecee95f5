import { ImageManipulator } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';

import { appendFile } from './formFile';
import { detectMediaType } from './pickedMedia';
import { pickMedia } from './pickMedia';
import { pickMedia as pickInBrowser } from './pickMedia.web';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({
  File: class {
    size = 300_000;
  },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: { manipulate: jest.fn() },
}));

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

test('a photo is made smaller than any server refuses, if the device can read it', async () => {
  const resize = jest.fn(() => ({ renderAsync, release: jest.fn() }));
  const saveAsync = jest.fn(async () => ({ uri: 'file:///small.jpg' }));
  const renderAsync = jest.fn(async () => ({ saveAsync, release: jest.fn() }));
  jest.mocked(ImageManipulator.manipulate).mockReturnValue({ resize } as never);
  const photo = { uri: 'file:///1.jpg', type: 'image', width: 3000, height: 4000, fileSize: 5e6 };
  answer(photo, { ...photo, width: 1080, height: 1920 });
  const [large, small] = await pickMedia();
  expect(resize.mock.calls).toEqual([[{ width: 1440, height: 1920 }]]);
  expect(large).toMatchObject({ uri: 'file:///small.jpg', fileSize: 300_000 });
  expect(small).toMatchObject({ uri: photo.uri, fileSize: photo.fileSize });

  renderAsync.mockRejectedValue(new Error('Out of memory'));
  answer(photo);
  expect(await pickMedia()).toMatchObject([{ uri: photo.uri }]);
});

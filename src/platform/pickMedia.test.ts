/*
 * Runs the phone's and the browser's picking against a faked photo library. A test sets the
 * library's answer, then picks; on the phone's side, fake file and image modules record in one
 * shared object what was resized and deleted. Telling photos from videos is tested without a pick.
 */
import { launchImageLibraryAsync } from 'expo-image-picker';

import { appendFile } from './formFile';
import { detectMediaType } from './pickedMedia';
import { pickMedia } from './pickMedia';
import { pickMedia as pickInBrowser } from './pickMedia.web';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('expo-file-system', () => ({
  File: function (uri: string) {
    return { size: 300_000, delete: () => mockPhone.deleted.push(uri) };
  },
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: { manipulate: () => ({ ...mockPhone, release: jest.fn() }) },
}));

/**
 * Jest lifts the mock calls above this line and lets their factories name an outside variable only
 * if it begins with "mock". They read it inside functions, since it has no value yet when they are
 * lifted.
 */
const mockPhone = {
  deleted: [] as string[],
  resize: jest.fn(),
  renderAsync: jest.fn(async () => ({
    saveAsync: async () => ({ uri: 'file:///copy.jpg' }),
    release: jest.fn(),
  })),
};
beforeEach(() => (mockPhone.deleted.length = 0));

const answer = (...assets: object[]) =>
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets } as never);

// The content type outweighs the library's kind, and that outweighs the name. A file name goes
// before the address, whose query is cut off before its ending is read.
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
  // 60.5 times 1000 gives 60500; an endless duration is left out.
  answer({ ...video, duration: 60.5 }, { ...video, duration: Infinity });
  const media = await pickInBrowser();
  expect(media.map(({ durationMs }) => durationMs)).toEqual([60500, undefined]);
});

test("a photo goes up as what the phone's copy of it is", async () => {
  // The HEIC type is passed over: the address doesn't end in .png, so the copy counts as a JPEG
  // and the name gets .jpg.
  answer({ uri: 'file:///1.jpeg', mimeType: 'image/heic', fileName: 'IMG_1.HEIC', type: 'image' });
  const media = await pickMedia();
  const append = jest.fn();
  appendFile({ append } as never, 'image', media[0]!, 'banner.jpg');
  const part = { uri: 'file:///copy.jpg', type: 'image/jpeg', name: 'IMG_1.jpg' };
  expect(append).toHaveBeenCalledWith('image', part);
});

test('a cancelled pick gives nothing, and neither does a refused one', async () => {
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: true, assets: null });
  expect(await pickMedia()).toEqual([]);
  jest.mocked(launchImageLibraryAsync).mockRejectedValue(new Error('Permission denied'));
  expect(await pickMedia()).toEqual([]);
});

test('of each photo a copy goes out, which is small and tells no place, and nothing else', async () => {
  const photo = { uri: 'file:///1.jpg', type: 'image', width: 3000, height: 4000, fileSize: 5e6 };
  // For the first photo 1920 / 4000 is 0.48, which turns 3000 into 1440. This one's longest side
  // is 1920 already, so it is copied without resizing.
  answer(photo, { ...photo, uri: 'file:///2.jpg', width: 1080, height: 1920 });
  const copy = { uri: 'file:///copy.jpg', fileSize: 300_000 };
  expect(await pickMedia()).toMatchObject([copy, copy]);
  expect(mockPhone.resize.mock.calls).toEqual([[{ width: 1440, height: 1920 }]]);
  expect(mockPhone.deleted).toEqual(['file:///1.jpg', 'file:///2.jpg']);

  // Only one render fails, so one of the two photos still comes back.
  mockPhone.renderAsync.mockRejectedValueOnce(new Error('Out of memory'));
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  answer(photo, photo);
  const onUnreadable = jest.fn();
  expect(await pickMedia({ onUnreadable })).toMatchObject([copy]);
  expect(onUnreadable).toHaveBeenCalledTimes(1);
});

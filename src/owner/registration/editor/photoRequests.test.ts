import { BackendError } from '@/core/api/http';

import { refusedPhoto } from './photoRequests';

test('a refused photo of the gallery says longer, and with the beginning of the answer, what was wrong', () => {
  const response = { status: 422, headers: {}, data: 'x'.repeat(300) };
  const failure = new BackendError('Request failed', undefined, response);
  const text = `server 422: ${'x'.repeat(120)}`;
  expect(refusedPhoto('gallery', 'No', failure)).toMatchObject({ text, duration: 6000 });
  expect(refusedPhoto('workSamples', 'No', failure)).toEqual({
    kind: 'error',
    title: 'No',
    duration: 3000,
  });
});

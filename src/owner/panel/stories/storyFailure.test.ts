/*
 * Sends a story against faked answers and checks which English sentence the owner gets for each
 * failure. The table covers web pages, bare statuses and the shapes in which validation errors
 * come.
 */
import { createStory } from '@/business/publishing';
import { Sender } from '@/core/api/sender';
import { textIn } from '@/i18n/i18n';

import { answerRequests } from '../../../../testing/answerRequests';
import { getStoryErrorMessage } from './storyFailure';

const json = (status: number, data: object) => ({ status, data });
/**
 * A page is refused whatever its status, even 200, and its markup must not reach the owner.
 */
const page = (status: number) => ({ status, data: '<html>nginx</html>', type: 'text/html' });

test.each([
  [page(413), 'File is too large. Please upload a smaller file.'],
  [page(502), 'Story could not be created. Please try again.'],
  [page(200), 'Story could not be created. Please try again.'],
  [json(403, {}), 'You do not have permission to create this story.'],
  [json(404, {}), 'Story upload endpoint was not found.'],
  [json(413, { message: 'At most 10 MB' }), 'At most 10 MB'],
  [json(422, { message: 'Invalid', errors: { image: ['Too wide'] } }), 'Too wide'],
  [json(422, { errors: { image: { max: ['Too wide', 'Too high'] } } }), 'Too wide'],
  [json(422, { errors: ['Too wide'] }), 'Too wide'],
  [json(422, { message: 'Invalid', errors: [] }), 'Invalid'],
])('says why a story was refused: %j', async (answer, message) => {
  answerRequests(() => answer);
  // The catch turns the rejection into a value. If the call succeeded, its result would be tested
  // as an error and get the general message.
  const error = await createStory(new Sender(), 7, new FormData(), 'sendAgain').catch(
    (failure: unknown) => failure,
  );
  expect(getStoryErrorMessage(error, textIn('en'))).toBe(message);
});

/*
 * Adds and deletes the stories of a business for its owner. Both handlers first look for the
 * business of the path among those the person owns, so an unknown business and somebody else's get
 * the same 403. A new story goes into the shared list only after its file has been checked and
 * kept.
 */
import { allStories } from '../../directory/stories';
import { SentFile } from '../../files/SentFile';
import { keepFile } from '../../files/uploads';
import {
  ok,
  refuse,
  refuseFields,
  type SignedInHandler,
  type SignedInRequest,
} from '../../protocol';
import type { State } from '../../state';
import { inOwnWords, textOf } from '../registration/readBusinessForm';

const HOUR = 3_600_000;
const MEGABYTE = 1024 * 1024;
/**
 * In bytes: a picture may have up to 10 × 1,048,576 = 10,485,760.
 */
const LARGEST = { image: 10 * MEGABYTE, video: 60 * MEGABYTE };

export const addStory: SignedInHandler = (request, state) => {
  const { body } = request;
  const businessId = findOwn(request, state);
  if (!businessId) return refuse(403, 'You do not have permission to create this story.');
  // Whatever isn't 'video' counts as an image. The kind also names the field that has to hold the
  // file.
  const kind = body.media_type === 'video' ? 'video' : 'image';
  const file = body[kind];
  if (!(file instanceof SentFile)) return refuseFields({ [kind]: 'The file is missing.' });
  // Comes before `keepFile`, so that a file that is too large isn't kept.
  if (file.content.length > LARGEST[kind]) return refuse(413, 'This file is too large.');
  const media = keepFile(state, file, kind);
  if (!media) return refuseFields({ [kind]: `This file is not ${ARTICLES[kind]}.` });
  const title = textOf(body.title);
  // Missing, zero or unreadable hours become 24; '6' makes the story end 21,600,000 ms from now.
  const hours = Number(body.expires_in_hours) || 24;
  allStories(state).unshift({
    id: state.nextId++,
    businessId,
    title: title ? inOwnWords(title) : undefined,
    kind,
    media,
    still: kind === 'image' ? media : null,
    expiresAt: Date.now() + hours * HOUR,
  });
  return { status: 201, body: {} };
};

const ARTICLES = { image: 'a picture', video: 'a video' };

export const deleteStory: SignedInHandler = (request, state) => {
  const businessId = findOwn(request, state);
  if (!businessId) return refuse(403, 'You do not have permission to delete this story.');
  const stories = allStories(state);
  // Path parameters are texts, hence `String`. The business is compared too, or an owner could
  // delete a story of another business through the path of their own.
  const index = stories.findIndex(
    (story) => String(story.id) === request.params.storyId && story.businessId === businessId,
  );
  if (index < 0) return refuse(404, 'There is no such story.');
  stories.splice(index, 1);
  return ok({});
};

const findOwn = ({ params, person }: SignedInRequest, { businesses }: State) =>
  businesses.find(({ id, ownerId }) => String(id) === params.businessId && ownerId === person.id)
    ?.id;

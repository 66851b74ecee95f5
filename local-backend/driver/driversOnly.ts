import { refuse, type SignedInHandler } from '../protocol';

/** The role is looked at with every request: a session says only who somebody is. */
export function driversOnly(handle: SignedInHandler): SignedInHandler {
  return (request, state) =>
    request.person.driver?.status === 'approved'
      ? handle(request, state)
      : refuse(403, 'This is for drivers only.');
}

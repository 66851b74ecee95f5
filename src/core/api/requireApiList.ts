import { BackendError } from './BackendError';
import { extractApiList, valueAt } from './records';

/**
 * The list of a reply that always has one, also when it is empty. A reply without any comes from a
 * request that has failed, whatever its status says.
 */
export function requireApiList(reply: unknown, names: string[] = []) {
  const list = extractApiList(reply, names);
  const places = ['', 'data', 'data.data', ...names.flatMap((name) => [name, `data.${name}`])];
  if (!list.length && !places.some((path) => Array.isArray(valueAt(reply, path)))) {
    throw new BackendError('No list came');
  }
  return list;
}

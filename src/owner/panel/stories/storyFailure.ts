import { BackendError } from '@/core/api/http';
import { firstText, isRecord, valueAt } from '@/core/api/values';
import type { TextLookup } from '@/i18n/i18n';

/** Why a story couldn't be published: the server's own words, else what its status means. */
export function getStoryErrorMessage(error: unknown, text: TextLookup) {
  const response = error instanceof BackendError ? error.response : undefined;
  // Anything but JSON is the web page of a server on the way, which says nothing to the owner.
  const isJson = /\bjson\b/i.test(response?.headers['content-type'] ?? '');
  const body = isJson ? response?.data : undefined;
  const said =
    getFirstValidationError(valueAt(body, 'errors')) || firstText(valueAt(body, 'message'));
  if (said) return said;
  switch (response?.status) {
    case 413:
      return text('businessManagement.stories.errors.fileTooLarge');
    case 401:
    case 403:
      return text('businessManagement.stories.errors.permissionDenied');
    case 404:
      return text('businessManagement.stories.errors.endpointNotFound');
    default:
      return text('businessManagement.stories.errors.createFailed');
  }
}

/** The first text of the first field that is wrong: the server lists them in several shapes. */
export function getFirstValidationError(errors: unknown) {
  const [field] = Array.isArray(errors) ? errors : isRecord(errors) ? Object.values(errors) : [];
  if (!isRecord(field)) return firstText(Array.isArray(field) ? field[0] : field);
  return firstText(...Object.values(field).flat());
}

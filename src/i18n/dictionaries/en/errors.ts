/**
 * General failure messages that don't say which request or screen was involved.
 */
export const errors = {
  networkError: 'Network Error',
  pageNotFound: 'Page Not Found',
  screenFailed: 'Something went wrong',
};

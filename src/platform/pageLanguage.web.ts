/** Tells the browser which language the page is in: its screen reader chooses the voice by it. */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code;
}

/** A dictionary of many parts. Each part runs when a text of it is first looked up. */
export function inParts<Parts extends Record<string, () => object>>(parts: Parts) {
  const dictionary = {};
  for (const [name, get] of Object.entries(parts)) {
    Object.defineProperty(dictionary, name, { get, enumerable: true });
  }
  return dictionary as { [Name in keyof Parts]: ReturnType<Parts[Name]> };
}

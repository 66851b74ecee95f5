interface Store<Name> {
  get: (name: Name) => Promise<string | null>;
  set: (name: Name, value: string) => Promise<unknown>;
  remove: (name: Name) => Promise<unknown>;
}

/**
 * One text in one of the device's stores. What the store can't take, since it is full or can't
 * encrypt any more, lasts as long as the app runs; `set` rejects then.
 */
export function openEntry<Name>(store: Store<Name>, name: Name) {
  let unkept: string | null = null;
  return {
    get: async () => unkept ?? store.get(name),
    async set(value: string) {
      unkept = value;
      await store.set(name, value);
      unkept = null;
    },
    remove() {
      unkept = null;
      return store.remove(name);
    },
  };
}

type Forget = (userKey: string) => void;

const stores = new Set<Forget>();

/**
 * For a store that has in memory what it keeps on the device, and would write it again: it lets go of
 * what is a person's, who has deleted their account.
 */
export const onForget = (forget: Forget) => void stores.add(forget);

export const tellStores = (userKey: string) => stores.forEach((forget) => forget(userKey));

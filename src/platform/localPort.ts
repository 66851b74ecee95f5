/** Where `npm start` has put the local backend. */
export const localPort = process.env.EXPO_PUBLIC_LOCAL_PORT || 4000;

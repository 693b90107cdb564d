/** A frame's storage is deleted with the frame. */
export const clearWebStorage = async (): Promise<void> => {};

/** The browser's cookies are the sandbox's, which sets none. */
export const clearWebSession = clearWebStorage;

/** A frame's storage is deleted with the frame. */
export const clearWebStorage = async (): Promise<void> => {};

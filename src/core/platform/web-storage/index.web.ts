/** A frame's storage ends with the frame. */
export const clearWebStorage = async (): Promise<void> => {};

import type { PickedFile } from './types';

/** The address under which a picked picture can be shown. */
export const usePreview = ({ uri }: PickedFile): string | undefined => uri;

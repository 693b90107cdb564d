export type PickedFile = {
  uri: string;
  name: string;
  /** Such as "image/png". */
  type: string;
  /** In bytes, if the phone knows it. */
  size?: number;
  /** For uploads: `form.append('file', content, name)`. */
  content: Blob;
};

/** Resolves to undefined if the customer closes the picker. Rejects if the files can't be read. */
export type PickFiles = (types: string[]) => Promise<PickedFile[] | undefined>;

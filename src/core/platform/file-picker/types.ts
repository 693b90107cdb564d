export type PickedFile = {
  uri: string;
  name: string;
  /** Such as "image/png". */
  type: string;
  /** In bytes, where the phone tells. */
  size?: number;
  /** Goes into a form for upload: `form.append('file', content, name)`. */
  content: Blob;
};

/** Gives no list when the customer closes the picker. Fails when the files can't be reached. */
export type PickFiles = (types: string[]) => Promise<PickedFile[] | undefined>;

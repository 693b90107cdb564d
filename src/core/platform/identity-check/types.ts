export type IdentityCheckSettings = {
  /** Lets this phone send photos in the customer's name for a while. */
  sdkToken: string;
  flowSteps: {
    /** Says first what will be needed. */
    welcome: boolean;
    captureDocument: Record<never, never>;
  };
  theme: 'automatic';
};

export type FailureCode =
  /** The customer has left before the end. */
  | 'userExit'
  /** The phone doesn't let the app use the camera. */
  | 'cameraPermission'
  | 'cameraFailed'
  | 'uploadFailed';

/** Why there are no photos. It says nothing of the customer or the document. */
export class IdentityCheckError extends Error {
  constructor(readonly code: FailureCode) {
    super(`The identity check has ended: ${code}`);
  }
}

/** Takes a photo of a document, and leaves no copy on the phone. Fails with an `IdentityCheckError`. */
export type TakePhoto = () => Promise<{ type: string; content: Blob | Uint8Array<ArrayBuffer> }>;

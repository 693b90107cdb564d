export type IdentityCheckSettings = {
  /** A short-lived token that lets this phone upload photos for the customer. */
  sdkToken: string;
  flowSteps: {
    /** Shows first what the customer needs. */
    welcome: boolean;
    captureDocument: Record<never, never>;
  };
  theme: 'automatic';
};

export type FailureCode =
  /** The customer has left the check. */
  | 'userExit'
  /** The app has no permission for the camera. */
  | 'cameraPermission'
  | 'cameraFailed'
  | 'uploadFailed';

/** Why the check ended without a photo. Holds nothing about the customer or the document. */
export class IdentityCheckError extends Error {
  constructor(readonly code: FailureCode) {
    super(`The identity check has ended: ${code}`);
  }
}

/** Takes a photo and leaves no copy on the phone. Rejects with an `IdentityCheckError`. */
export type TakePhoto = () => Promise<{ type: string; content: Blob | Uint8Array<ArrayBuffer> }>;

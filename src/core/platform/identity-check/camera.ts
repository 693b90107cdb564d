/*
 * Takes one photo with the phone's camera and returns its bytes from memory, turning a refusal, a
 * failed launch or a cancelled camera into the matching `IdentityCheckError`.
 */
import { File } from 'expo-file-system';
import { launchCameraAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import { IdentityCheckError, type TakePhoto } from './types';

export const takePhoto: TakePhoto = async () => {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) throw new IdentityCheckError('cameraPermission');
  const { assets } = await launchCameraAsync({ mediaTypes: ['images'], quality: 0.8 }).catch(() => {
    throw new IdentityCheckError('cameraFailed');
  });
  const photo = assets?.[0];
  if (!photo) throw new IdentityCheckError('userExit');
  const file = new File(photo.uri);
  try {
    // Without this `await`, `finally` would delete the file before it is read.
    return { type: photo.mimeType ?? 'image/jpeg', content: await file.bytes() };
  } finally {
    file.delete();
  }
};

/*
 * Gets a photo on the web from the browser's camera, a chosen file or a drawn sample. All buttons
 * of the dialog act on one promise: a picture resolves it, while leaving or a broken camera
 * rejects it with an `IdentityCheckError`. The first outcome counts, and it also removes the
 * dialog and the back-key handler. The camera opens alongside, so the other buttons work without
 * waiting for it.
 */
import { phone } from '../phone-panel/phone';
import { STYLE as DIALOG_STYLE } from '../dialog/dialogStyle';
import { IdentityCheckError } from './types';

type Photo = { type: string; content: Blob };

const STYLE = `${DIALOG_STYLE}
.phone-camera { width: min(420px, calc(100vw - 32px)); }
.phone-camera video { display: block; width: 100%; aspect-ratio: 1.6; margin-top: 16px; object-fit: cover; border-radius: 12px; background: #120a20; }
.phone-camera video:not([data-is-on]) { display: none; }
.phone-camera div { justify-content: flex-start; margin: 12px -8px 0; }
`;

/** Sample documents, so that nobody has to show their own. The sandbox reads the result from the description. */
const samples = { 'A clear sample': 'clear', 'A blurred sample': 'blurred', 'A forged sample': 'forged' };

const drawSample = (kind: string): Photo => ({
  type: 'image/svg+xml',
  content: new Blob([
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 100"><desc>${kind}</desc><rect width="160" height="100" rx="8" fill="#8a5bd0"/></svg>`,
  ]),
});

/** Shows the browser's camera in the dialog, if there is one. */
async function openCamera(video: HTMLVideoElement) {
  // Browsers leave out `mediaDevices` on insecure pages, which gives undefined here. A refused
  // permission rejects instead.
  const stream = await navigator.mediaDevices?.getUserMedia({ video: { facingMode: 'environment' } });
  if (!stream) return undefined;
  video.srcObject = stream;
  await video.play();
  // Becomes the attribute `data-is-on`, without which the stylesheet hides the video.
  video.dataset.isOn = '';
  return stream;
}

const photograph = (video: HTMLVideoElement) =>
  new Promise<Photo>((resolve, reject) => {
    const canvas = document.createElement('canvas');
    // A canvas is 300 by 150 unless told otherwise, which would cut off a larger picture.
    Object.assign(canvas, { width: video.videoWidth, height: video.videoHeight });
    canvas.getContext('2d')?.drawImage(video, 0, 0);
    // The browser passes null if it can't encode the picture, for example when the video has no
    // size yet.
    canvas.toBlob(
      (content) =>
        content ? resolve({ type: content.type, content }) : reject(new IdentityCheckError('cameraFailed')),
      'image/jpeg',
    );
  });

/** Plays the phone's camera in a dialog, in which a person chooses the result. */
export function showCamera(): Promise<Photo> {
  const dialog = document.createElement('dialog');
  dialog.className = 'phone-dialog phone-camera';
  dialog.setAttribute('aria-label', 'Camera');
  const style = document.createElement('style');
  style.textContent = STYLE;
  const title = document.createElement('h2');
  title.textContent = 'Camera';
  const video = document.createElement('video');
  Object.assign(video, { muted: true, playsInline: true });
  const row = document.createElement('div');
  dialog.append(style, title, video, row);

  let stream: MediaStream | undefined;
  let releaseBackKey = () => {};
  return new Promise<Photo>((resolve, reject) => {
    const add = (label: string, act: () => void) => {
      const button = document.createElement('button');
      Object.assign(button, { type: 'button', textContent: label });
      button.addEventListener('click', act);
      row.append(button);
      return button;
    };
    const shutter = add('Take photo', () => photograph(video).then(resolve, reject));
    // There is nothing to photograph until a stream plays.
    shutter.hidden = true;
    // Not awaited, and a failure is ignored: the shutter then stays hidden, and a file or a sample
    // can still be chosen.
    openCamera(video).then(
      (opened) => {
        stream = opened;
        shutter.hidden = !opened;
        // The dialog may have closed before the camera was ready.
        if (!dialog.isConnected) stopAll(stream);
      },
      () => {},
    );

    const file = document.createElement('input');
    Object.assign(file, { type: 'file', accept: 'image/*', hidden: true });
    // Closing the file chooser without a choice settles nothing, so the dialog stays open.
    file.addEventListener('change', () => {
      const chosen = file.files?.[0];
      if (chosen) resolve({ type: chosen.type, content: chosen });
    });
    dialog.append(file);
    add('Choose a picture', () => file.click());
    for (const [label, kind] of Object.entries(samples)) add(label, () => resolve(drawSample(kind)));
    add('Break the camera', () => reject(new IdentityCheckError('cameraFailed')));
    const leave = () => reject(new IdentityCheckError('userExit'));
    add('Leave', leave);
    // Browsers fire `cancel` when Escape is pressed in a modal dialog. It has to reject too, or
    // the caller would wait forever.
    dialog.addEventListener('cancel', leave);
    releaseBackKey = phone.onBackKey(() => {
      leave();
      return true;
    });
    document.body.append(dialog);
    // The page of unit tests has no `showModal`.
    if (dialog.showModal) dialog.showModal();
    else dialog.open = true;
  }).finally(() => {
    // Runs after success and failure alike. `stream` is still undefined here if the camera isn't
    // ready, which is why the opening step checks `isConnected`.
    dialog.remove();
    releaseBackKey();
    stopAll(stream);
  });
}

const stopAll = (stream?: MediaStream) => stream?.getTracks().forEach((track) => track.stop());

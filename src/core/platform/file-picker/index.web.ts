import { phone } from '../phone-panel/phone';
import type { PickFiles } from './types';

export type { PickedFile } from './types';
export { usePreview } from './usePreview';

let picked = 0;

export const pickFiles: PickFiles = (types) =>
  new Promise((resolve, reject) => {
    if (phone.state.isFilePickerBroken) {
      reject(new Error('The files can not be reached'));
      return;
    }
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', multiple: true, accept: types.join(), hidden: true });
    input.dataset.testid = 'file-picker';
    input.addEventListener('cancel', () => {
      input.remove();
      resolve(undefined);
    });
    input.addEventListener('change', () => {
      input.remove();
      const files = [...(input.files ?? [])];
      resolve(
        files.map((file) => ({
          uri: `file:///picked/${(picked += 1)}/${file.name}`,
          name: file.name,
          type: file.type,
          size: file.size,
          content: file,
        })),
      );
    });
    document.body.append(input);
    input.click();
  });

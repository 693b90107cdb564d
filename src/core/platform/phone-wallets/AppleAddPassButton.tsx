import type { AppleAddPassButtonProps } from './types';

/** iOS draws this button. It needs the provisioning kit, which this build doesn't have. */
export const AppleAddPassButton = (_props: AppleAddPassButtonProps) => null;

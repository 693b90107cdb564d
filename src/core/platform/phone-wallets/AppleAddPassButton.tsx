import type { AppleAddPassButtonProps } from './types';

/** The system's own button, which comes with the provisioning kit. */
export const AppleAddPassButton = (_props: AppleAddPassButtonProps) => null;

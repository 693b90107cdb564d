export { Logo } from './Logo';
export type { IllustrationProps } from './illustration';

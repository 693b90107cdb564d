export { AnimatedScrollView } from './AnimatedScrollView';
export { ColorfulHeading } from './ColorfulHeading';
export { DrawnLine } from './DrawnLine';
export { DrawnTick } from './DrawnTick';
export { FadeIn } from './FadeIn';
export { RingMark, TickMark } from './marks';
export { getResponsiveSize, ResponsiveImage } from './ResponsiveImage';
export { TextLink } from './TextLink';
export { useReducedMotion } from './useReducedMotion';

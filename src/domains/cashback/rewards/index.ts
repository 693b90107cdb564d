export { MagicArt, MagicStars } from './prize-draw/MagicArt';
export { useMagicTransactionVisibility } from './prize-draw/useMagicTransactionVisibility';

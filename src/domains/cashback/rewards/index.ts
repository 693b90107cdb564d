export { MagicArt } from './prize-draw/MagicArt';
export { useMagicTransactionVisibility } from './prize-draw/useMagicTransactionVisibility';

export { CbcCardDocument, useCbcCardQuery, type CbcCardQuery } from './card.generated';
export { useCardholderOnboardingVisibility } from './cardholder-prompt/useCardholderOnboardingVisibility';
export { cardsToActivateWithWalletId, getPrimaryCard } from './cardRules';
export { CardArt } from './face/CardArt';
export type { CashbackCardType } from './types';

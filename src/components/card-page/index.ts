export {
  MobileSpreedlyTokenisationComponent,
  Mode,
  SpreedlyEnv,
  type SpreedlyCard,
  type SpreedlyResponse,
} from './MobileSpreedlyTokenisationComponent';

export {
  MobileSpreedlyTokenisationComponent,
  SpreedlyEnv,
  type SpreedlyResponse,
} from './MobileSpreedlyTokenisationComponent';

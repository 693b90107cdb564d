export { startFlags } from './domains';
export { FeatureId } from './FeatureId';
export {
  readBooleanFlag,
  useBooleanFlagValue,
  useFlagDetails,
  useObjectFlagValue,
  useStringFlagValue,
} from './flagValues';
export { withFeatureFlagProvider } from './withFeatureFlagProvider';

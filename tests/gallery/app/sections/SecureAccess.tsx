/*
 * Shows, for each value of SecureAccessType, its Icon and its BiometricsIcon at size 64, titled
 * with the value itself.
 */
import { BiometricsIcon, Icon } from '@/auth/components/BiometricsIcon';
import { SecureAccessType } from '@/core/session/state/appPreferences';
import { Sample } from '../Sample';

export function SecureAccess() {
  return Object.values(SecureAccessType).map((type) => (
    <Sample key={type} title={type}>
      <Icon type={type} />
      <BiometricsIcon type={type} size={64} />
    </Sample>
  ));
}

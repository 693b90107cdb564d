import { NavigationContainer } from '@/components/navigation-container';
import { MobileUpdateForm } from './MobileUpdateForm';
import { useUpdateMobile } from './useUpdateMobile';

export function MobileUpdate() {
  const { updateMobile, updatingMobile, unsavedMobile } = useUpdateMobile();
  return (
    <NavigationContainer title="Update mobile number">
      <MobileUpdateForm
        initialMobile={unsavedMobile}
        updatingMobile={updatingMobile}
        onUpdateMobilePress={updateMobile}
      />
    </NavigationContainer>
  );
}

import { useEffect, useState } from 'react';
import { hasFaceId, localAuthenticationPossible } from '@core/platform/biometrics';
import { getLocalAuthentication } from '@core/storage/markers';
import { appStore } from '@core/stores/appStore';

/** Whether the next sign-in may use face or fingerprint; for phones that can recognise their owner. */
export function useBiometricSwitch() {
  const [state, setState] = useState({ isPossible: false, isOn: false, isFace: false });

  useEffect(() => {
    let isCurrent = true;
    const read = async () => {
      const isPossible = await localAuthenticationPossible();
      // The store's own flag says nothing before the first change or biometric sign-in after a start.
      const isOn = await getLocalAuthentication();
      const isFace = await hasFaceId();
      if (isCurrent) setState({ isPossible, isOn, isFace });
    };
    // A phone that cannot tell gets no switch.
    read().catch(() => undefined);
    return () => {
      isCurrent = false;
    };
  }, []);

  const onValueChange = async (isOn: boolean) => {
    await appStore.setLocalAuthenticationEnabled(isOn);
    setState((current) => ({ ...current, isOn }));
  };

  return {
    isPossible: state.isPossible,
    isFace: state.isFace,
    switchProps: { value: state.isOn, onValueChange },
  };
}

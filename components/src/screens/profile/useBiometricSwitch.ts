import { useEffect, useState } from 'react';
import { hasFaceId, localAuthenticationPossible } from '@core/platform/biometrics';
import { appStore } from '@core/stores/appStore';

/** Whether the next sign-in may use face or fingerprint; for phones that can recognise their owner. */
export function useBiometricSwitch() {
  const [state, setState] = useState({ isPossible: false, isOn: false, isFace: false });

  useEffect(() => {
    let isCurrent = true;
    const read = async () => {
      const isPossible = await localAuthenticationPossible();
      const isOn = appStore.localAuthenticationEnabled;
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

import type { Ref } from 'react';
import type { IdentityPhoto } from '@core/stores/appStore';

export interface CameraHandle {
  takePicture: () => Promise<IdentityPhoto>;
}

export interface CameraPermission {
  granted: boolean;
  /** False once the phone refuses by itself, without asking its owner. */
  canAskAgain: boolean;
}

export interface CameraProps {
  ref?: Ref<CameraHandle>;
}

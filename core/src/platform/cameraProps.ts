import type { Ref } from 'react';
import type { IdentityPhoto } from '@core/stores/appStore';

export interface CameraHandle {
  takePicture: () => Promise<IdentityPhoto>;
}

export interface CameraProps {
  ref?: Ref<CameraHandle>;
}

import type { ReactNode } from 'react';
import { G } from 'react-native-svg';
import { Canvas } from '@components/icons/canvas';

/** The 24-unit grid: its shapes are filled even-odd, and only with a paint of their own. */
export function IconContainer({ children }: { children?: ReactNode }) {
  return (
    <Canvas width={24} height={24}>
      <G fillRule="evenodd">{children}</G>
    </Canvas>
  );
}

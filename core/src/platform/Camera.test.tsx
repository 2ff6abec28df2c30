/*
 * Checks against a mocked camera view that `takePicture` rejects until `onCameraReady` has been
 * called, and then passes the picture on.
 */
import { act, render, screen } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';
import { createRef } from 'react';
import { Camera } from './Camera';
import type { CameraHandle } from './cameraProps';

const mockTakePicture = jest.fn();
// A class, so that the ref receives an instance with `takePictureAsync`. Jest lifts this call
// above the imports, hence React is required inside.
jest.mock('expo-camera', () => ({
  CameraView: class extends jest.requireActual<typeof import('react')>('react').Component {
    takePictureAsync = mockTakePicture;
    render = () => null;
  },
}));

test('asks for no picture before the camera is ready, since Android would never give it', async () => {
  const camera = createRef<CameraHandle>();
  const picture = { uri: 'file://id.jpg', width: 4, height: 3, base64: 'aWQ=' };
  // Never settles: without the ready check the first expectation would hang.
  mockTakePicture.mockReturnValue(new Promise(() => {}));
  render(<Camera ref={camera} />);
  await expect(camera.current!.takePicture()).rejects.toThrow();

  mockTakePicture.mockResolvedValue(picture);
  act(() => screen.UNSAFE_getByType(CameraView).props.onCameraReady());
  await expect(camera.current!.takePicture()).resolves.toEqual(picture);
});

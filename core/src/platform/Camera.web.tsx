/*
 * Plays the browser's camera in a video element and takes stills from it through a canvas. Each
 * mounted `Camera` opens its own stream and stops it on unmount; the permission request opens
 * another only to raise the browser's question.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { CameraPermission, CameraProps } from './cameraProps';
import { toPicture } from './picture';

/**
 * The facing mode is a wish, so a computer with only a front camera opens that one.
 */
const openCamera = () => navigator.mediaDevices.getUserMedia({ video: { facingMode: 'environment' } });
const close = (stream: MediaStream) => stream.getTracks().forEach((track) => track.stop());

/** A browser asks its user when the camera is first opened. */
export async function requestCameraPermission(): Promise<CameraPermission> {
  try {
    close(await openCamera());
    return { granted: true, canAskAgain: true };
  } catch {
    // Any failure lands here, also a missing camera.
    return { granted: false, canAskAgain: true };
  }
}

/** What the computer's or phone's camera sees, behind all else. */
export function Camera({ ref }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    const stream = openCamera();
    stream.then(
      (opened) => {
        if (video.current) video.current.srcObject = opened;
      },
      () => undefined,
    );
    // Waits for the promise, so a stream that opens after the unmount is stopped too.
    return () => void stream.then(close, () => undefined);
  }, []);

  useImperativeHandle(ref, () => ({
    async takePicture() {
      const canvas = document.createElement('canvas');
      const { videoWidth: width = 0, videoHeight: height = 0 } = video.current ?? {};
      // The width is 0 until the video knows its stream's size.
      if (!video.current || !width) throw new Error('The camera shows nothing yet.');
      Object.assign(canvas, { width, height });
      canvas.getContext('2d')?.drawImage(video.current, 0, 0);
      const uri = canvas.toDataURL('image/jpeg', 0);
      return toPicture({ uri, width, height, base64: uri });
    },
  }));

  return (
    <video
      ref={video}
      autoPlay
      playsInline
      muted
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: 'cover' }}
    />
  );
}

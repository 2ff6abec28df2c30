import { useEffect, useRef, useState } from 'react';
import { type ModalProps, Platform } from 'react-native';

let shown = 0;

/** Takes the place of the toolkit's modal in tests. As on iOS, one shows at a time, and any other stays away unsaid. */
export default function PhoneModal({ children, onShow }: ModalProps) {
  const [isShown, setShown] = useState(false);
  const tell = useRef(onShow as (() => void) | undefined);

  useEffect(() => {
    const timer = setTimeout(() => {
      if (Platform.OS === 'ios' && shown > 0) return;
      setShown(true);
      tell.current?.();
    });
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    if (!isShown) return;
    shown += 1;
    return () => {
      shown -= 1;
    };
  }, [isShown]);

  return isShown ? children : null;
}

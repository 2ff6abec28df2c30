import type { Page } from '@playwright/test';

/**
 * Gives the page a camera that sees one colour, another each time it is opened. Its owner refuses it at first as often
 * as `refusals` says. Call it before the page loads.
 */
export const installFakeCamera = (page: Page, refusals = 0) =>
  page.addInitScript((timesRefused) => {
    let opened = 0;
    const getUserMedia = async () => {
      opened += 1;
      if (opened <= timesRefused) throw new DOMException('Permission denied', 'NotAllowedError');
      const canvas = Object.assign(document.createElement('canvas'), { width: 480, height: 640 });
      const context = canvas.getContext('2d')!;
      context.fillStyle = `hsl(${opened * 67} 60% 40%)`;
      // A stream brings a frame whenever something is drawn.
      const draw = () => context.fillRect(0, 0, canvas.width, canvas.height);
      draw();
      setInterval(draw, 50);
      return canvas.captureStream();
    };
    Object.defineProperty(navigator, 'mediaDevices', { value: { getUserMedia } });
  }, refusals);

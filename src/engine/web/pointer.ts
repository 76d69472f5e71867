import { engine } from '#engine/engine';
import { touch } from '#engine/touch/touch';
import type { Page } from '#engine/web/page';

/** Pixels per line, for browsers that count wheel steps in lines. */
const LINE = 40;

/** Passes touches of mouse, fingers and pens on to the engine. */
export function startPointer(page: Page): void {
  const { canvas } = page;
  canvas.style.touchAction = 'none';
  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    canvas.setPointerCapture(event.pointerId);
    const { x, y } = page.toDesign(event.clientX, event.clientY);
    touch.start(event.pointerId, x, y);
  });
  canvas.addEventListener('pointermove', (event) => {
    const { x, y } = page.toDesign(event.clientX, event.clientY);
    touch.move(event.pointerId, x, y);
  });
  canvas.addEventListener('pointerup', (event) => {
    const { x, y } = page.toDesign(event.clientX, event.clientY);
    touch.end(event.pointerId, x, y);
  });
  canvas.addEventListener('pointercancel', (event) => touch.cancel(event.pointerId));
  // A tap is followed by mouse events, which would take the focus from an edit box that it opened. A swipe isn't.
  canvas.addEventListener('touchend', (event) => event.cancelable && event.preventDefault());
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());
  canvas.addEventListener(
    'wheel',
    (event) => {
      event.preventDefault();
      const { x, y } = page.toDesign(event.clientX, event.clientY);
      const units = (event.deltaMode ? LINE : 1) / page.scale;
      touch.wheel(x, y, event.deltaX * units, event.deltaY * units);
    },
    { passive: false },
  );
  addEventListener('blur', () => touch.cancelAll());
  engine.root.on('app-hide', () => touch.cancelAll());
}

import { engine } from '#engine/engine';
import { touch } from '#engine/touch/touch';
import type { Page } from '#engine/web/page';

/** Pixels of a wheel step that a browser gives in lines. */
const LINE = 40;

/** Mouse, fingers and pens touch the engine. */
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
  // The mouse events that follow a tap would take the focus from an entry that it opened. None follow a swipe.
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

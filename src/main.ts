import '#startup/bundles';
import splash from '#channel/start/splash.scene';
import { nameOf } from '#engine/asset';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { Renderer } from '#engine/render/renderer';
import { startHost } from '#engine/web/host';

/** Instead of a top-level `await`: files that are loaded later import this one, and both would wait for each other. */
async function start(): Promise<void> {
  await startHost(new Renderer());
  const wish = new URLSearchParams(import.meta.env.DEV ? location.search : '');
  const [player, prefab] = [wish.get('play'), wish.get('prefab')];
  let home: Promise<void> | undefined;
  if (import.meta.env.DEV) {
    if (wish.has('ads')) (await import('#main/adverts/standin')).showAdverts();
    // Before the login starts, because it listens for that.
    if (player || prefab) home = (await import('./play')).play(player ?? 'preview');
  }
  engine.run(instantiate(splash));
  await home;
  if (import.meta.env.DEV && prefab) await (await import('./samples')).showSample(nameOf(prefab));
  await document.fonts.ready;
  // Tools and tests wait for this.
  document.querySelector('canvas')!.dataset.shown = '';
}

void start();

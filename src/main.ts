import '#startup/bundles';
import splash from '#assets/login/scene/splash';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { Renderer } from '#engine/render/renderer';
import { startHost } from '#engine/web/host';

await startHost(new Renderer());
engine.run(instantiate(splash));

if (import.meta.env.DEV) {
  const wish = new URLSearchParams(location.search);
  const [player, prefab] = [wish.get('play'), wish.get('prefab')];
  if (player || prefab) await (await import('./play')).play(player ?? 'preview');
  if (prefab) await (await import('./samples')).showSample(prefab);
}
// Tools and tests wait for this.
document.querySelector('canvas')!.dataset.shown = '';

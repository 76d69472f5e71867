import '#startup/bundles';
import splash from '#assets/login/scene/splash';
import { engine } from '#engine/engine';
import { instantiate } from '#engine/prefab';
import { Renderer } from '#engine/render/renderer';
import { startHost } from '#engine/web/host';

await startHost(new Renderer());

const wish = import.meta.env.DEV ? new URLSearchParams(location.search) : undefined;
const prefab = wish?.get('prefab');
const player = wish?.get('play');
if (player) (await import('./play')).play(player);
if (prefab) await (await import('./samples')).showSample(prefab);
else engine.run(instantiate(splash));
// Tools and tests wait for this.
document.querySelector('canvas')!.dataset.shown = '';

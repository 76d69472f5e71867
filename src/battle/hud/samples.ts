import { startSample } from '#battle/entry/samplebattle';
import type { Samples } from '#ui/sampling';

export default { 'prefab/gather/gatherview': () => startSample() } satisfies Samples;

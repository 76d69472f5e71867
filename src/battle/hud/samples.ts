import { startSample } from '#battle/mainline/samplebattle';
import type { Samples } from '#ui/sampling';

export default { 'prefab/gather/gatherview': startSample } satisfies Samples;

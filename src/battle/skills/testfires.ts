import type { FirePrefab } from '#battle/emitters/fireprefab';

const files = import.meta.glob<FirePrefab>('./*/*.emitter.ts', { eager: true, import: 'default' });

/** For tests and measurements: everything that skills and blows fire, by the name in their rows. */
export const fires = new Map(Object.entries(files).map(([path, fire]) => [/(\w+)\.emitter/.exec(path)![1], fire]));

import type { Ground } from './grounds/ground';

const files = import.meta.glob<Ground>('./grounds/*.ground.ts', { eager: true, import: 'default' });

/** By the place of the chapter, like their files. */
export const grounds: Readonly<Record<string, Ground>> = Object.fromEntries(
  Object.entries(files).map(([path, ground]) => [/(\w+)\.ground/.exec(path)![1], ground]),
);

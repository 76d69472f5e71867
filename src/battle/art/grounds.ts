import type { Ground } from './grounds/ground';

const files = import.meta.glob<Ground>('./grounds/*.ground.ts', { eager: true, import: 'default' });

/** Grounds by land, which is the name of their file. */
export const grounds: Readonly<Record<string, Ground>> = Object.fromEntries(
  Object.entries(files).map(([path, ground]) => [/(\w+)\.ground/.exec(path)![1], ground]),
);

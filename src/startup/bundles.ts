// Pictures, skeletons, particles and sounds are assets made from their path.
import '#art/picture';
import '#art/bodies/skeletonfor';
import '#art/sounds/clips';
import { type BundleFiles, bundles } from '#engine/bundle';
import { addPictureFiles } from '#engine/picture/spriteframe';

addPictureFiles(
  import.meta.glob<string>('/assets/**/*.{png,webp,jpg,svg}', { query: '?url', import: 'default', eager: true }),
);

bundles.define('res', {
  // Screens of the features, and the files in which features register with the floors below.
  ...import.meta.glob(['/src/*/**/*.{prefab,scene,emitter,map}.ts', '/src/*/**/{register,messages}.ts']),
  ...import.meta.glob(['/assets/res/**/*.{ts,json}', '!/assets/res/config/*/**', '!**/*.test.ts']),
  ...import.meta.glob('/assets/res/**/*.txt', { query: '?raw' }),
  ...import.meta.glob('/assets/res/audio/**/*.{mp3,m4a,ogg,wav}', { query: '?url' }),
} as BundleFiles);
// The client loads these two as well, but nothing is in them: `res` has all assets.
for (const name of ['login', 'script']) bundles.define(name, {}, false);

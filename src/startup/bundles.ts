// Skeletons, particles and sounds are assets made from their path.
import '#engine/sounds/audio';
import '#engine/picture/particles';
import '#engine/skeleton/skeletonfor';
import { type BundleFiles, bundles } from '#engine/bundle';
import { addPictureFiles } from '#engine/picture/spriteframe';

addPictureFiles(
  import.meta.glob<string>('/assets/**/*.{png,webp,jpg,svg}', { query: '?url', import: 'default', eager: true }),
);

bundles.define('login', import.meta.glob(['/assets/login/**/*.{ts,json}', '!**/*.test.ts']) as BundleFiles);
/** Where the features of the game tell the floors beneath them what they have to say. */
const features = import.meta.glob('/src/*/**/{register,messages}.ts');

bundles.define('res', {
  ...features,
  ...import.meta.glob(['/assets/res/**/*.{ts,json}', '!/assets/res/config/*/**', '!**/*.test.ts']),
  ...import.meta.glob('/assets/res/**/*.txt', { query: '?raw' }),
  ...import.meta.glob('/assets/res/audio/**/*.{mp3,m4a,ogg,wav}', { query: '?url' }),
} as BundleFiles);
bundles.define('script', {}, false);

import { label, node, sprite } from '#engine/prefab';

/** What stands on the screen until the client has loaded. */
export default () =>
  node(
    'splash',
    { at: [360, 640] },
    sprite('img_bg', 'ui/scene/splash'),
    label('text_title', 'Tornwake', {
      at: [0, 260],
      family: 'title',
      fontSize: 112,
      color: 0xfbf4e3,
      outline: { color: 0x14202c, width: 3 },
    }),
  );

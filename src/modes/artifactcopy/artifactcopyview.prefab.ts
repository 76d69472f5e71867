import { Backdrop } from '#engine/picture/backdrop';
import { node, part, sprite } from '#engine/prefab';
import { artifactcopyview } from '#modes/artifactcopy/artifactcopyview';
import { topBar } from '#ui/views/topbar';

export default () =>
  node(
    'artifactcopyview',
    { with: part(artifactcopyview) },
    sprite('', 'ui/scene/splash', { with: part(Backdrop) }),
    node('node_way'),
    node('node_items'),
    topBar('top_bar'),
  );

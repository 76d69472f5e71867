import { node, part } from '#engine/prefab';
import { sideMenu } from '#main/scene/sidemenu';
import { systemui } from '#main/scene/systemui';

/** Below the systems the idle map has one more button, below the activities another one and the chat. */
export default () =>
  node(
    'systemui',
    { with: part(systemui) },
    sideMenu('menu_systems', 40, { left: 4 }),
    sideMenu('menu_activities', 150, { right: 4 }),
  );

import { instantiate, nested, node, part, sprite } from '#engine/prefab';
import guidelayer from '#main/guide/guidelayer.prefab';
import { broadcastStrip } from '#main/notices/broadcastmanager';
import btm from '#main/scene/btm.prefab';
import { chatbutton } from '#main/scene/chatbutton';
import { mainscene } from '#main/scene/mainscene';
import { valley } from '#main/scene/scenery';
import top from '#main/scene/top.prefab';
import { touchglow } from '#main/scene/touchglow';
import { iconButton, wholeScreen } from '#ui/blocks';
import { softSides } from '#ui/nodes/softsides';
import { tipLayers } from '#ui/popups/tiphost';

export default () =>
  node(
    'mainscene',
    { at: [360, 640], with: part(mainscene) },
    valley('node_scenery'),
    node('node_view'),
    softSides('node_sides'),
    nested('node_top', top),
    nested('node_btm', btm),
    iconButton(
      'btn_chat',
      'ui/disc/3',
      { at: [300, -12], size: [80, 80], active: false, with: part(chatbutton) },
      sprite('img_chat', 'icon/main/conversation', { size: [54, 54] }),
    ),
    broadcastStrip(),
    tipLayers(instantiate(guidelayer)),
    node('node_touch', {
      size: [1, 1],
      with: [part(touchglow), wholeScreen()],
    }),
  );

import { instantiate, label, nested, node, part, sprite } from '#engine/prefab';
import { Button } from '#engine/touch/button';
import guidelayer from '#main/guide/guidelayer.prefab';
import { broadcastStrip } from '#main/notices/broadcastmanager';
import btm from '#main/scene/btm.prefab';
import { chatbutton } from '#main/scene/chatbutton';
import { mainscene } from '#main/scene/mainscene';
import { valley } from '#main/scene/scenery';
import top from '#main/scene/top.prefab';
import { touchglow } from '#main/scene/touchglow';
import { colour, wholeScreen } from '#ui/blocks';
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
    node(
      'btn_chat',
      { at: [300, -12], size: [80, 80], active: false, with: [part(Button), part(chatbutton)] },
      sprite('node_disc', 'ui/disc/3', { size: [80, 80] }, sprite('', 'icon/main/conversation', { size: [54, 54] })),
      node(
        'node_tab',
        {},
        sprite('img_tab', 'ui/tab/off', { size: [80, 40] }),
        label('text_tab', '聊\n天', { fontSize: 20, bold: true, color: colour.cream }),
      ),
    ),
    broadcastStrip(),
    tipLayers(instantiate(guidelayer)),
    node('node_touch', {
      size: [1, 1],
      with: [part(touchglow), wholeScreen()],
    }),
  );

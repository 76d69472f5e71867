import { stateIcon } from '#channel/serverchoice';
import type { Node } from '#engine/node';
import { Label } from '#engine/text/label';
import type { GameServerEntry } from '#net/account/loginreplies';
import { replaceSpriteFrame } from '#ui/nodes/replacespriteframe';

/** In the order of the state icons. */
const STATES = [
  { picture: 'ui/tag/1', word: '维护' },
  { picture: 'ui/tag/2', word: '流畅' },
  { picture: 'ui/tag/5', word: '火爆' },
  { picture: 'ui/tag/6', word: '爆满' },
];

/** Says on a tag how busy a game server is. */
export function showState(tag: Node, server: GameServerEntry): void {
  const { picture, word } = STATES[stateIcon(server)];
  replaceSpriteFrame(tag, picture);
  tag.find('text')!.getComponent(Label)!.text = word;
}

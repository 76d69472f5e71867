import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { fieldTypes, label, nested, node, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { Button } from '#engine/touch/button';
import { hero, ON_FOOT, rolemodel } from '#main/rolemodel/rolemodel';
import type { arenaplayer } from '#modes/duels/arenaplayer';
import { challengeText } from '#modes/duels/challenge';
import { oddsAgainst } from '#modes/duels/odds';
import { caption, colour, smallJadeButton } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showPlayerCard } from '#ui/people/playercard';
import { powerText } from '#ui/people/powertext';

/** A player on the stage, with his place or points and his power; a tap on him tells more. */
export class arenaplayercell extends basecomponent {
  btn_person!: Button;
  node_model!: Node;
  text_rank!: Label;
  text_name!: Label;
  text_power!: Label;
  btn_challenge!: Button;

  /** Without `challenge` it shows the player himself. */
  setData(one: arenaplayer, challenge?: () => void): void {
    const { roleID, rank, score, name, power = 0, sex, weapon, fashion } = one;
    this.node_model.getComponent(rolemodel)!.setData(ON_FOOT, sex, weapon, fashion);
    const isOver = !!challenge && score === 0;
    const place = rank ? `${rank}名` : text(106015);
    this.text_rank.text = score === undefined ? place : isOver ? '已交手' : `${score}分`;
    this.text_name.text = name;
    this.text_power.text = powerText(power);
    this.btn_challenge.node.active = !!challenge;
    this.btn_challenge.node.getComponent(Sprite)!.grey = isOver;
    if (!challenge) return;
    caption(this.btn_challenge, challengeText(one));
    const { words, night } = oddsAgainst(power);
    this.text_power.text += ` ${words}`;
    this.text_power.color = night;
    this.onPress(this.btn_challenge, challenge);
    this.onPress(this.btn_person, () => showPlayerCard(this, roleID));
  }
}

fieldTypes.player = arenaplayercell;

/** Named `player_...` it fills the field of the same name. */
export function arenaPlayer(name: string, kind: 'above' | 'own' | 'below', at: readonly [number, number]): Node {
  const isOwn = kind === 'own';
  const words = { bold: true, color: isOwn ? colour.brown : colour.cream } as const;
  return nested(
    name,
    () =>
      node(
        'arenaplayercell',
        { with: part(arenaplayercell) },
        node('btn_person', { at: [0, 110], size: [170, 230], with: part(Button) }),
        hero('node_model', { scale: { above: 0.64, below: 0.68, own: 0.78 }[kind] }),
        sprite('', isOwn ? 'ui/row/chosen' : 'ui/tip/dark', { at: [0, -72], size: [216, 88] }),
        sprite('', `ui/tag/${isOwn ? 7 : 5}`, { at: [0, -28], size: [110, 38] }),
        label('text_rank', '', { at: [0, -27], size: [96, 34], fontSize: 26, bold: true, color: colour.cream }),
        label('text_name', '', { ...words, at: [0, -65], widest: 190, fontSize: 24 }),
        label('text_power', '', { ...words, at: [0, -94], size: [190, 30], fontSize: 21 }),
        smallJadeButton('btn_challenge', 116215, { at: [0, -148], width: 150 }),
      ),
    { at },
  );
}

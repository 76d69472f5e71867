import type { Mate } from '#battle/result/battleend';
import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { fieldTypes, nested, node, type Place, part, sprite } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import { escapeText } from '#engine/text/richtext';
import { Button } from '#engine/touch/button';
import { hero, rolemodel } from '#main/rolemodel/rolemodel';
import { Server } from '#net/link/csdefmanager';
import { bar, colour, nightText, smallJadeButton } from '#ui/blocks';
import { basecomponent } from '#ui/nodes/basecomponent';
import { askedText } from '#ui/people/askedtext';
import { showPlayerCard } from '#ui/people/playercard';
import { tipsmanager } from '#ui/popups/tipsmanager';

const GESTURE = 1;

/** A teammate in the result, with a button that asks for friendship. */
export class matecell extends basecomponent {
  node_model!: Node;
  text_name!: Label;
  text_kills!: Label;
  bar_life!: ProgressBar;
  btn_person!: Button;
  btn_invite!: Button;
  #isAsked = false;

  show({ roleID, name, look, kills, life }: Mate, isWon: boolean): void {
    this.node.active = true;
    const model = this.node_model.getComponent(rolemodel)!;
    model.setData(...look);
    if (isWon) model.setAnimation(GESTURE, 'win', false);
    else model.setAnimation(0, 'fail', false);
    this.text_name.text = name;
    this.text_kills.text = `击杀怪物 :${kills}`;
    this.bar_life.progress = life;
    this.btn_invite.node.active = !ask.isFriend(roleID) && !ask.isPlayerInBlacklist(roleID);
    this.onPress(this.btn_person, () => showPlayerCard(this, roleID));
    const tell = () => tipsmanager.instance.flyMsg(askedText(escapeText(name), ask.isFriend(roleID)));
    this.onPress(this.btn_invite, () => {
      if (this.#isAsked) tell();
      else if (Server.Friend.askForFriend(roleID)) {
        this.addEvt(NET_EVT.FRIEND_ASK_FOR_FRIEND, () => {
          this.removeEvt(NET_EVT.FRIEND_ASK_FOR_FRIEND);
          this.#isAsked = true;
          tell();
        });
      }
    });
  }
}

fieldTypes.mate = matecell;

/** Named `mate_...` it fills the field of the same name; it is hidden until `show`. */
export const mateCell = (name: string, place: Place): Node =>
  nested(
    name,
    () =>
      node(
        'matecell',
        { with: part(matecell) },
        node('btn_person', { at: [0, 90], size: [170, 180], with: part(Button) }),
        hero('node_model', { scale: 0.48 }),
        sprite('', 'ui/tip/dark', { at: [0, 222], size: [204, 86] }),
        nightText('text_name', '', { at: [0, 246], widest: 184, fontSize: 24, bold: true, color: colour.straw }),
        nightText('text_kills', '', { at: [0, 219], size: [184, 26], fontSize: 20 }),
        bar('bar_life', 'green', { at: [0, 195], width: 170, height: 16 }),
        smallJadeButton('btn_invite', 111008, { at: [0, -4], width: 140 }),
      ),
    { ...place, active: false },
  );

import { CITY_MSG, UI_EVT } from '#data/events/eventdef';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { Label } from '#engine/text/label';
import { stopTweens, tween } from '#engine/time/tween';
import { colour } from '#ui/blocks';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

const systems = systemmanager.instance;

/** Levels that open the buttons; the others are open from the start. */
const LEVELS: Record<number, () => number> = {
  [SYS_VIEW_ENUM.FAQI]: () => systems.getSysByID(SYS_VIEW_ENUM.FAQI)?.level ?? 0,
  [SYS_VIEW_ENUM.RISK]: () => systems.getRiskViewsOpenLevel(),
};

/** Why a door is closed; empty when it isn't. */
function lockText(sysID: number): string {
  const level = LEVELS[sysID]?.() ?? 0;
  return level > systems.playerLevel ? text(123049, level) : '';
}

/** The five doors of the game. */
export class btm extends baseview {
  node_btns!: Node;
  /** The raised door, the last door that was opened, and the open view. */
  #lifted = 0;
  #home = 0;
  #open = 0;

  override onLoad(): void {
    super.onLoad();
    for (const id of systemmanager.BtmBtnInfo) this.onPress(this.#button(id), () => this.#press(id));
    this.redrawOn(UI_EVT.UPDATE_RED_POINT, CITY_MSG.RED_POINT);
    this.addEvt(UI_EVT.CHANGE_VIEW_ERROR, () => this.#lift(this.#home));
  }

  override redraw(): void {
    for (const id of systemmanager.BtmBtnInfo) {
      const button = this.#button(id);
      const lock = lockText(id);
      // No red point for the open screen: the player sees there what waits.
      button.find('c_redpoint')!.active = id !== this.#open && systems.isRedPoint(id);
      button.find('node_lock')!.active = !!lock;
      button.find('node_lock/text_lock')!.getComponent(Label)!.text = lock;
      for (const part of ['btn_img', 'text']) button.find(part)!.active = !lock;
    }
  }

  /** Called when a view has opened: raises its door. Views without a door in this bar leave the last one raised. */
  showBtnEft(sysID: number): void {
    if (systemmanager.BtmBtnInfo.some((id) => id === sysID)) this.#home = sysID;
    this.#open = sysID;
    this.#lift(this.#home);
    this.redraw();
  }

  #lift(sysID: number): void {
    if (sysID === this.#lifted) return;
    if (this.#lifted) lift(this.#button(this.#lifted), false);
    if (sysID) lift(this.#button(sysID), true);
    this.#lifted = sysID;
  }

  #button(sysID: number): Node {
    return this.node_btns.find(`btn_${sysID}`)!;
  }

  #press(sysID: number): void {
    const lock = lockText(sysID);
    if (lock) {
      tipsmanager.instance.flyMsg(lock);
      return;
    }
    scenemanager.instance.clearRecordPreviewData();
    this.#lift(sysID);
    scenemanager.instance.changeViewBySysID(sysID);
  }
}

function lift(button: Node, up: boolean): void {
  const [picture, glow, text] = ['btn_img', 'eft', 'text'].map((name) => button.find(name)!);
  const letters = up ? colour.straw : colour.cream;
  picture.getComponent(Sprite)!.color = letters;
  text.getComponent(Label)!.color = letters;
  glow.active = up;
  glow.scale = 0.6;
  for (const node of [picture, glow]) stopTweens(node);
  tween(picture)
    .to(0.25, { y: up ? 30 : 16, scale: up ? 1.16 : 1 }, { ease: 'backOut' })
    .start();
  tween(glow).to(0.25, { scale: 1 }, { ease: 'backOut' }).start();
}

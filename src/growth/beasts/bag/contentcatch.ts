import { ask } from '#data/ask';
import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { setting } from '#data/tables/setting';
import { text } from '#data/text';
import { DAY, HOUR } from '#data/tools/calendar';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import type { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import { gameTime } from '#engine/time/scheduler';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import { animalmanager } from '#growth/beasts/animalmanager';
import { catchnotice } from '#growth/beasts/bag/catchnotice';
import { Server } from '#net/link/csdefmanager';
import { colour } from '#ui/blocks';
import { showChances } from '#ui/goods/showchances';
import type { pedestal } from '#ui/growth/pedestal';
import { spendOn } from '#ui/growth/spend';
import type { c_icon } from '#ui/icons/c_icon';
import type { pxlistview } from '#ui/lists/pxlistview';
import { askFrom } from '#ui/nodes/lockbutton';
import { lateBeast, type latemodel } from '#ui/skeletons/latemodel';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { basepagecontent } from '#ui/views/basepagecontent';
import { scenemanager } from '#ui/views/scenemanager';

const beasts = animalmanager.instance;
const db = clientdb.instance;

/** New players are promised this beast within so many catches. */
const PROMISED = 101;
const CATCHES = 30;
/** Seconds that the cage shakes before it opens. */
const SHAKES = 1;

/** The player catches pieces of beasts with cages; now and then a catch is free. */
export class contentcatch extends basepagecontent {
  pedestal_cage!: pedestal;
  img_cage!: Sprite;
  node_newplayer!: Node;
  node_spine!: Node;
  txt_num!: Label;
  txt_showname!: Label;
  node_namebg!: Node;
  btn_promised!: Button;
  btn_odds!: Button;
  icon_cage!: c_icon;
  txt_showNum!: Label;
  txt_timetip!: Label;
  lv_list!: pxlistview;
  node_empty!: Node;
  btn_catch_1!: Button;
  btn_catch_2!: Button;
  #promised!: latemodel;
  #isBusy = false;

  override onLoad(): void {
    super.onLoad();
    this.#promised = lateBeast(this.node_spine);
    this.icon_cage.setItemId(this.#cage);
    this.#offer(this.btn_catch_1, 1);
    this.#offer(this.btn_catch_2, 10);
    this.onPress(this.btn_promised, () => {
      beasts.selAnimal = beasts.getAnimalById(PROMISED)!;
      scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ANIMAL_TRAIN_VIEW);
    });
    this.onPress(this.btn_odds, () =>
      showChances(SYS_VIEW_ENUM.ANIMAL_MAIN_VIEW, {
        normal: setting('animal_common_rewardID'),
        special: setting('animal_med_rewardID'),
        every: setting('animal_med_time'),
      }),
    );
    this.addEvt(NET_EVT.ANIMAL_CATCH, () => this.pedestal_cage.grow());
    this.schedule(() => this.#showTime(), 1);
  }

  override redraw(): void {
    const left = CATCHES - beasts.getCatchTimes();
    const { name, code2 } = beasts.getAnimalById(PROMISED)!.getBase();
    this.node_newplayer.active = left > 0;
    this.node_namebg.active = left <= 0;
    this.#promised.show(code2);
    this.txt_num.text = left;
    this.txt_showname.text = name;
    const item = db.getDataByID(this.#cage)!;
    this.txt_showNum.text = `${item.getBase().name}${text(410212)}${commontool.instance.intToString(item.getCount())}`;
    this.node_empty.active = !beasts.catchNotice.length;
    this.lv_list.show(beasts.catchNotice, catchnotice, (row, notice) => row.setData(notice));
    this.#showTime();
  }

  get #cage(): number {
    return Number(db.getCtrlCfgValueByName('animal_draw_item'));
  }

  #offer(button: Button, times: number): void {
    spendOn(button, {
      allowed: () => !this.#isBusy,
      costs: () => (times === 1 && beasts.isFreeCatch() ? [] : [{ itemId: this.#cage, need: times }]),
      send: () => {
        this.#shake(() => askFrom(button, () => Server.Animal.catch(times)));
        return true;
      },
    });
  }

  /** The cage opens even if the player has left the page meanwhile. */
  #shake(opened: () => void): void {
    this.#isBusy = true;
    tween(this.img_cage.node).to(0.08, { angle: 9 }).to(0.16, { angle: -9 }).to(0.08, { angle: 0 }).repeat(3).start();
    gameTime.after(SHAKES, () => {
      this.#isBusy = false;
      opened();
    });
  }

  #showTime(): void {
    const isFree = beasts.isFreeCatch();
    this.txt_timetip.color = isFree ? colour.green : colour.brown;
    this.txt_timetip.text = isFree ? text(410213) : `${clock(beasts.freeFrom - ask.serverTime())}${text(410214)}`;
  }
}

/** From a day on only the days, else the time; with hours only if there are any. */
function clock(seconds: number): string {
  if (seconds >= DAY) return `${Math.ceil(seconds / DAY)}天`;
  return commontool.instance.formatclock(seconds, seconds < HOUR ? 2 : 3)!;
}

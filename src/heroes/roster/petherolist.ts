import { setting } from '#data/tables/setting';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { canAwaken } from '#heroes/awakening/awakening';
import { companions, jadesOf } from '#heroes/hero/jades';
import type { petdata } from '#heroes/hero/petdata';
import { petmanager } from '#heroes/hero/petmanager';
import type { campfilter } from '#heroes/roster/campfilter';
import { herocard } from '#heroes/roster/herocard';
import { playerdata } from '#main/player/playerdata';
import { Server } from '#net/link/csdefmanager';
import { recordOf } from '#ui/icons/recordof';
import type { pxlistview } from '#ui/lists/pxlistview';
import { basecomponent } from '#ui/nodes/basecomponent';
import { showRedPoint } from '#ui/nodes/redpoint';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { uihelper } from '#ui/uihelper';
import { scenemanager } from '#ui/views/scenemanager';

const heroes = petmanager.instance;
const tips = tipsmanager.instance;

interface Entry {
  row: Row<'pet'>;
  /** Absent until he joins. */
  hero?: petdata;
}

/** All heroes: first those who can be summoned, then those who have joined. */
export class petherolist extends basecomponent {
  camps_heroes!: campfilter;
  text_num!: Label;
  text_support!: Label;
  lv_heroes!: pxlistview;
  btn_team!: Button;
  btn_tujian!: Button;
  btn_huijuan!: Button;
  btn_add!: Button;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_team, () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TEAM_LINEUP));
    this.onPress(this.btn_tujian, () => tips.showGeniusHandbookTip());
    this.onPress(this.btn_add, () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.SUMMON));
    const level = setting('open_lv_panorama');
    const isOpen = playerdata.instance.getLevel() >= level;
    this.btn_huijuan.node.getComponent(Sprite)!.grey = !isOpen;
    this.onPress(this.btn_huijuan, () => {
      if (isOpen) tips.showTip('prefab/genius/petpanoramatip');
      else tips.refuse(text(200173, level, text(206000)));
    });
    this.camps_heroes.chosen = () => {
      this.redraw();
      this.lv_heroes.scrollToTop();
    };
    this.redrawSoon();
  }

  override redraw(): void {
    const joined = new Map(heroes.getRoster().map((hero) => [hero.getBase().ID, hero]));
    const all = companions().map((row): Entry => ({ row, hero: joined.get(row.ID) }));
    this.text_num.text = `${text(101224)} ${joined.size}/${all.length}`;
    this.text_support.text = joined.size ? `助战：全属性 +${heroes.getSupport() / 100}%` : '';
    const shown = all.filter(({ row }) => this.camps_heroes.includes(row.camp)).sort((a, b) => placeOf(a) - placeOf(b));
    showRedPoint(this.btn_team.node, [26, 26], systemmanager.instance.isRedPoint(SYS_VIEW_ENUM.TEAM_LINEUP), 0.9);
    this.lv_heroes.show(shown, herocard, (card, entry) => {
      card.setData(entry.row, entry.hero);
      uihelper.instance.addRedPoint(card.node, { x: 90, y: 128 }, 1, (point) => {
        point.active = !!entry.hero && canAwaken(entry.hero);
      });
      this.onPress(card.node, () => touch(entry));
    });
  }
}

function placeOf({ row, hero }: Entry): number {
  if (hero) return 1;
  return jadesOf(row).isFull ? 0 : 2;
}

function touch({ row, hero }: Entry): void {
  const idex = hero ? heroes.getRoster().indexOf(hero) : -1;
  if (idex >= 0) scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.PET_GENIUS, { idex });
  else if (jadesOf(row).isFull) Server.Pet.summon(row.soulItem);
  else tips.showIconInfoTip(recordOf(row.soulItem)!);
}

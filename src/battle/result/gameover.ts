import type { GatherResult } from '#battle/mainline/gathermanager';
import { gathermanager } from '#battle/mainline/gathermanager';
import { levelmanager } from '#battle/mainline/levelmanager';
import { MonsterType } from '#battle/map/mapdata';
import type { expbar } from '#battle/result/expbar';
import { GATHER_BATTLE_TYPE } from '#battle/world/gatherdefine';
import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { sprite } from '#engine/prefab';
import { Skeleton } from '#engine/skeleton/skeleton';
import { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import type { adbutton } from '#main/adverts/adbutton';
import { landscape } from '#main/landscape/landscape';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { Server } from '#net/link/csdefmanager';
import { insist } from '#net/link/insist';
import { colour } from '#ui/blocks';
import type { Drop } from '#ui/goods/goods';
import type { goodslist } from '#ui/lists/goodslist';
import { basetip } from '#ui/popups/basetip';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { scenemanager } from '#ui/views/scenemanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/gameover': gameover;
  }
}

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The server has settled a battle. */
    GATHER_GAMEOVER: [{ dropData?: Drop[] }];
  }
}

const SWAY = { ease: 'sineInOut' } as const;
const KINDS = ['', '普通', '精英'];
/** Letters, and their colours with the outline's, the shade first. */
const VICTORY = {
  letters: '胜利',
  paints: [
    [0x8a3c14, colour.ink],
    [0xffe08a, 0x9a4a16],
  ],
} as const;
const DEFEAT = {
  letters: '失败',
  paints: [
    [0x1d2a36, colour.ink],
    [0xb9c8d4, 0x3a4d5e],
  ],
} as const;
/** Guardians are large ones of their kind. */
const GUARDIAN = 2;
/** The ad point that pays it all once more. */
const DOUBLE = 3;
/** Lines of rewards in view, five each. */
const LINES = 2;

const firstGlow = () => sprite('glow', 'effect/glow', { at: [0, 18], size: [170, 170], color: 0xffb020 });

/** How the battle ended and what it brought: a feast, or a quiet field. Closing it leads home. */
export class gameover extends basetip {
  node_land!: Node;
  node_feast!: Node;
  node_petals!: Node;
  node_signs!: Node;
  node_hero!: Node;
  node_foe!: Node;
  node_stars!: Node;
  text_map!: Label;
  text_time!: Label;
  text_master_count!: Label;
  text_wait!: Label;
  exp_player!: expbar;
  lv_cell!: goodslist;
  btn_statistical!: Button;
  ad_double!: adbutton;

  override onLoad(): void {
    super.onLoad();
    this.setAnimEnabled(false);
    this.onPress(this.btn_statistical, () => tipsmanager.instance.showTip('prefab/gather/tips/statistica'));
    this.addEvt(NET_EVT.GATHER_GAMEOVER, this.#reward);
    this.ad_double.active = false;
    for (const doubled of [NET_EVT.ADS_ONPLAYCALLBACK, NET_EVT.ADS_ONUPDATEDATE])
      this.addEvt(doubled, () => (this.ad_double.active = false));
    // It may have been settled before the link was lost: the player's records tell.
    this.addEvt(NET_EVT.ERROR_CODE, () => {
      this.text_wait.text = '';
      this.exp_player.grow();
    });
  }

  override receive({ battleType, mapid, pro, bossDead, killCount }: GatherResult): void {
    const { state } = gathermanager.instance.battle!;
    const stage = levelmanager.instance.getMapCfgData(mapid);
    this.text_map.text = stage ? `${KINDS[stage.type]}  第${stage.chapter}章第${stage.map}关` : '';
    this.text_time.text = commontool.instance.formatclock(state.battleTime, 2)!;
    this.text_master_count.text = killCount;
    this.node_land.getComponent(landscape)!.show(stage?.chapter ?? 1);
    this.#show(bossDead === 1);
    if (battleType === GATHER_BATTLE_TYPE.主线关卡)
      insist('MainLine.onSettlement', () => Server.MainLine.callSettlement(mapid, pro, bossDead, killCount));
    else this.#reward({});
  }

  override hideOver(): void {
    Server.SceneGather.callQuit();
    if (scenemanager.instance.getCurViewData()?.sysData.sysID !== SYS_VIEW_ENUM.GatherView) return;
    scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.ONHOOK);
  }

  // --- who stands, and who lies there

  #show(isWon: boolean): void {
    audiomanager.instance.playEffect(isWon ? AudioConfig.UI_ZhanDouShengLi : AudioConfig.UI_ZhanDouShiBai);
    this.node_feast.active = isWon;
    this.node_petals.getComponent(Skeleton)!.play(0, 'wait', true);
    this.#write(isWon);
    const hero = this.node_hero.getComponent(rolemodel)!;
    hero.showPlayer();
    if (isWon) hero.setAnimation(1, 'win', false);
    else hero.setAnimation(0, 'fail', false);
    this.node_stars.active = isWon;
    tween(this.node_stars).to(0.5, { angle: 12 }, SWAY).to(0.5, { angle: -12 }, SWAY).forever().start();
    const { mapsystem, enemies } = gathermanager.instance.battle!;
    const boss = mapsystem.data.monsterArray.findLast(({ monsterType }) => monsterType === MonsterType.boss);
    const row = boss && clientdb.instance.getData('monster')?.[boss.id];
    if (!row) return;
    const [kind, code] = enemies[row.code].model.split('/');
    spinemanager.instance.createModel(`model/${kind}`, code, (made) => {
      if (!made || !this.valid) return;
      this.node_foe.insert(made, 0);
      made.scale = kind === 'enemy' ? GUARDIAN : 1;
      made.scaleX *= -1;
      if (isWon) this.#lay(made, made.scaleY);
      made.setAnimation(0, 'wait', true);
    });
  }

  /** On its back, with stars before its eyes. */
  #lay(foe: Node, scale: number): void {
    const [long, thick] = [foe.height * scale, foe.width * scale];
    foe.setPosition(-long / 2, thick / 3).angle = -84;
    this.node_stars.setPosition(long / 4, thick * 0.75);
  }

  /** Two letters fall into place, each in front of its own shade. */
  #write(isWon: boolean): void {
    const { letters, paints } = isWon ? VICTORY : DEFEAT;
    this.node_signs.children.forEach((sign, i) => {
      sign.children.forEach((part, layer) => {
        const label = part.getComponent(Label)!;
        label.text = letters[i];
        label.color = paints[layer][0];
        label.outline = { color: paints[layer][1], width: 5 + 4 * (1 - layer) };
      });
      const { y } = sign;
      sign.y = y + 300;
      sign.opacity = 0;
      tween(sign)
        .delay(0.15 * i)
        .to(0.35, { y, opacity: 255 }, { ease: 'backOut' })
        .start();
    });
  }

  // --- what it brought

  #reward({ dropData = [] }: { dropData?: Drop[] }): void {
    this.text_wait.text = dropData.length ? '' : '本场没有奖励';
    if (dropData.length) this.ad_double.show(DOUBLE);
    this.exp_player.grow();
    this.lv_cell.showDrops(dropData, (cell, i) => {
      const isFirst = !!dropData[i].isFirst;
      cell.icon_item.showFrist(isFirst);
      const glow = cell.node.find('glow') ?? cell.node.insert(firstGlow(), 0);
      glow.active = isFirst;
    });
    if (dropData.length > 5 * LINES) this.once(() => this.lv_cell.scrollToBottom(0.05 * dropData.length), 0.5);
  }
}

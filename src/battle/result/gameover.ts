import type { BattleEnd } from '#battle/result/battleend';
import { adviceNow, type counsel, leaveBy } from '#battle/result/counsel';
import type { expbar } from '#battle/result/expbar';
import { resulttip } from '#battle/result/resulttip';
import { NET_EVT } from '#data/events/eventdef';
import { clientdb } from '#data/tables/clientdb';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import { sprite } from '#engine/prefab';
import { Skeleton } from '#engine/skeleton/skeleton';
import { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import type { adbutton } from '#main/adverts/adbutton';
import { guidemanager } from '#main/guide/guidemanager';
import type { landscape } from '#main/landscape/landscape';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { caption, colour } from '#ui/blocks';
import type { Drop } from '#ui/goods/goods';
import { obtainmanager } from '#ui/obtain/obtainmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { spinemanager } from '#ui/skeletons/spinemanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#ui/popups/opentip' {
  interface Popups {
    'prefab/gather/tips/gameover': gameover;
  }
}

const SWAY = { ease: 'sineInOut' } as const;
/** The letters; colour and outline of their shade, then of the letters themselves. */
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
/** Scale of a foe that ended the stage in place of a boss. */
const GUARDIAN = 2;
/** The ad point that doubles the rewards. */
const DOUBLE = 3;
/** Lines of rewards in view, five each. */
const LINES = 2;

const firstGlow = () => sprite('glow', 'effect/glow', { at: [0, 18], size: [170, 170], color: 0xffb020 });

/** The result of a battle and its rewards. Closing it leads home. */
export class gameover extends resulttip {
  land_place!: landscape;
  node_feast!: Node;
  node_petals!: Node;
  node_signs!: Node;
  node_hero!: Node;
  node_foe!: Node;
  node_stars!: Node;
  node_left!: Node;
  text_left!: Label;
  text_map!: Label;
  node_facts!: Node;
  exp_player!: expbar;
  btn_statistical!: Button;
  btn_next!: Button;
  ad_double!: adbutton;
  counsel_growth!: counsel;

  override onLoad(): void {
    super.onLoad();
    this.onPress(this.btn_statistical, () =>
      tipsmanager.instance.showTip('prefab/gather/tips/statistica', this.end.damage),
    );
    this.onPress(this.btn_next, () => {
      const { next, opened } = this.end;
      if (next) {
        this.setHideCallFunc(next.start);
        this.hide();
      } else leaveBy(this, opened!.way);
    });
    this.ad_double.active = false;
    for (const doubled of [NET_EVT.ADS_ONPLAYCALLBACK, NET_EVT.ADS_ONUPDATEDATE])
      this.addEvt(doubled, () => (this.ad_double.active = false));
  }

  protected override showEnd(end: BattleEnd): void {
    this.text_map.text = end.title;
    this.exp_player.begin(end.had);
    this.#lead(end.next);
    end.facts.forEach(([picture, title, value], i) => {
      const fact = this.node_facts.children[i];
      fact.find('img_fact')!.getComponent(Sprite)!.picture = picture;
      fact.find('text_fact')!.getComponent(Label)!.text = title;
      fact.find('text_value')!.getComponent(Label)!.text = value;
    });
    this.land_place.show(end.chapter);
    this.#show(end);
  }

  #lead(on: { words: string } | undefined): void {
    this.btn_next.active = !!on;
    if (on) caption(this.btn_next, on.words);
  }

  // --- the hero and his opponent

  #show({ isWon, foe, foeLife = 0 }: BattleEnd): void {
    audiomanager.instance.stopBgMusic();
    audiomanager.instance.playEffect(isWon ? AudioConfig.UI_ZhanDouShengLi : AudioConfig.UI_ZhanDouShiBai);
    this.node_feast.active = isWon;
    this.node_petals.getComponent(Skeleton)!.play(0, 'wait', true);
    this.#write(isWon);
    const hero = this.node_hero.getComponent(rolemodel)!;
    hero.showPlayer();
    if (isWon) hero.setAnimation(1, 'win', false);
    else hero.setAnimation(0, 'fail', false);
    this.node_left.active = !isWon && foeLife > 0;
    this.text_left.text = `首领尚余${Math.ceil(100 * foeLife)}%生命`;
    this.node_stars.active = isWon && !!foe;
    tween(this.node_stars).to(0.5, { angle: 12 }, SWAY).to(0.5, { angle: -12 }, SWAY).forever().start();
    if (!foe) return;
    const [kind, code] = foe.split('/');
    spinemanager.instance.createModel(`model/${kind}`, code, (made) => {
      if (!made || !this.valid) return;
      this.node_foe.insert(made, 0);
      made.scale = kind === 'enemy' ? GUARDIAN : 1;
      made.scaleX *= -1;
      if (isWon) this.#lay(made, made.scaleY);
      made.setAnimation(0, 'wait', true);
    });
  }

  /** Lays the beaten opponent on its back, with stars over its eyes. */
  #lay(foe: Node, scale: number): void {
    const [long, thick] = [foe.height * scale, foe.width * scale];
    foe.setPosition(-long / 2, thick / 3).angle = -84;
    this.node_stars.setPosition(long / 4, thick * 0.75);
  }

  /** Two letters fall into place, each in front of its own shade. */
  #write(isWon: boolean): void {
    const { letters, paints } = isWon ? VICTORY : DEFEAT;
    this.node_signs.children.forEach((sign, i) => {
      sign.parts(Label).forEach((label, layer) => {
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

  // --- rewards

  protected override showRewards(rewards: readonly Drop[]): void {
    if (rewards.length && this.end.canDouble) this.ad_double.show(DOUBLE);
    this.lv_cell.showDrops(rewards, (cell, i) => {
      const isFirst = !!rewards[i].isFirst;
      cell.icon_item.showFrist(isFirst);
      const glow = cell.node.find('glow') ?? cell.node.insert(firstGlow(), 0);
      glow.active = isFirst;
    });
    if (rewards.length > 5 * LINES) this.once(() => this.lv_cell.scrollToBottom(0.05 * rewards.length), 0.5);
  }

  protected override settled(): void {
    // The tutorial shows the way itself.
    if (!guidemanager.instance.isFinished()) return;
    const { isWon, next, opened } = this.end;
    const way = opened && clientdb.instance.getData('obtainway')![opened.way];
    if (!next && way && obtainmanager.instance.isWayOpen(way)) this.#lead(opened);
    if (!isWon && !this.counsel_growth.active) this.counsel_growth.show(adviceNow(1)[0], this);
  }
}

import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { text } from '#data/text';
import { commontool } from '#data/tools/commontool';
import type { Node } from '#engine/node';
import { Sprite } from '#engine/picture/sprite';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import { G_BATTLE_TYPE_TAB } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import { stationsOf } from '#modes/formation/fight/teams';
import { foeTeams, leaderOf, rowOf } from '#modes/formation/foes';
import { Server } from '#net/link/csdefmanager';
import { vipmanager } from '#shop/vip/vipmanager';
import { guildmanager } from '#social/guild/guildmanager';
import { boxGoals, raid } from '#social/guildboss/guildboss';
import type { hurtboxes } from '#social/guildboss/hurtboxes';
import type { raidreplay } from '#social/guildboss/raidreplay';
import { askFrom } from '#ui/nodes/lockbutton';
import { tipsmanager } from '#ui/popups/tipsmanager';
import type { goodsshelf } from '#ui/rewards/goodsshelf';
import { lateFoe, type latemodel } from '#ui/skeletons/latemodel';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { hasTry, type Tries } from '#ui/tries/tries';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

const guild = guildmanager.instance;
const tips = tipsmanager.instance;
/** For a boss whom only players of other levels can fight. */
const OTHERS = '只能挑战与自己等级相当的首领';

/** The bosses in the guild's cave: each member can fight his own a few times a day. */
export class guildcopyview extends baseview {
  text_name!: Label;
  text_num!: Label;
  node_boss!: Node;
  btn_left!: Button;
  btn_right!: Button;
  btn_rank!: Button;
  btn_formation!: Button;
  text_damage!: Label;
  hurt_boxes!: hurtboxes;
  goods_drops!: goodsshelf;
  btn_challenge!: Button;
  btn_repetition!: Button;
  /** All that can be pressed. */
  node_choices!: Node;
  replay_raid!: raidreplay;
  override covers = true;
  readonly #bosses = clientdb.instance.rows('guildfightboss');
  #boss!: Row<'guildfightboss'>;
  #figure!: latemodel;
  #isLeft = false;
  readonly #tries: Tries = { left: () => this.#left, lack: 123039 };

  override onLoad(): void {
    super.onLoad();
    this.#figure = lateFoe(this.node_boss);
    this.onPress(this.btn_left, () => this.#look(-1));
    this.onPress(this.btn_right, () => this.#look(1));
    this.onPress(this.btn_rank, () => tips.showGuildCopyRank(this.#boss.ID));
    this.onPress(this.btn_formation, () => scenemanager.instance.changeViewBySysID(SYS_VIEW_ENUM.TEAM));
    this.onPress(this.btn_challenge, () => {
      if (!this.#isOwn) tips.refuse(OTHERS);
      else if (hasTry(this.#tries)) battlemanager.instance.battleStart(G_BATTLE_TYPE_TAB.BattleGuildFight, this.#boss);
    });
    this.onPress(this.btn_repetition, this.#sweep);
    this.redrawSoon();
    // The boss whom the player can fight. If the servers name none any more, the last one that he has fought.
    const { challengeNum = {}, damage = {} } = guild.getFightDB();
    const bosses = this.#bosses;
    this.#boss = bosses.find(({ ID }) => ID in challengeNum) ?? bosses.findLast(({ ID }) => ID in damage) ?? bosses[0];
    this.#show();
    Server.GuildFight.query();
  }

  #look(step: number): void {
    this.#boss = this.#bosses[this.#bosses.indexOf(this.#boss) + step] ?? this.#boss;
    this.#show();
  }

  async #show(): Promise<void> {
    const boss = this.#boss;
    this.redraw();
    const [team] = await foeTeams(stationsOf(boss, 'monsterID#'));
    if (!this.valid || boss !== this.#boss) return;
    const leader = leaderOf(team);
    const { name, spineCode } = rowOf(leader);
    this.text_name.text = `${name} lv.${leader.level}`;
    this.#figure.show(spineCode);
  }

  /** A member can fight only the boss of his level. Once he has no tries left, the servers may name none. */
  get #isOwn(): boolean {
    const { challengeNum = {} } = guild.getFightDB();
    return this.#boss.ID in challengeNum || !Object.keys(challengeNum).length;
  }
  get #left(): number {
    return guild.getFightDB().challengeNum?.[this.#boss.ID] ?? 0;
  }
  get #damage(): number {
    return guild.getFightDB().damage?.[this.#boss.ID] ?? 0;
  }

  override redraw(): void {
    if (!guild.hasGuild()) {
      // From the guild's court he is led on to the list of guilds.
      if (!this.#isLeft) scenemanager.instance.returnToRecordPreview();
      this.#isLeft = true;
      return;
    }
    const { ID, drop1, drop2, drop3, drop4 } = this.#boss;
    const most = vipmanager.instance.getCountByType('guildFightCount');
    this.text_num.text = this.#isOwn ? `${text(116145)}${this.#left}/${most}` : OTHERS;
    this.text_damage.text = `我的伤害 ${commontool.instance.intToString(this.#damage)}`;
    this.hurt_boxes.show(boxGoals(ID), this.#damage);
    this.goods_drops.show([drop1, drop2, drop3, drop4].filter(Boolean).map((id) => ({ id })));
    this.btn_left.node.active = this.#boss !== this.#bosses[0];
    this.btn_right.node.active = this.#boss !== this.#bosses.at(-1);
    this.btn_challenge.node.getComponent(Sprite)!.grey = this.#left <= 0;
    this.btn_repetition.node.getComponent(Sprite)!.grey = this.#left <= 0 || !this.#damage;
  }

  #sweep(): void {
    const { ID } = this.#boss;
    const damage = this.#damage;
    const tries = { ...this.#tries, lack: 203922 };
    if (!this.#isOwn) tips.refuse(OTHERS);
    else if (!damage) tips.refuse(text(203909));
    else if (hasTry(tries)) {
      audiomanager.instance.playEffect(AudioConfig.UI_GuildBossFight);
      this.#strike(true);
      this.replay_raid.play(ID, damage, () => {
        this.#strike(false);
        askFrom(this.btn_repetition, () => hasTry(tries) && raid(ID, damage));
      });
    }
  }

  #strike(isStruck: boolean): void {
    this.node_choices.active = !isStruck;
    this.replay_raid.active = isStruck;
    this.#figure.play(isStruck ? 'hit' : 'wait');
  }
}

import { gathermanager } from '#battle/entry/gathermanager';
import { joystick } from '#battle/hud/joystick';
import { weaponskill } from '#battle/hud/weaponskill';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { gamemanager } from '#data/records/gamemanager';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { commontool } from '#data/tools/commontool';
import { twoDigits } from '#data/tools/format';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { ProgressBar } from '#engine/picture/progressbar';
import { instantiate } from '#engine/prefab';
import type { Label } from '#engine/text/label';
import type { Button } from '#engine/touch/button';
import type { Toggle } from '#engine/touch/toggle';
import { features } from '#main/features';
import { playerdata } from '#main/player/playerdata';
import { AssetType } from '#startup/resmanager';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { systemmanager } from '#ui/systems/systemmanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import { baseview } from '#ui/views/baseview';

const kept = localstoragemanager.instance;
const gather = gathermanager.instance;
const tips = tipsmanager.instance;

/** Row of `systemopen` that lets the battle run faster, and how fast. */
const FASTER = 190001;
const SPEEDS = [1, 1.5];

/** The battle's controls and counters. */
export class gatherview extends baseview {
  node_stick!: Node;
  node_skills!: Node;
  node_top!: Node;
  node_counters!: Node;
  node_arts!: Node;
  bar_exp!: ProgressBar;
  bar_fire!: ProgressBar;
  label_level!: Label;
  label_time!: Label;
  label_time_pro!: Label;
  label_fire!: Label;
  label_speed!: Label;
  text_kill!: Label;
  btn_pause!: Button;
  btn_speed!: Button;
  check_cut!: Toggle;
  #battle: gathercontrol | null = null;
  #speed = 0;
  /** Arts are hidden until they are unlocked, and in battles to practise. */
  readonly #hasArts = systemmanager.instance.isOpenSys(SYS_VIEW_ENUM.SHENGONG) && !gather.battle?.plan.mode.isPractice;

  override onLoad(): void {
    super.onLoad();
    this.#battle = gather.battle;
    this.node_stick.getComponent(joystick)!.battle = this.#battle;
    const hud = this.#battle?.plan.mode.hud;
    this.node_counters.active = !hud;
    if (hud)
      this.loadResource(AssetType.Prefab, hud, (_, asset) => asset && this.node_top.insert(instantiate(asset), 0));
    this.onPress(this.btn_pause, this.#pause);
    this.onPress(this.btn_speed, this.#faster);
    // Pauses when the app is hidden: on his return the player's thumb isn't on the stick yet.
    if (!this.#battle?.isTeam) engine.root.on('app-hide', this.#pause, this);
    // Team battles run at the same speed for everybody.
    this.btn_speed.active = !this.#battle?.isTeam;
    gather.isCutModel = kept.getItem('isCut') === '1';
    this.check_cut.checked = gather.isCutModel;
    this.check_cut.onClick(() => {
      gather.isCutModel = this.check_cut.checked;
      kept.setItem('isCut', gather.isCutModel ? '1' : '0');
    }, this);
    const arts = features.wuxue();
    this.node_skills.parts(weaponskill).forEach((button, i) => {
      if (arts[i]) button.setData(arts[i]);
    });
  }

  override onDestroy(): void {
    engine.root.off('app-hide', this.#pause, this);
    gamemanager.instance.timeScale = 1;
    super.onDestroy();
  }

  override update(): void {
    if (!this.#battle) return;
    const { state, roleID } = this.#battle;
    const { battleTime, mapCfg, fire, maxFire } = state;
    this.label_time.text = commontool.instance.formatclock(battleTime, 2)!;
    this.label_time_pro.text = mapCfg.time ? `进度：${Math.floor((battleTime / mapCfg.time) * 100)}%` : '';
    this.label_level.text = state.battleLevel;
    this.text_kill.text = state.kills.get(roleID) ?? 0;
    this.label_fire.text = `${twoDigits(fire)}/${twoDigits(maxFire)}`;
    this.node_stick.active = !state.result;
    this.node_arts.active = this.#hasArts && !state.result;
    this.bar_exp.progress = state.getExpProgress();
    this.bar_fire.progress = fire / maxFire;
  }

  #faster(): void {
    const row = systemmanager.instance.getSystemOpen(FASTER);
    if (row && playerdata.instance.getLevel() < row.playerLv && !features.hasMonthCard()) {
      tips.flyMsg(`${row.errorcode}${row.system}`);
      return;
    }
    this.#speed = 1 - this.#speed;
    gamemanager.instance.timeScale = SPEEDS[this.#speed];
    this.label_speed.text = `x${this.#speed + 1}`;
  }

  #pause(): void {
    if (this.#battle?.clock.paused === false) tips.showTip('prefab/gather/tips/myskill');
  }
}

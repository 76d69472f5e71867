import { gamemanager } from '#data/records/gamemanager';
import { localstoragemanager } from '#data/records/localstoragemanager';
import { clientdb } from '#data/tables/clientdb';
import { text } from '#data/text';
import type { Node } from '#engine/node';
import { isCovered } from '#engine/picture/cover';
import { Sprite } from '#engine/picture/sprite';
import type { Heat } from '#engine/sounds/score';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { Button } from '#engine/touch/button';
import type { landscape } from '#main/landscape/landscape';
import { playerdata } from '#main/player/playerdata';
import { armsOf } from '#modes/formation/arms';
import { ENEMY_POS, G_BATTLE_MODE_TAB, G_GetBattleMode } from '#modes/formation/battleglobaldefine';
import { battlemanager } from '#modes/formation/battlemanager';
import type { bout } from '#modes/formation/fight/bout';
import type { FightEvent } from '#modes/formation/fight/events';
import type { FormationBattle } from '#modes/formation/formationmode';
import { landOfGround } from '#modes/formation/grounds';
import { platesOf } from '#modes/formation/result/ends';
import type { soldiercfg } from '#modes/formation/soldiercfg';
import { arsenalrow } from '#modes/formation/view/arsenalrow';
import { artstrip } from '#modes/formation/view/artstrip';
import { battlefield } from '#modes/formation/view/battlefield';
import { battlereport } from '#modes/formation/view/battlereport';
import { choreography } from '#modes/formation/view/choreography';
import { playback } from '#modes/formation/view/playback';
import { sideplate } from '#modes/formation/view/sideplate';
import { TERRACE } from '#modes/formation/view/terrace';
import type { Blow } from '#modes/formation/view/timeline';
import { colour, darkOutline } from '#ui/blocks';
import { passingNote } from '#ui/nodes/passingnote';
import { audiomanager } from '#ui/sound/audiomanager';
import { baseview } from '#ui/views/baseview';

const manager = battlemanager.instance;
const device = localstoragemanager.instance;

/** The key under which the device stores the speed, and the level from which players can choose it. */
const SPEED = 'fightSpeed';
const FASTER = 5;
/** Seconds after which a fight can be skipped, and after which it begins although a picture is missing. */
const SKIPPED = 2;
const PATIENCE = 4;
/** Seconds after which everything behind a popup stops: by then the last spark is gone. */
const SETTLED = 1;
/** Number of rounds after which the heat of the music rises by one step. */
const HOTTER = 4;
/** The announcement of a bout, if there are several. */
const HERALD = { at: [0, 400], fontSize: 64, color: colour.straw, outline: darkOutline } as const;
/** Seconds of the way to the next foes: on to the next terrace, which is like this one. */
const WALK = 1;

/** Plays a formation battle, which was decided before it began. */
export class battleview extends baseview {
  land_place!: landscape;
  node_terrace!: Node;
  node_field!: Node;
  node_dark!: Node;
  node_ours!: Node;
  node_theirs!: Node;
  node_arms!: Node;
  node_art!: Node;
  text_round!: Label;
  /** Where a stage is fought. */
  text_place!: Label;
  text_blow!: Label;
  btn_speed!: Button;
  text_speed!: Label;
  btn_skip!: Button;
  override covers = true;
  #field!: battlefield;
  #moves!: choreography;
  #strip!: artstrip;
  #arms!: arsenalrow;
  #battle: FormationBattle | undefined;
  #playback: playback | undefined;
  #bout: bout | undefined;
  #wave = 0;
  /** Blows that the boss has struck; some bosses have skills that come after a number of them. */
  #blows = 0;
  #isReady = false;
  #waited = 0;
  #covered = 0;
  #isSkipped = false;

  override onLoad(): void {
    super.onLoad();
    this.#field = this.node_field.getComponent(battlefield)!;
    this.#strip = this.node_art.getComponent(artstrip)!;
    this.#strip.dark = this.node_dark;
    this.#arms = this.node_arms.getComponent(arsenalrow)!;
    this.btn_speed.active = playerdata.instance.getLevel() >= FASTER;
    this.onPress(this.btn_speed, () => this.#setSpeed(3 - this.#speed));
    this.onPress(this.btn_skip, this.skip);
    this.#setSpeed(this.#speed);
  }

  /** Closing the view in any way leaves the battle. */
  override onDestroy(): void {
    if (this.#battle === manager.getBattleConfig()) manager.leave();
    gamemanager.instance.timeScale = 1;
    super.onDestroy();
  }

  get #speed(): number {
    return this.btn_speed.active && device.getItem(SPEED) === '2' ? 2 : 1;
  }
  #setSpeed(speed: number): void {
    device.setItem(SPEED, String(speed));
    gamemanager.instance.timeScale = speed;
    this.text_speed.text = `x${speed}`;
  }

  /** Called again if the next battle follows at once: all that belongs to the last one is reset. */
  override receive(): void {
    const battle = manager.getBattleConfig();
    if (!battle || battle === this.#battle) return;
    this.#battle = battle;
    this.#playback = this.#bout = undefined;
    this.#moves = new choreography(this.#field);
    this.#isReady = this.#isSkipped = false;
    this.#waited = 0;
    this.btn_skip.active = false;
    this.text_round.text = 1;
    this.#strip.clear();
    this.#arms.show(armsOf(battle.ourFightList.flat()[0]));
    const { ID, music } = battle.background;
    audiomanager.instance.playBattleMusic(music);
    const chapter = landOfGround(ID);
    this.land_place.show(chapter);
    for (const one of this.node_terrace.children) one.getComponent(Sprite)!.picture = `terrace/${chapter}`;
    const [ours, theirs] = platesOf(battle);
    this.node_ours.getComponent(sideplate)!.show(ours);
    this.node_theirs.getComponent(sideplate)!.show(theirs);
    // Players are known by their names.
    this.text_place.text = theirs.leader.role ? '' : battle.mode.title(battle.enemy);
    void this.#field.prepare(battle).then(() => {
      this.#isReady = battle === this.#battle;
    });
  }

  #begin(battle: FormationBattle): void {
    const report = new battlereport(battle);
    this.#playback = new playback(battle.fought, {
      enter: (at) => this.#enter(battle, at),
      see: (event, blows) => {
        report.tell(event);
        this.#see(event, blows);
      },
      over: () => (battle.fought.won ? manager.onWin(battle) : manager.onFail(battle)),
    });
  }

  skip(): void {
    if (this.#isSkipped || !this.#playback) return;
    this.#isSkipped = true;
    this.btn_skip.active = false;
    this.#strip.clear();
    this.#moves.hurry();
    this.#playback.skip();
    this.#moves.sumUp();
  }

  override update(dt: number): void {
    const battle = this.#battle;
    this.#covered = isCovered(this.node) ? this.#covered + dt : 0;
    if (!battle || this.#covered > SETTLED) return;
    if (!this.#playback) {
      this.#waited += dt;
      if (this.#isReady && (this.#field.isReady || this.#waited > PATIENCE)) this.#begin(battle);
    } else {
      this.#playback.step(dt);
      if (!this.#isSkipped && this.#playback.time > SKIPPED) this.btn_skip.active = true;
    }
    this.#moves.step(dt);
    this.#field.draw(dt * this.#moves.pace, dt);
    this.node_field.x = this.#moves.tremble;
    this.#showLives();
  }

  // --- the events of the fight

  #enter({ battleType, fought, ourFightList, enemyFightList }: FormationBattle, at: number): void {
    const { bout } = fought.bouts[at];
    if (G_GetBattleMode(battleType) === G_BATTLE_MODE_TAB.MULTIP_TEAM && !this.#isSkipped) {
      passingNote(this.node, text(204113, at + 1), HERALD);
    }
    this.#bout = bout;
    this.#wave = this.#blows = 0;
    this.#showBlow();
    this.#moves = new choreography(this.#field);
    if (!bout) return;
    this.#field.enter(ourFightList[at], enemyFightList[at], bout);
    const first = bout.events.find((event) => event.kind === 'skill' && event.by < ENEMY_POS) as FightEvent<'skill'>;
    this.#arms.show(this.#field.armsAt(bout.us.place), first?.instrument);
  }

  #see(event: FightEvent, blows: readonly Blow[]): void {
    if (event.kind === 'wave') this.#walk(event.wave);
    if (event.kind === 'round') this.text_round.text = event.round;
    if (event.kind === 'miss' || (event.kind === 'hurt' && event.how === 'bite')) {
      if (event.by === this.#counted?.battlePos) this.#blows++;
      this.#showBlow();
    }
    if (this.#isSkipped) {
      this.#moves.settle(event);
      return;
    }
    if (event.kind === 'art') this.#strip.show(this.#moves.nextArt(event.by), this.#field.roleAt(event.by));
    this.#moves.see(event, blows);
    switch (event.kind) {
      case 'round':
        this.#warn(event.round);
        audiomanager.instance.setMusicHeat(Math.min(1 + Math.floor(event.round / HOTTER), 3) as Heat);
        break;
      case 'skill':
        if (event.by < ENEMY_POS) this.#arms.use(event.instrument);
        break;
      case 'art':
        if (event.by < ENEMY_POS) this.#arms.useArt();
        break;
      case 'rage':
        if (event.at < ENEMY_POS) this.#arms.setRage(event.rage);
        break;
      case 'bossSkill': {
        const id = this.#counted!.atkskill[event.skill - 1];
        this.#field.call(event.by, clientdb.instance.getData('skillnew')?.[id]?.name ?? '');
        break;
      }
    }
  }

  get #counted(): soldiercfg | undefined {
    return this.#battle!.enemyFightList.flat().find(({ atkcount }) => atkcount.length);
  }
  /** Shows how many blows are left until the boss's next skill. */
  #showBlow(): void {
    const counts = this.#counted?.atkcount.filter(Boolean) ?? [];
    this.text_blow.node.active = counts.length > 0;
    this.text_blow.text = `${Math.min(...counts.map((count) => count - (this.#blows % count)))}击后绝技`;
  }

  /** On to the next wave of foes. */
  #walk(wave: number): void {
    this.#wave = wave;
    this.#field.enterFoes(this.#battle!.enemyFightList[wave], this.#bout!.waves[wave]);
    if (this.#isSkipped) return;
    const land = this.land_place;
    let walked = 0;
    const onStep = (share: number) => {
      land.walk(share * TERRACE - walked);
      walked = share * TERRACE;
      this.node_terrace.x = share < 1 ? -walked : 0;
    };
    tween(this.land_place.node).to(WALK, {}, { ease: 'sineInOut', onStep }).start();
    this.#field.walk(WALK);
  }

  /** Marks the foes who strike hard in this round or the next one. */
  #warn(round: number): void {
    let at = 0;
    for (const one of this.#field.all) one.isThreat = false;
    for (const event of this.#bout!.events) {
      if (event.kind === 'round') at = event.round;
      const foe = event.kind === 'heavy' && (at === round || at === round + 1) && this.#field.at(event.by);
      if (foe && !foe.isFallen) foe.isThreat = true;
    }
  }

  #showLives(): void {
    const { waves } = this.#bout ?? {};
    if (!waves) return;
    const sum = (list: readonly { full: number }[]) => list.reduce((all, { full }) => all + full, 0);
    const lives = [0, sum(waves.slice(this.#wave + 1).flat())];
    for (const one of this.#field.all) lives[one.way > 0 ? 0 : 1] += one.full && one.life;
    this.node_ours.getComponent(sideplate)!.setLife(lives[0] / this.#bout!.us.full);
    this.node_theirs.getComponent(sideplate)!.setLife(lives[1] / sum(waves.flat()));
  }
}

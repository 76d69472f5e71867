import { clientdb } from '#data/tables/clientdb';
import type { Row } from '#data/tables/tables';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import type { Label } from '#engine/text/label';
import { tween } from '#engine/time/tween';
import type { NodeTouch, TouchType } from '#engine/touch/nodetouch';
import type { landscape } from '#main/landscape/landscape';
import { rolemodel } from '#main/rolemodel/rolemodel';
import { minigamemanager } from '#modes/pata/minigamemanager';
import { floorCell, patacell } from '#modes/pata/patacell';
import { STOREY } from '#modes/pata/pictures';
import { type Figure, riddle } from '#modes/pata/riddle';
import { countUp } from '#ui/nodes/countup';
import { tipsmanager } from '#ui/popups/tipsmanager';
import { AudioConfig } from '#ui/sound/audioconfig';
import { audiomanager } from '#ui/sound/audiomanager';
import { SYS_VIEW_ENUM } from '#ui/systems/systems';
import type { basetopview } from '#ui/views/basetopview';
import { baseview } from '#ui/views/baseview';
import { scenemanager } from '#ui/views/scenemanager';

/** Middles of the towers (x), and where the hero stands on a floor of his own tower and of the other one. */
const [OURS, THEIRS] = [-176, 176];
const STAND = { chest: OURS + 30, monster: THEIRS - 74 };
/** The ground of a floor, from its middle. */
const GROUND = -66;
/** Room for the bar above the towers, and for the ground below them. */
const [ABOVE, BELOW] = [190, 90];
/** Seconds that a way, the fall of a floor and a blow take. */
const [WAY, FALL, BLOW] = [0.25, 0.5, 0.5];

const progress = minigamemanager.instance;
const scenes = scenemanager.instance;
const sounds = audiomanager.instance;

/** Two towers side by side: the player carries his hero to a chest, or to a monster that he can beat. */
export class patabattle extends baseview {
  top_bar!: basetopview;
  land_place!: landscape;
  node_board!: Node;
  node_floors!: Node;
  node_ourTop!: Node;
  node_theirTop!: Node;
  node_hero!: Node;
  text_power!: Label;
  override covers = true;
  #row: Row<'patamapdata'> | null = null;
  #riddle!: riddle;
  readonly #cells = new Map<Figure | undefined, patacell>();
  #target: patacell | undefined;
  /** An animation plays; the hero can't be taken up. */
  #isBusy = false;

  override onLoad(): void {
    super.onLoad();
    const [map, scene] = [progress.getPataCurMap(), progress.getPataCurScene()];
    this.top_bar.setHelpCfg(SYS_VIEW_ENUM.MINIGAME_PATA_BATTLE, {
      title: `登塔 ${map}-${scene}`,
      help: SYS_VIEW_ENUM.MINIGAME_PATA_MAIN,
    });
    this.top_bar.setReturnClick(() => scenes.changeViewBySysID(SYS_VIEW_ENUM.MINIGAME_PATA_MAIN));
    this.#model.showPlayer();
    this.#row = clientdb.instance.getMiniGamePataData(map, scene);
    this.#restart();
    this.land_place.show(2 * scene + map - 1);
    for (const type of ['touch-start', 'touch-move', 'touch-end', 'touch-cancel'] as TouchType[]) {
      this.node_hero.on(type, this.#onTouch, this);
    }
  }

  get #model(): rolemodel {
    return this.node_hero.find('hero')!.getComponent(rolemodel)!;
  }

  #restart(): void {
    for (const { node } of this.#cells.values()) node.destroy();
    this.#cells.clear();
    this.#model.setAnimation(0, 'wait', true);
    if (this.#row) this.#build(new riddle(this.#row));
    this.#isBusy = false;
  }

  #build(made: riddle): void {
    this.#riddle = made;
    for (const figure of [undefined, ...made.chests, ...made.monsters]) {
      const cell = this.node_floors.add(floorCell()).getComponent(patacell)!;
      cell.setCellData(figure);
      this.#cells.set(figure, cell);
    }
    const floors = Math.max(made.monsters.length, made.chests.length + 1);
    const { height, bottom } = engine.free;
    const room = height - ABOVE - BELOW;
    this.node_board.scale = Math.min(1, room / (floors * STOREY));
    // Low towers stand higher, where the thumb is.
    this.node_board.y = bottom + BELOW + Math.max(0, room - floors * STOREY) * 0.3;
    this.land_place.node.y = this.node_board.y;
    this.text_power.text = made.power;
    this.#settle();
    this.#stand(0);
  }

  /** Puts every floor at its height, at once or falling. */
  #settle(seconds = 0): void {
    const { chests, monsters } = this.#riddle;
    const put = (node: Node, x: number, floor: number) => {
      node.x = x;
      const y = (floor + 0.5) * STOREY;
      if (seconds) tween(node).to(seconds, { y }, { ease: 'bounceOut' }).start();
      else node.y = y;
    };
    [undefined, ...chests].forEach((one, i) => void put(this.#cells.get(one)!.node, OURS, i));
    monsters.forEach((one, i) => void put(this.#cells.get(one)!.node, THEIRS, i));
    put(this.node_ourTop, OURS, chests.length + 1);
    put(this.node_theirTop, THEIRS, monsters.length);
  }

  /** The hero goes to the floor where he is, or to that of `to`. */
  #stand(seconds = WAY, to = this.#riddle.at): void {
    const { chests, monsters } = this.#riddle;
    const floor = to?.kind === 'monster' ? monsters.indexOf(to) : to ? chests.indexOf(to) + 1 : 0;
    const place = { x: STAND[to?.kind ?? 'chest'], y: (floor + 0.5) * STOREY + GROUND };
    tween(this.node_hero).to(seconds, place, { ease: 'sineOut' }).start();
  }

  // --- the player's hand

  readonly #onTouch = ({ type, x, y }: NodeTouch): void => {
    if (this.#isBusy) return;
    const at = this.node_board.toLocal(x, y);
    if (type !== 'touch-end' && type !== 'touch-cancel') {
      if (type === 'touch-move') this.node_hero.setPosition(at.x, at.y + GROUND / 2);
      this.#aim(this.#cellAt(at.x, at.y));
      return;
    }
    const target = type === 'touch-end' ? this.#target : undefined;
    this.#aim(undefined);
    const to = target?.getCellData();
    if (!target || to === this.#riddle.at) this.#stand();
    else void this.#go(to);
  };

  #cellAt(x: number, y: number): patacell | undefined {
    const isIn = ({ node }: patacell) => Math.abs(node.x - x) < node.width / 2 && Math.abs(node.y - y) < STOREY / 2;
    return [...this.#cells.values()].find(isIn);
  }

  #aim(cell: patacell | undefined): void {
    if (cell === this.#target) return;
    this.#target?.aim(false);
    this.#target = cell;
    cell?.aim(true);
  }

  // --- the outcome

  #after = (seconds: number) => new Promise<void>((done) => this.once(() => done(), seconds));

  async #go(to: Figure | undefined): Promise<void> {
    this.#isBusy = true;
    const fallen = this.#riddle.leave(to);
    this.#stand(WAY, to);
    if (fallen) {
      this.#cells.get(fallen)!.node.destroy();
      this.#cells.delete(fallen);
      this.#settle(FALL);
      this.#stand(FALL, to);
      await this.#after(FALL);
    } else await this.#after(WAY);

    const cell = this.#cells.get(to)!;
    const before = this.#riddle.power;
    const outcome = this.#riddle.meet(to);
    // Stored before the victory is shown: the player may leave earlier.
    if (this.#riddle.isSolved) progress.setPataCurScene(progress.getPataCurScene() + 1);
    if (outcome === 'loses') {
      cell.strike();
      await this.#after(BLOW);
      this.#model.setAnimation(0, 'fail', true);
      sounds.playEffect(AudioConfig.WAR_FAIL_SOUND);
      await this.#after(2 * BLOW);
      this.#restart();
      tipsmanager.instance.showConfirm(
        (button) => button === 1 && scenes.changeViewBySysID(SYS_VIEW_ENUM.MINIGAME_PATA_MAIN),
        '战败',
        '只有战力更高的一方才能取胜。\n先开宝箱，再挑弱的对手，战力会越滚越高。',
        '离开',
        '再试一次',
      );
      return;
    }
    if (outcome === 'wins') {
      this.#model.setAnimation(1, 'atk', false);
      await this.#after(BLOW);
    }
    if (outcome !== 'rests') {
      cell.loseBattle();
      sounds.playEffect(AudioConfig.UI_HuoDeWuPin1);
      countUp(this.text_power, before, this.#riddle.power, 0.4, (value) => `${Math.round(value)}`);
      await this.#after(BLOW);
    }
    this.#isBusy = false;
    if (!this.#riddle.isSolved) return;
    this.#isBusy = true;
    this.#model.setAnimation(1, 'win', false);
    sounds.playEffect(AudioConfig.WAR_WIN_SOUND);
    await this.#after(1.2);
    scenes.changeViewBySysID(SYS_VIEW_ENUM.MINIGAME_PATA_MAIN);
  }
}

import { grounds } from '#battle/art/grounds';
import '#battle/art/kit';
import { gathermanager } from '#battle/entry/gathermanager';
import { alarm } from '#battle/hud/alarm';
import { pain } from '#battle/hud/pain';
import { battlepicture, type Layers } from '#battle/scene/battlepicture';
import { blowsOf, castOf } from '#battle/scene/cast';
import type { gathercontrol } from '#battle/world/gathercontrol';
import { engine } from '#engine/engine';
import type { Node } from '#engine/node';
import { isCovered } from '#engine/picture/cover';
import { Sheet } from '#engine/picture/sheet';
import { Sprite } from '#engine/picture/sprite';
import { Swarm } from '#engine/picture/swarm';
import { instantiate } from '#engine/prefab';
import type { SkeletonData } from '#engine/skeleton/skeletondata';
import { AssetType } from '#startup/resmanager';
import { basecomponent } from '#ui/nodes/basecomponent';

/** Scale of the ground's pictures: all of a land fits on one page of the sheet, and is drawn in the right order. */
const GROUND = 0.85;
/** px of screen width from which everything is drawn larger: more is seen at the sides, less above and below. */
const WIDE = 1024;
/** Seconds after which a battle begins although a picture is missing. */
const PATIENCE = 5;
/** How fast the battle goes on after a pause, and seconds until it has its speed again. */
const SLOW = 0.15;
const RECOVERY = 0.7;
/** Seconds after which a battle that pauses behind a popup isn't drawn any more: its last sparks are gone. */
const SETTLED = 1;

/** The battle's ground: everything on it is drawn here, and the camera follows the hero. */
export class gatherscene extends basecomponent {
  node_map!: Node;
  node_battle!: Node;
  node_marks!: Node;
  node_crowd!: Node;
  node_veil!: Node;
  node_scenery!: Node;
  node_air!: Node;
  node_heroes!: Node;
  node_labels!: Node;
  readonly #sheets = [new Sheet(GROUND), new Sheet()] as const;
  #picture: battlepicture | undefined;
  #battle: gathercontrol | null = null;
  #isBegun = false;
  #waited = 0;
  #pace = 1;
  /** Seconds that it has paused behind a popup. */
  #still = 0;

  override onLoad(): void {
    super.onLoad();
    this.#battle = gathermanager.instance.battle;
    if (this.#battle) void this.#prepare(this.#battle);
    const scenery = this.#battle?.plan.mode.scenery;
    if (scenery) {
      this.loadResource(AssetType.Prefab, scenery, (_, asset) => asset && this.node_scenery.add(instantiate(asset)));
    }
    this.fitScreen(this.#fit);
  }

  override onDestroy(): void {
    for (const sheet of this.#sheets) sheet.free();
    // Frees the battle: the idle map doesn't need it in memory.
    const manager = gathermanager.instance;
    if (manager.battle === this.#battle) manager.battle = null;
    super.onDestroy();
  }

  override update(dt: number): void {
    const battle = this.#battle;
    if (!battle || !this.#picture) return;
    // After a pause the battle starts slowly, so that the thumb can find its place.
    this.#pace = battle.clock.paused ? SLOW : Math.min(1, this.#pace + dt / RECOVERY);
    const passed = battle.clock.paused ? 0 : dt * this.#pace;
    const canRest = this.#isBegun && (!passed || battle.state.result) && isCovered(this.node);
    this.#still = canRest ? this.#still + dt : 0;
    if (this.#still > SETTLED) return;
    if (this.#isBegun) battle.frame(passed);
    else this.#begin(battle, dt);
    const { glide } = this.#picture;
    glide.begin();
    this.#look(battle);
    this.#picture.draw(passed, dt);
    glide.end();
  }

  /** Begins the battle once all its pictures are loaded. */
  #begin(battle: gathercontrol, dt: number): void {
    this.#waited += dt;
    if (this.#waited <= 2 * dt || (this.#sheets.some((sheet) => !sheet.isReady) && this.#waited < PATIENCE)) return;
    this.#isBegun = true;
    battle.start();
  }

  async #prepare(battle: gathercontrol): Promise<void> {
    const [landSheet, sheet] = this.#sheets;
    const books = await castOf(battle, sheet, (model) => this.#skeleton(model));
    if (!this.valid) return;
    const layer = (node: Node, its = sheet) => node.addComponent(Swarm, { sheet: its });
    const layers: Layers = {
      land: layer(this.node_map, landSheet),
      marks: layer(this.node_marks),
      crowd: layer(this.node_crowd),
      air: layer(this.node_air),
      heroes: this.node_heroes,
      labels: layer(this.node_labels),
      alarm: this.node.parent!.find('node_alarm')!.getComponent(alarm)!,
      pain: this.node.parent!.find('node_pain')!.getComponent(pain)!,
    };
    this.#picture = new battlepicture(battle, layers, sheet, books);
    const land = grounds[battle.mapsystem.data.land];
    if (land) this.node_veil.getComponent(Sprite)!.color = land.dusk;
    for (const blow of blowsOf(battle)) this.#picture.prepare(blow);
    battle.eftsystem = this.#picture;
  }

  #skeleton(model: string): Promise<SkeletonData | null> {
    return this.loadSkeleton(`model/${model}/${model.split('/').at(-1)}`);
  }

  /** px of the screen for a px of the map at zoom 1. */
  get #cover(): number {
    return Math.sqrt(Math.max(1, engine.visible.width / WIDE));
  }

  #fit(): void {
    if (!this.#battle) return;
    const { screen } = this.#battle.mapsystem;
    screen.width = engine.visible.width / this.#cover;
    screen.height = engine.visible.height / this.#cover;
    // A paused battle has to be drawn again.
    this.#still = 0;
  }

  #look({ mapsystem: { cameraX, cameraY, zoom } }: gathercontrol): void {
    const scale = zoom * this.#cover;
    const { tremble } = this.#picture!;
    for (const node of [this.node_map, this.node_battle]) {
      node.scale = scale;
      node.setPosition(-cameraX * scale + tremble, -cameraY * scale);
    }
    // The veil stays with the screen; its own edge, which some browsers draw thinner, lies outside.
    const { width, height } = engine.visible;
    this.node_veil.setPosition(cameraX, cameraY).setSize((1.02 * width) / scale, (1.02 * height) / scale);
  }
}

import { ask } from '#data/ask';
import { UI_EVT } from '#data/events/eventdef';
import { type Arguments, type EventName, eventmanager } from '#data/events/eventmanager';
import type { Asset } from '#engine/asset';
import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { Node } from '#engine/node';
import { Particles } from '#engine/picture/particles';
import { node, part } from '#engine/prefab';
import { Skeleton } from '#engine/skeleton/skeleton';
import type { SkeletonData } from '#engine/skeleton/skeletondata';
import { gameTime, type TimerFunction } from '#engine/time/scheduler';
import { Button } from '#engine/touch/button';
import { type AssetLoaded, AssetType, G_CACHE_LIFE_TIME, type ReleaseRecord, resmanager } from '#startup/resmanager';
import { audiomanager } from '#ui/sound/audiomanager';

declare module '#data/events/eventmanager' {
  interface EventArguments {
    /** The servers have sent all records again. */
    RECORDS_RENEWED: [];
    /** They have told what has changed, and answered if somebody waits. */
    RECORDS_TOLD: [];
  }
}

/** Columns of `obtainway` that point the player to a place after a jump. */
export interface GuideRow {
  fingerPos?: readonly number[];
  /** Seconds. */
  guideTime?: number;
}

/**
 * Base of all screen components: what it listens to and what it loads ends with it.
 * While its node is switched off, loaded assets wait; they arrive in order when it is switched on.
 */
export class basecomponent extends Component {
  readonly #events = new Map<string, number>();
  #assets: ReleaseRecord[] = [];
  readonly #waiting: (() => void)[] = [];
  #stale = false;
  #fit: (() => void) | undefined;
  #ended = false;

  override onEnable(): void {
    this.#answer();
  }

  override onDestroy(): void {
    this.clearEvt();
    if (this.#fit) engine.root.off('resize', this.#fit, this);
    for (const record of this.#assets.reverse()) resmanager.instance.addRemoveResCache(record);
    this.#assets = [];
    this.#ended = true;
    this.#answer();
  }

  // --- events: one subscription a name, the newest

  addEvt<Name extends EventName>(
    name: Name,
    callback: (...args: Arguments<Name>) => void,
    target: unknown = this,
  ): void {
    this.#hear(name, eventmanager.getInstance().on(name, callback, target));
  }

  removeEvt(name: EventName): void {
    this.#hear(name);
  }

  clearEvt(): void {
    for (const key of [...this.#events.keys()]) this.#hear(key);
  }

  /** Ends what was heard under this key, and keeps a new subscription instead. */
  #hear(key: string, id?: number): void {
    const last = this.#events.get(key);
    if (last !== undefined) eventmanager.getInstance().off(last);
    if (id === undefined) this.#events.delete(key);
    else this.#events.set(key, id);
  }

  // --- the player's presses

  /**
   * Calls back, with the click's sound, when a button is pressed. Each button has one callback, the newest.
   */
  onPress(button: Button | Node, callback: () => void): void {
    const pressed = button instanceof Button ? button : button.getComponent(Button)!;
    pressed.onClick(() => {
      audiomanager.instance.palyButtonEffect();
      callback.call(this);
    }, this);
  }

  // --- what it shows

  /** Writes anew what may have changed; called whenever the servers have told something. */
  redraw(): void {}

  /** Calls `redraw` in this frame or the next, once for all who ask; what is switched off waits until it shows. */
  redrawSoon(): void {
    if (this.#stale || this.redraw === basecomponent.prototype.redraw) return;
    this.#stale = true;
    this.once(() => {
      this.#stale = false;
      this.redraw();
    }, 0);
  }

  /** A drawing that was asked for still comes. */
  override unschedule(fn?: TimerFunction): void {
    super.unschedule(fn);
    if (fn || !this.#stale) return;
    this.#stale = false;
    this.redrawSoon();
  }

  /** All records have come anew, as after a repaired link: what is shown may have changed without another sign. */
  renew(): void {
    this.redrawSoon();
  }

  /** The same when a season ends while it shows. `end` is in the servers' seconds. */
  renewAfter(end: () => number | undefined): void {
    let [next, done] = [end(), 0];
    this.schedule(() => {
      if (next && next !== done && ask.serverTime() > next + 1) {
        done = next;
        this.renew();
      }
      next = end();
    }, 1);
  }

  /** The first drawing, and another one after each of these events, of which the servers don't tell. */
  redrawOn(...events: EventName[]): void {
    for (const event of events) {
      this.#hear(`redraw on ${event}`, eventmanager.getInstance().on(event, this.redrawSoon, this));
    }
    this.redrawSoon();
  }

  /** Places what depends on the screen's size: now, and when a turn of the phone changes it. */
  fitScreen(fit: () => void): void {
    this.#fit = fit;
    engine.root.on('resize', fit, this);
    fit.call(this);
  }

  // --- assets

  /** The asset stays loaded as long as this component, and a while longer. */
  loadResource(type: AssetType, path: string, callback?: AssetLoaded): void {
    resmanager.instance.loadResource(type, path, (error, asset) => {
      if (asset) this.addResCache({ assetPath: path, assetType: type, time: G_CACHE_LIFE_TIME });
      const answer = () => {
        if (!this.#ended) callback?.(error, asset);
        else if (asset) callback?.(new Error('<-- 组件已被销毁 -->'), null);
      };
      if (this.#ended || this.node?.active !== false) answer();
      else this.#waiting.push(answer);
    });
  }

  /** Null if there is none. */
  loadSkeleton(path: string): Promise<SkeletonData | null> {
    return new Promise((done) =>
      this.loadResource(AssetType.SkeletonData, path, (_, asset) => done((asset?.data as SkeletonData) ?? null)),
    );
  }

  preloadResource(type: AssetType, path: string, callback?: (error: Error | null) => void): void {
    resmanager.instance.preloadResource(type, path, callback);
  }

  /** An asset that someone holds already; it is not kept. */
  getResource(type: AssetType, path: string): Asset | null {
    return resmanager.instance.getResources(type, path);
  }

  /** Hands over one reference of an asset; it is given back when this component ends. */
  addResCache(record: ReleaseRecord): void {
    if (this.#ended) resmanager.instance.addRemoveResCache(record);
    else this.#assets.push(record);
  }

  /** A node for sparks and petals; they appear as soon as they are loaded. */
  createParticleSystem(path: string): Node {
    const made = new Node();
    this.loadResource(AssetType.ParticleAsset, path, (_, asset) => {
      if (asset && made.valid) made.addComponent(Particles, { data: asset.data as SkeletonData });
    });
    return made;
  }

  /** What the places of fingers are counted from. */
  protected get fingerPlace(): Node {
    return this.node;
  }

  /** Shows the guide's finger where the row points to. */
  set obtainCfg(row: GuideRow | null | undefined) {
    const [x, y] = row?.fingerPos ?? [];
    if (x === undefined || y === undefined) return;
    this.loadResource(AssetType.SkeletonData, 'spine/ui_finger/ui_finger', (_, asset) => {
      if (!asset) return;
      const skeleton = part(Skeleton, { data: asset.data as SkeletonData });
      const finger = this.fingerPlace.add(node('finger', { at: [x, y], with: skeleton }));
      if (x < 0) finger.scaleX = -1;
      skeleton.play(0, 'wait', true);
      gameTime.after(row?.guideTime ?? 0, () => finger.destroy(), finger);
    });
  }

  #answer(): void {
    while (this.#waiting.length) this.#waiting.shift()!();
  }
}

/** All that is built, also what doesn't show. */
function tell({ components, children }: Node, news: (one: basecomponent) => void): void {
  for (const one of components) if (one instanceof basecomponent && one.life.loaded) news(one);
  for (const child of [...children]) tell(child, news);
}

for (const [event, news] of [
  [UI_EVT.RECORDS_RENEWED, (one: basecomponent) => one.renew()],
  [UI_EVT.RECORDS_TOLD, (one: basecomponent) => one.redrawSoon()],
] as const) {
  eventmanager.getInstance().on(event, () => engine.scene && tell(engine.scene, news), news);
}

/** Ties one reference of an asset to the life of a node; without a component to keep it, it goes back soon. */
export function addResCacheToBaseComponent(owner: Node | null, type: AssetType, path: string): void {
  const record: ReleaseRecord = { assetPath: path, assetType: type, time: G_CACHE_LIFE_TIME };
  const keeper = owner?.valid ? owner.getComponent(basecomponent) : null;
  if (keeper) keeper.addResCache(record);
  else resmanager.instance.addRemoveResCache(record);
}

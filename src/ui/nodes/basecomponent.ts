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
    /** The servers have sent changes, and the answer if a request waits. */
    RECORDS_TOLD: [];
  }
}

/** Columns of `obtainway` that say where the guide's finger points on the screen that opens. */
export interface GuideRow {
  fingerPos?: readonly number[];
  /** Seconds. */
  guideTime?: number;
}

/**
 * Base of all screen components. When it is destroyed, it removes its listeners and releases its assets. While its node
 * is inactive, callbacks of loaded assets wait; they run in order when it becomes active.
 */
export class basecomponent extends Component {
  readonly #events = new Map<string, number>();
  #assets: ReleaseRecord[] = [];
  readonly #waiting: (() => void)[] = [];
  #stale = false;
  #hidItself = false;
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

  // --- events: one listener per name, the newest replaces the others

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

  /** Removes the listener with this key, and stores the id of the new one, if there is one. */
  #hear(key: string, id?: number): void {
    const last = this.#events.get(key);
    if (last !== undefined) eventmanager.getInstance().off(last);
    if (id === undefined) this.#events.delete(key);
    else this.#events.set(key, id);
  }

  // --- the player's presses

  /** Sets what a press on a button does, after the sound of a click. It replaces the button's earlier callback. */
  onPress(button: Button | Node, callback: () => void): void {
    const pressed = button instanceof Button ? button : button.getComponent(Button)!;
    pressed.onClick(() => {
      audiomanager.instance.palyButtonEffect();
      callback.call(this);
    }, this);
  }

  // --- what it shows

  /** Updates what may have changed; called whenever the servers have sent something. */
  redraw(): void {}

  /** For `redraw`: shows the node only while there is something to show. Hidden like this, it is still redrawn. */
  protected showIf(hasContent: boolean): void {
    this.#hidItself = !hasContent;
    this.node.active = hasContent;
  }

  /** Calls `redraw` once, in this frame or the next; if others have hidden the node, when it becomes active. */
  redrawSoon(): void {
    // Its timers rest.
    if (this.#hidItself) {
      this.redraw();
      return;
    }
    if (this.#stale || this.redraw === basecomponent.prototype.redraw) return;
    this.#stale = true;
    this.once(() => {
      this.#stale = false;
      this.redraw();
    }, 0);
  }

  /** Doesn't cancel a `redraw` that is due. */
  override unschedule(fn?: TimerFunction): void {
    super.unschedule(fn);
    if (fn || !this.#stale) return;
    this.#stale = false;
    this.redrawSoon();
  }

  /** Called when all records have come again, as after a reconnect: anything may have changed. */
  renew(): void {
    this.redrawSoon();
  }

  /** Also calls `renew` when a season ends while this is active. `end` returns server time in seconds. */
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

  /** Calls `redraw` once, and after each of these events: for changes that don't come from the servers. */
  redrawOn(...events: EventName[]): void {
    for (const event of events) {
      this.#hear(`redraw on ${event}`, eventmanager.getInstance().on(event, this.redrawSoon, this));
    }
    this.redrawSoon();
  }

  /** Calls `fit` now and whenever the screen's size changes, as when the phone is turned. */
  fitScreen(fit: () => void): void {
    this.#fit = fit;
    engine.root.on('resize', fit, this);
    fit.call(this);
  }

  // --- assets

  /** The asset stays loaded until a while after this component is destroyed. */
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

  /** An asset that is loaded already. This component doesn't keep it loaded. */
  getResource(type: AssetType, path: string): Asset | null {
    return resmanager.instance.getResources(type, path);
  }

  /** Takes over one reference to an asset, and releases it when this component is destroyed. */
  addResCache(record: ReleaseRecord): void {
    if (this.#ended) resmanager.instance.addRemoveResCache(record);
    else this.#assets.push(record);
  }

  /** Returns a node whose particles appear as soon as they are loaded. */
  createParticleSystem(path: string): Node {
    const made = new Node();
    this.loadResource(AssetType.ParticleAsset, path, (_, asset) => {
      if (asset && made.valid) made.addComponent(Particles, { data: asset.data as SkeletonData });
    });
    return made;
  }

  /** The node that the guide's finger is added to. */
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

/** Calls `news` for all loaded components below a node, inactive ones too. */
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

/** Releases one reference to an asset when the node is destroyed; soon, if it has no component that can keep it. */
export function addResCacheToBaseComponent(owner: Node | null, type: AssetType, path: string): void {
  const record: ReleaseRecord = { assetPath: path, assetType: type, time: G_CACHE_LIFE_TIME };
  const keeper = owner?.valid ? owner.getComponent(basecomponent) : null;
  if (keeper) keeper.addResCache(record);
  else resmanager.instance.addRemoveResCache(record);
}

import { Component } from '#engine/component';
import { report } from '#engine/report';
import { StepList } from '#engine/time/steplist';

/** Components whose `start` is due before the next update. */
export const starting: Component[] = [];
/** Components with an `update` of their own, and those with a `drift`. */
export const updating = new StepList<Component>();
export const drifting = new StepList<Component>();

type Hook = '__preload' | 'onLoad' | 'onEnable' | 'start' | 'onDisable' | 'onDestroy';

/** A fault in one component's hook leaves the others running. */
export function run(component: Component, hook: Hook): void {
  try {
    component[hook]();
  } catch (error) {
    report(error);
  }
}

export function preload(component: Component): void {
  if (component.life.preloaded || component.life.destroyed || !component.node.live) return;
  component.life.preloaded = true;
  run(component, '__preload');
}

export function load(component: Component): void {
  if (component.life.loaded || component.life.destroyed || !component.node.live) return;
  component.life.loaded = true;
  run(component, 'onLoad');
}

export function enable(component: Component): void {
  const { life } = component;
  if (life.on || !life.loaded || life.destroyed || !component.enabled || !component.node.live) return;
  life.on = true;
  if (!life.started) starting.push(component);
  if (component.update !== Component.prototype.update) updating.add(component);
  if (component.drift !== Component.prototype.drift) drifting.add(component);
  run(component, 'onEnable');
}

export function disable(component: Component): void {
  if (!component.life.on) return;
  component.life.on = false;
  updating.remove(component);
  drifting.remove(component);
  run(component, 'onDisable');
}

export function end(component: Component): void {
  if (component.life.destroyed) return;
  run(component, 'onDestroy');
  component.life.destroyed = true;
}

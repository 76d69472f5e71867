import { beforeEach, expect, test } from 'vitest';
import { ask } from '#data/ask';
import { type EventName, eventmanager } from '#data/events/eventmanager';
import { bundles, loadsSettled } from '#engine/bundle';
import { engine, play } from '#engine/engine';
import { Node } from '#engine/node';
import { AssetType, resmanager } from '#startup/resmanager';
import { basecomponent } from '#ui/nodes/basecomponent';
import { basescene } from '#ui/views/basescene';

const { JsonAsset } = AssetType;
const row = 'config/row';
const refs = () => resmanager.instance.getResources(JsonAsset, row)?.refs ?? 0;
const emit = (name: EventName) => eventmanager.getInstance().emit(name);
const scene = () => engine.scene!;
const component = () => scene().add(new Node()).addComponent(basecomponent);

bundles.define('base', { '/assets/base/config/row.ts': async () => ({ default: 'row' }) });

beforeEach(async () => {
  resmanager.instance.init();
  resmanager.instance.loadBundle('base', () => {});
  await loadsSettled();
  const next = new Node('scene');
  next.addComponent(basescene);
  engine.run(next);
});

test('a component hears each event once and nothing after its end; what it draws anew is no matter of that', () => {
  const heard: string[] = [];
  const one = component();
  one.redraw = () => void heard.push('drawn');
  one.addEvt('modify_name', () => heard.push('old'));
  one.addEvt('modify_name', () => heard.push('new'));
  one.addEvt('modify_face', () => heard.push('other'));
  one.removeEvt('modify_face');
  one.removeEvt('modify_viplv');
  one.redrawOn('modify_name');
  play(0.1);
  emit('modify_name');
  emit('modify_face');
  play(0.1);
  one.node.destroy();
  emit('modify_name');
  play(0.1);
  expect(heard).toEqual(['drawn', 'new', 'drawn']);
});

test('what a component loaded is freed 20 s after its end, while a scene runs', async () => {
  const one = component();
  one.loadResource(JsonAsset, row);
  one.loadResource(JsonAsset, row);
  await loadsSettled();
  expect(refs()).toBe(2);
  one.node.destroy();
  expect(refs()).toBe(1);
  play(19);
  expect(refs()).toBe(1);
  play(2);
  expect(refs()).toBe(0);
});

test('answers wait while the node is switched off, and fail when it ends', async () => {
  const heard: unknown[] = [];
  const ask = (one: basecomponent, path = row) =>
    one.loadResource(JsonAsset, path, (error, asset) => heard.push(error?.message ?? asset?.data));
  const one = component();
  ask(one);
  one.active = false;
  await loadsSettled();
  expect(heard).toEqual([]);
  one.active = true;
  expect(heard.splice(0)).toEqual(['row']);

  one.active = false;
  ask(one);
  const late = component();
  ask(late, 'config/none');
  late.node.destroy();
  ask(late);
  one.node.destroy();
  expect(heard).toEqual(['遍历bundle，未发现资源----> config/none', '<-- 组件已被销毁 -->', '<-- 组件已被销毁 -->']);
  play(21);
  expect(refs()).toBe(0);
});

test('changes are drawn once a frame; what is switched off draws them when it shows again', () => {
  let drawn = 0;
  class view extends basecomponent {
    override onLoad(): void {
      this.redrawOn('modify_gold', 'modify_playerlv');
    }
    override redraw(): void {
      drawn++;
    }
  }
  const { node } = scene().add(new Node()).addComponent(view);
  play(0.05);
  for (const name of ['modify_gold', 'modify_gold', 'modify_playerlv'] as const) emit(name);
  play(0.05);
  expect(drawn).toBe(2);
  node.active = false;
  emit('modify_gold');
  play(0.05);
  expect(drawn).toBe(2);
  node.active = true;
  play(0.05);
  expect(drawn).toBe(3);
  emit('modify_gold');
  node.getComponent(view)!.unschedule();
  play(0.05);
  expect(drawn).toBe(4);
});

test('when a season ends, what shows it asks anew, once', () => {
  let [now, end, asked] = [100, 110, 0];
  ask.serverTime = () => now;
  class view extends basecomponent {
    override onLoad(): void {
      this.renewAfter(() => end);
    }
    override renew(): void {
      asked++;
    }
  }
  scene().add(new Node()).addComponent(view);
  const seen = [105, 115, 120].map((time) => {
    now = time;
    play(2.1);
    return asked;
  });
  end = 130;
  play(1.1);
  // The end of the next season became known a moment before.
  [now, end] = [140, 150];
  play(2.1);
  expect([...seen, asked]).toEqual([0, 1, 1, 2]);
});

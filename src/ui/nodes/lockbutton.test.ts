import { beforeEach, expect, test, vi } from 'vitest';
import { type Ending, requests } from '#data/requests';
import { play } from '#engine/engine';
import { node, part } from '#engine/prefab';
import { showScene, tap } from '#engine/testing';
import { Button } from '#engine/touch/button';
import { askFrom, lockFor } from '#ui/nodes/lockbutton';

const [buy, close] = ['buy', 'close'].map((name, i) =>
  node(name, { at: [0, 200 * i], size: [80, 80], with: part(Button) }),
);
const pressed = vi.fn(() => void requests.ask('buy', 'bought', () => true));
const button = buy.getComponent(Button)!;

beforeEach(() => {
  showScene(buy, close);
  button.onClick(pressed);
  pressed.mockClear();
});

function presses(): number {
  const before = pressed.mock.calls.length;
  tap();
  return pressed.mock.calls.length - before;
}

test.each<Ending>(['answered', 'refused', 'lost', 'ignored'])(
  'a button that asks takes no press before that is %s, however long it takes, and shows after 0.3 s that it waits',
  (ending) => {
    expect([presses(), presses()]).toEqual([1, 0]);
    play(0.2);
    expect(buy.opacity).toBe(255);
    play(0.2);
    expect(buy.opacity).toBeLessThan(200);
    play(9);
    expect(presses()).toBe(0);
    requests.end(requests.waiting, ending);
    expect([buy.opacity, presses()]).toEqual([255, 1]);
    requests.end(requests.waiting, ending);
  },
);

test('buttons may wait for what another asks; the same is not asked twice meanwhile', () => {
  const send = vi.fn(() => true);
  button.onClick(() => askFrom(close, () => requests.ask('turn', 'turned', send)));
  tap();
  const other = new Button();
  askFrom(other, () => requests.ask('turn', 'turned', send));
  const locks = () => [button, close.getComponent(Button)!, other].map(({ locked }) => locked);
  expect([locks(), send.mock.calls.length]).toEqual([[true, true, true], 1]);
  requests.answered('turned');
  expect(locks()).toEqual([false, false, false]);
});

test('a pause ends by itself, or with an event', () => {
  lockFor(button, 1, 'REWARDS_ARRIVED');
  expect(presses()).toBe(0);
  play(1.1);
  expect(presses()).toBe(1);
  requests.end(requests.waiting, 'answered');
});

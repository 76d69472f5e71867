import { Component } from '#engine/component';
import { engine } from '#engine/engine';
import { KeptList } from '#engine/keptlist';
import type { Node } from '#engine/node';
import { report } from '#engine/report';

/** An area that reports what touches it and pushes nothing: a circle, or a box when it has a width. */
export class Sensor extends Component {
  /** One bit; which groups look for which is told by `seek`. */
  group = 1;
  radius = 0;
  width = 0;
  height = 0;
  offsetX = 0;
  offsetY = 0;
  onBegin: ((other: Sensor, self: Sensor) => void) | null = null;
  onEnd: ((other: Sensor, self: Sensor) => void) | null = null;

  // Where it lies on the engine in this step.
  x = 0;
  y = 0;
  reach = 0;
  scale = 1;
  cos = 1;
  sin = 0;
  /** The last search that met it. */
  seen = 0;
  readonly touching: Sensor[] = [];
  readonly touched: number[] = [];

  override onEnable(): void {
    sensors.push(this);
  }

  override onDisable(): void {
    const index = sensors.indexOf(this);
    sensors[index] = sensors[sensors.length - 1];
    sensors.pop();
    for (const other of this.touching) queue(other, this, false);
    for (const seeker of sensors) {
      const at = seeker.touching.indexOf(this);
      if (at >= 0) {
        queue(this, seeker, false);
        part(seeker, at);
      }
    }
    this.touching.length = 0;
    this.touched.length = 0;
  }

  /** Takes its place from the nodes above, without allocating. */
  settle(): void {
    let x = this.offsetX;
    let y = this.offsetY;
    let scale = 1;
    let angle = 0;
    for (let node: Node | null = this.node; node; node = node.parent) {
      const { scaleX, angle: turn } = node;
      x *= scaleX;
      y *= node.scaleY;
      if (turn) {
        const cos = Math.cos((turn * Math.PI) / 180);
        const sin = Math.sin((turn * Math.PI) / 180);
        const turned = x * cos - y * sin;
        y = x * sin + y * cos;
        x = turned;
      }
      angle = (scaleX < 0 ? -angle : angle) + turn;
      scale *= Math.abs(scaleX);
      x += node.x;
      y += node.y;
    }
    this.x = x;
    this.y = y;
    this.scale = scale;
    this.reach = (this.width ? Math.hypot(this.width, this.height) / 2 : this.radius) * scale;
    if (this.width) {
      this.cos = Math.cos((angle * Math.PI) / 180);
      this.sin = Math.sin((angle * Math.PI) / 180);
    }
  }
}

const sensors: Sensor[] = [];
/** Group -> the groups that it looks for. */
const sought = new Map<number, number>();
let soughtAtAll = 0;

/** Sensors of one group learn about those of other groups (bits); both sides get the calls. */
export function seek(group: number, others: number): void {
  sought.set(group, (sought.get(group) ?? 0) | others);
  soughtAtAll |= others;
}

// A uniform grid: cells are hashed into lists of sought sensors, all in arrays that are kept.
const CELL = 128;
const SLOTS = 4096;
const first = new Int32Array(SLOTS);
let next = new Int32Array(1024);
const listed = new KeptList<Sensor>();
let search = 0;
let step = 0;

// Calls wait until all contacts of the step are known: they may change the sensors.
const calls: { self: Sensor; other: Sensor; begin: boolean }[] = [];
let waiting = 0;

function queue(other: Sensor, self: Sensor, begin: boolean): void {
  if (waiting === calls.length) calls.push({ self, other, begin });
  const call = calls[waiting++];
  call.self = self;
  call.other = other;
  call.begin = begin;
}

const slot = (column: number, row: number) => ((column * 73856093) ^ (row * 19349663)) & (SLOTS - 1);

function enter(sensor: Sensor): void {
  const right = Math.floor((sensor.x + sensor.reach) / CELL);
  const top = Math.floor((sensor.y + sensor.reach) / CELL);
  for (let column = Math.floor((sensor.x - sensor.reach) / CELL); column <= right; column++) {
    for (let row = Math.floor((sensor.y - sensor.reach) / CELL); row <= top; row++) {
      const index = listed.count;
      if (index === next.length) {
        const longer = new Int32Array(next.length * 2);
        longer.set(next);
        next = longer;
      }
      const key = slot(column, row);
      listed.add(sensor);
      next[index] = first[key];
      first[key] = index;
    }
  }
}

function look(seeker: Sensor, groups: number): void {
  search++;
  const right = Math.floor((seeker.x + seeker.reach) / CELL);
  const top = Math.floor((seeker.y + seeker.reach) / CELL);
  for (let column = Math.floor((seeker.x - seeker.reach) / CELL); column <= right; column++) {
    for (let row = Math.floor((seeker.y - seeker.reach) / CELL); row <= top; row++) {
      for (let index = first[slot(column, row)]; index >= 0; index = next[index]) {
        const other = listed.items[index];
        if (other.seen === search || !(other.group & groups) || other === seeker) continue;
        other.seen = search;
        if (!meets(seeker, other)) continue;
        const known = seeker.touching.indexOf(other);
        if (known >= 0) seeker.touched[known] = step;
        else {
          seeker.touching.push(other);
          seeker.touched.push(step);
          queue(other, seeker, true);
        }
      }
    }
  }
}

function meets(a: Sensor, b: Sensor): boolean {
  const dx = b.x - a.x;
  const dy = b.y - a.y;
  const reach = a.reach + b.reach;
  if (dx * dx + dy * dy > reach * reach) return false;
  if (a.width) return b.width ? !apart(a, b, dx, dy) && !apart(b, a, -dx, -dy) : inBox(a, dx, dy, b.reach);
  return b.width ? inBox(b, -dx, -dy, a.reach) : true;
}

/** Whether a circle, at a distance from the box's middle, touches the box. */
function inBox(box: Sensor, dx: number, dy: number, radius: number): boolean {
  const x = Math.max(0, Math.abs(dx * box.cos + dy * box.sin) - (box.width * box.scale) / 2);
  const y = Math.max(0, Math.abs(dy * box.cos - dx * box.sin) - (box.height * box.scale) / 2);
  return x * x + y * y <= radius * radius;
}

/** Whether one of the first box's axes separates the two. */
function apart(a: Sensor, b: Sensor, dx: number, dy: number): boolean {
  const cos = Math.abs(a.cos * b.cos + a.sin * b.sin);
  const sin = Math.abs(a.cos * b.sin - a.sin * b.cos);
  const w = b.width * b.scale;
  const h = b.height * b.scale;
  return (
    Math.abs(dx * a.cos + dy * a.sin) * 2 > a.width * a.scale + w * cos + h * sin ||
    Math.abs(dy * a.cos - dx * a.sin) * 2 > a.height * a.scale + w * sin + h * cos
  );
}

function part(seeker: Sensor, index: number): void {
  seeker.touching[index] = seeker.touching[seeker.touching.length - 1];
  seeker.touched[index] = seeker.touched[seeker.touched.length - 1];
  seeker.touching.pop();
  seeker.touched.pop();
}

function stepSensors(): void {
  step++;
  if (sensors.length) {
    first.fill(-1);
    listed.clear();
    for (const sensor of sensors) {
      sensor.settle();
      if (sensor.group & soughtAtAll) enter(sensor);
    }
    for (const seeker of sensors) {
      const groups = sought.get(seeker.group);
      if (groups) look(seeker, groups);
      for (let i = seeker.touching.length - 1; i >= 0; i--) {
        if (seeker.touched[i] === step) continue;
        queue(seeker.touching[i], seeker, false);
        part(seeker, i);
      }
    }
  }
  for (let i = 0; i < waiting; i++) {
    const { self, other, begin } = calls[i];
    tell(self, other, begin);
    tell(other, self, begin);
  }
  waiting = 0;
}

/** A begin is told only between living sensors; an end also when the other one is gone. */
function tell(self: Sensor, other: Sensor, begin: boolean): void {
  if (!self.valid || (begin && !(self.life.on && other.life.on))) return;
  try {
    if (begin) self.onBegin?.(other, self);
    else self.onEnd?.(other, self);
  } catch (error) {
    report(error);
  }
}

engine.systems.push(stepSensors);

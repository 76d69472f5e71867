import { Component } from '#engine/component';
import { overlap } from '#engine/contact/overlap';
import type { Sensor } from '#engine/contact/sensor';
import { KeptList } from '#engine/keptlist';
import { report } from '#engine/report';

/** Side of a cell of the grid, about the size of a large foe. */
const CELL = 128;
/** Cells share places; a power of two. */
const PLACES = 4096;

const placeOf = (column: number, row: number) => ((column * 73856093) ^ (row * 19349663)) & (PLACES - 1);

/**
 * Tells the sensors below its node what touches them, in steps that its owner gives:
 *
 *     const contacts = field.addComponent(Contacts);
 *     contacts.seek(BULLET, FOE | FENCE);
 *     // in each step of the battle, once everything has moved
 *     contacts.step();
 *
 * Only who looks is told. `onBegin` and `onEnd` come at the end of the step and may move, switch off or destroy
 * anything; `touching` changes at no other time, unless its own sensor goes.
 */
export class Contacts extends Component {
  readonly #sensors: Sensor[] = [];
  /** What each group looks for, by the place of its bit. */
  readonly #sought = new Int32Array(33);
  #soughtAtAll = 0;
  #step = 0;
  #search = 0;
  // The grid: each place begins a chain of entries.
  readonly #first = new Int32Array(PLACES);
  readonly #entries = new KeptList<Sensor>();
  #next = new Int32Array(1024);
  readonly #found: Sensor[] = [];
  readonly #news: { self: Sensor; other: Sensor; begin: boolean }[] = [];
  #untold = 0;

  /** From now on sensors of one group look for those of others (bits), or of their own. */
  seek(group: number, others: number): void {
    this.#sought[Math.clz32(group)] |= others;
    this.#soughtAtAll |= others;
  }

  join(sensor: Sensor): void {
    sensor.contacts = this;
    sensor.joined = this.#step;
    sensor.index = this.#sensors.length;
    this.#sensors.push(sensor);
  }

  leave(sensor: Sensor): void {
    const last = this.#sensors.pop()!;
    if (last !== sensor) {
      this.#sensors[sensor.index] = last;
      last.index = sensor.index;
    }
    sensor.contacts = null;
    sensor.touching.length = 0;
  }

  step(): void {
    this.#step++;
    this.#first.fill(-1);
    this.#entries.clear();
    for (const sensor of this.#sensors) {
      sensor.settle(this.node);
      if (sensor.group & this.#soughtAtAll) this.#enter(sensor);
    }
    for (const sensor of this.#sensors) {
      const groups = this.#sought[Math.clz32(sensor.group)];
      if (groups || sensor.touching.length) this.#look(sensor, groups);
    }
    this.#tell();
  }

  #enter(sensor: Sensor): void {
    const { x, y, reach } = sensor;
    const right = Math.floor((x + reach) / CELL);
    const top = Math.floor((y + reach) / CELL);
    for (let column = Math.floor((x - reach) / CELL); column <= right; column++) {
      for (let row = Math.floor((y - reach) / CELL); row <= top; row++) {
        const entry = this.#entries.count;
        if (entry === this.#next.length) {
          const longer = new Int32Array(entry * 2);
          longer.set(this.#next);
          this.#next = longer;
        }
        const place = placeOf(column, row);
        this.#entries.add(sensor);
        this.#next[entry] = this.#first[place];
        this.#first[place] = entry;
      }
    }
  }

  #look(self: Sensor, groups: number): void {
    const search = ++this.#search;
    const first = this.#first;
    const next = this.#next;
    const sensors = this.#entries.items;
    let found = 0;
    const { x, y, reach, touching } = self;
    const right = Math.floor((x + reach) / CELL);
    const top = Math.floor((y + reach) / CELL);
    for (let column = Math.floor((x - reach) / CELL); column <= right; column++) {
      for (let row = Math.floor((y - reach) / CELL); row <= top; row++) {
        for (let entry = first[placeOf(column, row)]; entry >= 0; entry = next[entry]) {
          const other = sensors[entry];
          if (!(other.group & groups) || other.seen === search || other === self) continue;
          other.seen = search;
          if (!overlap(self, other)) continue;
          other.met = search;
          this.#found[found++] = other;
        }
      }
    }
    let kept = 0;
    for (const other of touching) {
      // Who went and came back since the last step is somebody new.
      if (other.met === search && other.joined < this.#step - 1) {
        other.met = 0;
        touching[kept++] = other;
      } else this.#note(self, other, false);
    }
    if (kept < touching.length) touching.length = kept;
    for (let i = 0; i < found; i++) {
      if (this.#found[i].met === search) this.#note(self, this.#found[i], true);
    }
  }

  #note(self: Sensor, other: Sensor, begin: boolean): void {
    if (this.#untold === this.#news.length) this.#news.push({ self, other, begin });
    const news = this.#news[this.#untold++];
    news.self = self;
    news.other = other;
    news.begin = begin;
  }

  #tell(): void {
    const count = this.#untold;
    this.#untold = 0;
    for (let i = 0; i < count; i++) {
      const { self, other, begin } = this.#news[i];
      if (!this.#stayed(self) || (begin && !this.#stayed(other))) continue;
      if (begin) self.touching.push(other);
      try {
        if (begin) self.onBegin?.(other, self);
        else self.onEnd?.(other, self);
      } catch (error) {
        report(error);
      }
    }
  }

  /** Whether it is still there after what the calls before did. */
  #stayed(sensor: Sensor): boolean {
    return sensor.contacts === this && sensor.joined < this.#step;
  }
}

import outlines, { packs } from 'virtual:icons';
import { fetchModule } from '#engine/fetchmodule';
import { wares } from './wares';

/** What the drawing in hand waits for. */
const missing = new Set<Promise<unknown>>();
const arriving = new Map<number, Promise<void>>();

export const hasOutline = (name: string): boolean => name in wares || name in outlines;

/** SVG path data on a field of 512 by 512; empty while it is still on its way. */
export function outline(name: string): string {
  const found = wares[name] ?? outlines[name];
  if (typeof found === 'string') return found;
  missing.add(fetchPack(found));
  return '';
}

/** Something of a module that drawings alone need; absent while it is on its way. */
export function lateModule<T>(load: () => Promise<T>): () => T | undefined {
  let module: T | undefined;
  let arrival: Promise<void> | undefined;
  return () => {
    if (module) return module;
    arrival ??= persist(load).then((loaded) => {
      module = loaded;
    });
    missing.add(arrival);
    return undefined;
  };
}

/** Draws when all outlines that it takes are there. */
export async function whole(draw: () => string): Promise<string> {
  for (;;) {
    missing.clear();
    const drawing = draw();
    if (!missing.size) return drawing;
    await Promise.all(missing);
  }
}

function fetchPack(pack: number): Promise<void> {
  let arrival = arriving.get(pack);
  if (!arrival) {
    arrival = persist(packs[pack]).then((module) => {
      Object.assign(outlines, (module as { default: Record<string, string> }).default);
    });
    arriving.set(pack, arrival);
  }
  return arrival;
}

/** Pictures that wait for a lost network come by themselves once it is back. */
async function persist<T>(load: () => Promise<T>): Promise<T> {
  for (let pause = 1000; ; pause *= 2) {
    try {
      return (await fetchModule(load)) as T;
    } catch {
      await new Promise((done) => setTimeout(done, pause));
    }
  }
}

import outlines, { packs } from 'virtual:icons';
import { fetchModule } from '#engine/fetchmodule';
import { wares } from './wares';

/** Downloads that the current drawing needs. */
const missing = new Set<Promise<unknown>>();
const arriving = new Map<number, Promise<void>>();

export const hasOutline = (name: string): boolean => name in wares || name in outlines;

/** SVG path data on a field of 512 by 512; empty until it is loaded. */
export function outline(name: string): string {
  const found = wares[name] ?? outlines[name];
  if (typeof found === 'string') return found;
  missing.add(fetchPack(found));
  return '';
}

/** Loads a module that only drawings need; gives undefined until it is there. */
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

/** Repeats a drawing until all that it needs is loaded. */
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

/** Tries again until it succeeds: missing pictures appear when the network is back. */
async function persist<T>(load: () => Promise<T>): Promise<T> {
  for (let pause = 1000; ; pause *= 2) {
    try {
      return (await fetchModule(load)) as T;
    } catch {
      await new Promise((done) => setTimeout(done, pause));
    }
  }
}

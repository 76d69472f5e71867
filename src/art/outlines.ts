import outlines, { packs } from 'virtual:icons';
import { fetchModule } from '#engine/fetchmodule';

/** Packs that the drawing in hand would need. */
const missing = new Set<number>();
const arriving = new Map<number, Promise<void>>();

export const hasOutline = (name: string): boolean => name in outlines;

/** SVG path data on a field of 512 by 512; empty while it is still on its way. */
export function outline(name: string): string {
  const found = outlines[name];
  if (typeof found === 'string') return found;
  missing.add(found);
  return '';
}

/** Draws when all outlines that it takes are there. */
export async function whole(draw: () => string): Promise<string> {
  for (;;) {
    missing.clear();
    const drawing = draw();
    if (!missing.size) return drawing;
    await Promise.all([...missing].map(fetchPack));
  }
}

function fetchPack(pack: number): Promise<void> {
  let arrival = arriving.get(pack);
  if (!arrival) {
    arrival = bring(pack);
    arriving.set(pack, arrival);
  }
  return arrival;
}

/** Pictures that wait for a lost network come by themselves once it is back. */
async function bring(pack: number): Promise<void> {
  for (let pause = 1000; ; pause *= 2) {
    try {
      const { default: shapes } = (await fetchModule(packs[pack])) as { default: Record<string, string> };
      Object.assign(outlines, shapes);
      return;
    } catch {
      await new Promise((done) => setTimeout(done, pause));
    }
  }
}

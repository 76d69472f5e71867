import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import firstSight from '../src/channel/login/firstsight.json' with { type: 'json' };
import { isSource, sources } from './sources.ts';

const id = 'virtual:icons';
const resolved = `\0${id}`;
/** Drawings in a pack; it has about 20 KB to download. */
const PACK = 32;
const TABLE = /\/assets\/res\/config\//;
/** Files with the drawings that are shown up to the login. */
const START = /\/src\/(startup|net|channel|art\/scenes)\b.*\.ts$/;

type IconSet = { icons: Record<string, { body: string }>; aliases: Record<string, { parent: string }> };

/**
 * `virtual:icons`: the outlines of the drawings that texts and tables name. The built client starts with those of the
 * login; the others come in packs, each when something in it is first drawn. The first pack is the main scene's.
 * Many drawings are called like common words ("key", "level"), so a name of one word counts
 * only at the end of a picture path or as a cell of a table.
 */
export function icons(): Plugin {
  let root = '.';
  let building = false;
  let set: IconSet | undefined;
  const served = new Map<string, string>();

  const outline = (name: string) => {
    set ??= JSON.parse(readFileSync(`${root}/node_modules/@iconify-json/game-icons/icons.json`, 'utf8')) as IconSet;
    const icon = set.icons[set.aliases[name]?.parent ?? name];
    return icon && / d="([^"]*)"/.exec(icon.body)![1];
  };
  const outlines = (names: string[]) => Object.fromEntries(names.map((name) => [name, outline(name)]));

  /** The first names, and the others pack by pack; neighbours in a table stay together. */
  const sorted = () => {
    const found = sources(root).map(({ file, text }) => ({
      first: !building || START.test(file),
      names: namedIn(file, text),
    }));
    const first = new Set(found.flatMap(({ first, names }) => (first ? names : [])).filter(outline));
    const others = [...new Set(found.flatMap(({ names }) => names))].filter(
      (name) => !first.has(name) && outline(name),
    );
    const seen = others.filter((name) => (firstSight.icons as string[]).includes(name));
    const unseen = others.filter((name) => !seen.includes(name));
    const packs = Array.from({ length: Math.ceil(unseen.length / PACK) }, (_, i) =>
      unseen.slice(i * PACK, (i + 1) * PACK),
    );
    return { first: [...first].sort(), packs: [seen, ...packs] };
  };
  const module = () => {
    const { first, packs } = sorted();
    const numbers = packs.flatMap((names, i) => names.map((name) => [name, i]));
    return `export default ${JSON.stringify({ ...outlines(first), ...Object.fromEntries(numbers) })};
export const packs = [${packs.map((_, i) => `() => import('${id}/pack${i}')`)}];`;
  };

  return {
    name: 'icons',
    configResolved(config) {
      root = config.root;
      building = config.command === 'build';
    },
    resolveId: (source) => (source.startsWith(id) ? `\0${source}` : undefined),
    load(source) {
      if (!source.startsWith(resolved)) return;
      if (source !== resolved) {
        return `export default ${JSON.stringify(outlines(sorted().packs[Number(source.slice(`${resolved}/pack`.length))]))}`;
      }
      const code = module();
      served.set(this.environment.name, code);
      return { code, map: { mappings: '' } };
    },
    hotUpdate({ file, modules }) {
      const own = this.environment.moduleGraph.getModuleById(resolved);
      if (own && isSource(file) && module() !== served.get(this.environment.name)) return [...modules, own];
    },
  };
}

function namedIn(file: string, text: string): string[] {
  const names = Array.from(text.matchAll(/(?<=["'`/_])[a-z0-9]+(-[a-z0-9]+)+(?=["'`@/.])/g), ([name]) => name);
  for (const [, name] of text.matchAll(
    /["'`](?:icon|figure|plate|portrait)\/(?:[^"'`\s]*[/_])?([a-z0-9]+)(?=["'`@/.])/g,
  ))
    names.push(name);
  if (TABLE.test(file)) {
    for (const [, name] of text.matchAll(/["'](?:[a-z]+_)?([a-z0-9]+)(?=["'@])/g)) names.push(name);
  }
  return names;
}

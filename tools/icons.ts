import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { isSource, sources } from './sources.ts';

const id = 'virtual:icons';
const resolved = `\0${id}`;

type IconSet = { icons: Record<string, { body: string }>; aliases: Record<string, { parent: string }> };

/**
 * `virtual:icons`: the outlines of the drawings that texts and tables name. In the build, those that only tables name
 * are added by `virtual:icons/tables`: the first picture doesn't wait for them.
 * Many drawings are called like common words ("key", "level"), so a name of one word counts
 * only at the end of a picture path or in a table.
 */
export function icons(): Plugin {
  let root = '.';
  let building = false;
  let set: IconSet | undefined;
  const served = new Map<string, string>();

  const outlines = (names: Set<string>) => {
    set ??= JSON.parse(readFileSync(`${root}/node_modules/@iconify-json/game-icons/icons.json`, 'utf8')) as IconSet;
    const found: Record<string, string> = {};
    for (const name of [...names].sort()) {
      const icon = set.icons[set.aliases[name]?.parent ?? name];
      if (icon) found[name] = / d="([^"]*)"/.exec(icon.body)![1];
    }
    return JSON.stringify(found);
  };
  const module = () => `export default ${outlines(namedIn(root, (file) => !building || !TABLE.test(file)))}`;

  return {
    name: 'icons',
    configResolved(config) {
      root = config.root;
      building = config.command === 'build';
    },
    resolveId: (source) => (source === id || source === `${id}/tables` ? `\0${source}` : undefined),
    load(source) {
      if (source === `${resolved}/tables`) {
        const others = namedIn(root, (file) => TABLE.test(file));
        for (const name of namedIn(root, (file) => !TABLE.test(file))) others.delete(name);
        return `import outlines from '${id}';\nObject.assign(outlines, ${outlines(others)});`;
      }
      if (source !== resolved) return;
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

const TABLE = /\/assets\/res\/config\//;

function namedIn(root: string, wanted: (file: string) => boolean): Set<string> {
  const names = new Set<string>();
  for (const { file, text } of sources(root)) {
    if (!wanted(file)) continue;
    for (const [name] of text.matchAll(/(?<=["'`/_])[a-z0-9]+(-[a-z0-9]+)+(?=["'`@/.])/g)) names.add(name);
    for (const [, name] of text.matchAll(/["'`](?:icon|figure|plate)\/(?:[^"'`\s]*[/_])?([a-z0-9]+)(?=["'`@/.])/g))
      names.add(name);
    if (TABLE.test(file)) {
      for (const [, name] of text.matchAll(/["'](?:[a-z]+_)?([a-z0-9]+)(?=["'@])/g)) names.add(name);
    }
  }
  return names;
}

import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import type { Plugin } from 'vite';
import firstSight from '../src/channel/login/firstsight.json' with { type: 'json' };
import { sources } from './sources.ts';

export const fontFiles = [
  { family: 'Tornwake Title', weight: '400', file: 'zcool-xiaowei/400Regular/ZCOOLXiaoWei_400Regular.ttf' },
  { family: 'Tornwake Text', weight: '400', file: 'noto-sans-sc/400Regular/NotoSansSC_400Regular.ttf' },
  { family: 'Tornwake Text', weight: '700', file: 'noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf' },
];

export const fontFolder = 'node_modules/@expo-google-fonts';

const ascii = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => i + 32));
export const punctuation = '·×÷±°–—‘’“”…‰→←↑↓√★☆●○、。《》「」『』【】！％（）＋，－．／：；＜＝＞？～￥';

/** The characters of a font that players see first. */
function firstOf(family: string, weight: string): string {
  const font = `${family === 'Tornwake Title' ? 'title' : 'text'} ${weight} `;
  const looks = Object.entries<string>(firstSight.letters).filter(([look]) => look.startsWith(font));
  return [ascii, punctuation, ...looks.map(([, letters]) => letters)].join('');
}

const id = 'virtual:fonts';
const resolved = `\0${id}`;
const route = '/@fonts/';

/**
 * `virtual:fonts`: our fonts, cut to the characters that texts and tables use, with their addresses. The built client
 * starts with those that players see up to the main scene; a second file of each font brings the rest.
 * Servers and tests show no text: for them the list is empty.
 */
export function fonts(): Plugin {
  let root = '.';
  let building = false;

  const characters = () => {
    const all = new Set(ascii + punctuation);
    const add = (text: string) => {
      for (const character of text) if (character > '~') all.add(character);
    };
    for (const { text } of sources(root)) add(text);
    // With the texts of the stand-in servers.
    for (const name of readdirSync(join(root, 'server'), { recursive: true, encoding: 'utf8' }))
      if (/(?<!\.test)\.(ts|json)$/.test(name)) add(readFileSync(join(root, 'server', name), 'utf8'));
    return [...all].sort();
  };

  /** Names the cut font by its content, so that it is cut once. */
  const nameOf = (file: string, text: string) =>
    `${createHash('sha256').update(`plain ${file} ${text}`).digest('hex').slice(0, 12)}.woff2`;

  const cut = async (file: string, text: string) => {
    const cache = join(root, 'node_modules/.cache/fonts');
    const kept = join(cache, nameOf(file, text));
    if (existsSync(kept)) return readFileSync(kept);
    const font = await subsetFont(readFileSync(join(root, fontFolder, file)), text, {
      targetFormat: 'woff2',
      // Without kerning a line is as wide as the sum of its characters: the stage lays text out without a screen.
      dropTables: ['GPOS', 'GSUB', 'kern'],
      noHinting: true,
    });
    mkdirSync(cache, { recursive: true });
    writeFileSync(`${kept}.${process.pid}`, font);
    renameSync(`${kept}.${process.pid}`, kept);
    return font;
  };

  const served = new Map<string, () => Promise<Buffer>>();

  return {
    name: 'fonts',
    configResolved(config) {
      root = config.root;
      building = config.command === 'build';
    },
    resolveId: (source) => (source === id ? resolved : undefined),
    async load(source) {
      if (source !== resolved) return;
      if (this.environment.config.consumer === 'server') return 'export default []';
      const all = characters();
      const make = async ({ family, weight, file }: (typeof fontFiles)[number], later: boolean) => {
        const first = firstOf(family, weight);
        const text = all
          // The title font draws these wrongly; the text font stands in.
          .filter((character) => family !== 'Tornwake Title' || !'回灭棘'.includes(character))
          .filter((character) => !building || first.includes(character) !== later)
          .join('');
        const name = nameOf(file, text);
        served.set(name, () => cut(file, text));
        const url = building
          ? `import.meta.ROLLUP_FILE_URL_${this.emitFile({ type: 'asset', name: `${later ? 'more' : 'first'}-${name}`, source: await cut(file, text) })}`
          : JSON.stringify(route + name);
        const letters = JSON.stringify(building && !later ? text : '');
        return `{ family: '${family}', weight: '${weight}', url: ${url}, later: ${later}, letters: ${letters} }`;
      };
      const list = (building ? [false, true] : [false]).flatMap((later) => fontFiles.map((font) => make(font, later)));
      return `export default [${(await Promise.all(list)).join(', ')}]`;
    },
    hotUpdate({ file }) {
      // New characters arrive with the next reload of the page.
      const own = this.environment.moduleGraph.getModuleById(resolved);
      if (own && /\.(ts|json|txt)$/.test(file)) this.environment.moduleGraph.invalidateModule(own);
    },
    configureServer(server) {
      server.middlewares.use(route, async (request, response, next) => {
        const font = served.get(request.url?.slice(1) ?? '');
        if (!font) return next();
        try {
          const data = await font();
          response.setHeader('Content-Type', 'font/woff2');
          response.end(data);
        } catch (error) {
          next(error);
        }
      });
    },
  };
}

import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import subsetFont from 'subset-font';
import type { Plugin } from 'vite';
import { isSource, sources } from './sources.ts';

export const fontFiles = [
  { family: 'Tornwake Title', weight: '400', file: 'zcool-xiaowei/400Regular/ZCOOLXiaoWei_400Regular.ttf' },
  { family: 'Tornwake Text', weight: '400', file: 'noto-sans-sc/400Regular/NotoSansSC_400Regular.ttf' },
  { family: 'Tornwake Text', weight: '700', file: 'noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf' },
];

export const fontFolder = 'node_modules/@expo-google-fonts';

const ascii = String.fromCharCode(...Array.from({ length: 95 }, (_, i) => i + 32));
export const punctuation = '·×÷±°–—‘’“”…‰→←↑↓√★☆●○、。《》「」『』【】！％（）＋，－．／：；＜＝＞？～￥';

const id = 'virtual:fonts';
const resolved = `\0${id}`;
const route = '/@fonts/';

/** What shows up to the login. */
const START = /\/src\/(startup|net|channel)\/.*\.ts$/;

/**
 * `virtual:fonts`: our fonts, cut to the characters that texts and tables use, with their addresses. The built client
 * starts with those of the login; a second file of each font brings the rest.
 * Servers and tests show no text: for them the list is empty.
 */
export function fonts(): Plugin {
  let root = '.';
  let building = false;

  const characters = () => {
    const first = new Set(ascii + punctuation);
    const rest = new Set<string>();
    const add = (text: string, to: Set<string>) => {
      for (const character of text) if (character > '~') to.add(character);
    };
    // With all that the stand-in servers tell: of that the login shows their names and notices.
    for (const name of readdirSync(join(root, 'server'), { recursive: true, encoding: 'utf8' })) {
      if (!/(?<!\.test)\.(ts|json)$/.test(name)) continue;
      add(readFileSync(join(root, 'server', name), 'utf8'), building && name !== 'servers.ts' ? rest : first);
    }
    const named = new Set<string>();
    for (const { file, text } of sources(root)) {
      add(text, !building || START.test(file) ? first : rest);
      if (START.test(file)) for (const [textId] of text.matchAll(/\b\d{6}\b/g)) named.add(textId);
    }
    const texts = readFileSync(join(root, 'assets/res/config/textnode.json'), 'utf8');
    for (const [row, textId] of texts.matchAll(/^\[(\d+),.*/gm)) if (named.has(textId)) add(row, first);
    for (const character of first) rest.delete(character);
    return [first, rest].map((some) => [...some].sort().join(''));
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
      const [first, rest] = characters();
      const make = async ({ family, weight, file }: (typeof fontFiles)[number], all: string) => {
        // The title font draws these wrongly; the text font stands in.
        const text = family === 'Tornwake Title' ? all.replace(/[回灭棘]/g, '') : all;
        const later = all === rest;
        const name = nameOf(file, text);
        served.set(name, () => cut(file, text));
        const url = building
          ? `import.meta.ROLLUP_FILE_URL_${this.emitFile({ type: 'asset', name: `${later ? 'more' : 'first'}-${name}`, source: await cut(file, text) })}`
          : JSON.stringify(route + name);
        return `{ family: '${family}', weight: '${weight}', url: ${url}, later: ${later} }`;
      };
      const list = [first, rest].filter(Boolean).flatMap((text) => fontFiles.map((font) => make(font, text)));
      return `export default [${(await Promise.all(list)).join(', ')}]`;
    },
    hotUpdate({ file }) {
      // New characters arrive with the next reload of the page.
      const own = this.environment.moduleGraph.getModuleById(resolved);
      if (own && isSource(file)) this.environment.moduleGraph.invalidateModule(own);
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

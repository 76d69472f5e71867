import { type Plugin, type Rolldown, runnerImport } from 'vite';
import { icons } from './icons.ts';

/** The files of the built client, in the order in which a new player needs them. */
const ORDER = [
  /\/src\/main\.ts$/,
  /virtual:folder\/src\/login$/,
  /virtual:folder\/assets\/res\/config\/textnode$/,
  /first-.*\.woff2$/,
  /virtual:folder\/assets\/res\/protocol$/,
  /virtual:folder\/assets\/res\/config$/,
  /virtual:folder\/src(\/main\/scene|\/battle\/onhook)?$/,
];

/** Three files at a time: the connection is never idle, and files that are needed first aren't slowed down. */
const fetchInTurn = (files: readonly string[]) => `
      const files = ${JSON.stringify(files)};
      const fetchNext = () => {
        const href = files.shift();
        if (!href) return;
        const kind = href.endsWith('woff2') ? { rel: 'preload', as: 'font' } : { rel: 'modulepreload' };
        const more = { href, crossOrigin: '', onload: fetchNext, onerror: fetchNext };
        document.head.append(Object.assign(document.createElement('link'), kind, more));
      };
      for (const _ of 'abc') fetchNext();
    `;

function inOrder(bundle: Rolldown.OutputBundle): string[] {
  const files = new Set<string>();
  const add = (name: string) => {
    const file = bundle[name];
    if (files.has(name)) return;
    files.add(name);
    if (file.type === 'chunk') file.imports.forEach(add);
  };
  for (const what of ORDER) {
    for (const file of Object.values(bundle)) {
      const holds = file.type === 'chunk' ? file.moduleIds : [file.fileName];
      if (holds.some((name) => what.test(name))) add(file.fileName);
    }
  }
  return [...files];
}

/** The background of the first scene, as large as the engine will show it. */
async function ground(): Promise<string> {
  const { module } = await runnerImport<typeof import('../src/art/picture.ts')>('/src/art/picture.ts', {
    configFile: false,
    plugins: [icons()],
    logLevel: 'error',
  });
  const { svg } = module.drawPicture('ui/scene/splash')!;
  const place = 'center / max(min(133.4vw, 75vh), 100vw, 60vh)';
  return `html:not(:has([data-shown])) { background: url("data:image/svg+xml,${encodeURIComponent(svg)}") ${place} }`;
}

/** The built page shows a picture before any script runs, and fetches the rest in the order of need. */
export function frontPage(): Plugin {
  let base = '/';
  return {
    name: 'front-page',
    apply: 'build',
    configResolved(config) {
      base = config.base;
    },
    transformIndexHtml: {
      order: 'post',
      async handler(_, { bundle }) {
        const files = inOrder(bundle!).map((name) => base + name);
        return [
          { tag: 'style', children: await ground(), injectTo: 'head-prepend' },
          { tag: 'script', children: fetchInTurn(files), injectTo: 'head' },
        ];
      },
    },
  };
}

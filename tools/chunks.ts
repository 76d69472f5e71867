import type { Plugin } from 'vite';

const NAME = 'virtual:folder';
/** Parts of PixiJS that this client never uses: for other kinds of pages, and for sprite sheets. */
const UNUSED = /\/(browserAll|webworkerAll|spritesheet\/init)\.mjs$/;

/** Files with the same result are loaded together: usually a folder, sometimes one kind of files from all folders. */
function folderOf(file: string): string {
  if (/^\/src\/(startup|net|channel)\/.*\.(prefab|scene)\.ts$/.test(file)) return '/src/login';
  if (/\/(register|messages)\.ts$/.test(file)) return '/src';
  if (/\.emitter\.ts$/.test(file)) return '/src/battle/skills';
  return /^\/assets\/res\/config\/textnode|.*(?=\/)/.exec(file)![0];
}

/**
 * Builds the client as a few dozen files. Assets that `import.meta.glob` lists one by one are loaded folder by folder:
 * the module of a folder exports all its assets as `files`.
 */
export function chunks(): Plugin {
  const folders = new Map<string, Map<string, string>>();
  return {
    name: 'chunks',
    apply: 'build',
    enforce: 'post',
    config: () => ({
      build: {
        rolldownOptions: {
          output: {
            codeSplitting: {
              groups: [
                { name: 'icons', test: /virtual:icons$/ },
                { name: 'pixi', test: /node_modules/, tags: ['$initial'] },
                { name: 'core', tags: ['$initial'] },
                { name: 'login', test: /virtual:folder\/src\/login$/ },
                // With all folders that the loading view waits for.
                {
                  name: 'home',
                  test: /virtual:(icons\/pack0|folder\/src(\/main\/scene|\/battle\/onhook|\/ui\/(goods|icons|popups|systems))?)$/,
                },
                { name: 'ui', test: /\/src\/(ui|net|channel)\// },
                { name: 'shared', test: /\/assets\/res\//, minShareCount: 2 },
                { name: 'areas', test: /\/src\/(?!engine|art|data|main|battle)/, minShareCount: 2 },
                { debugName: 'floors', name: (id) => /\/src\/(\w+)\//.exec(id)?.[1] ?? null, minShareCount: 2 },
              ],
            },
          },
        },
      },
    }),
    transform(code) {
      const asked = new Map<string, string>();
      const changed = code.replace(
        /"(\/(?:assets|src)\/[^"]+)": \(\) => import\("[^"?]+(\??[^"]*)"\)/g,
        (_, file: string, query: string) => {
          const folder = folderOf(file);
          if (!folders.has(folder)) folders.set(folder, new Map());
          folders.get(folder)!.set(file, file + query);
          if (!asked.has(folder)) asked.set(folder, `folder${asked.size}`);
          return `"${file}": ${asked.get(folder)}`;
        },
      );
      if (!asked.size) return;
      // Hundreds of files share a few dozen functions, which keeps this list short: every player has to load it first.
      const functions = [...asked].map(([folder, name]) => `${name} = () => import("${NAME}${folder}")`);
      return { code: `const ${functions.join(', ')}; ${changed}`, map: null };
    },
    resolveId: (source) => (source.startsWith(NAME) ? `\0${source}` : undefined),
    load(id) {
      if (UNUSED.test(id)) return '';
      const folder = id.slice(NAME.length + 1);
      const files = [...(folders.get(folder) ?? [])];
      if (!files.length) return;
      // Features export nothing: they register themselves.
      if (folder === '/src')
        return `${files.map(([, source]) => `import "${source}";`).join('\n')}\nexport const files = {};`;
      const imports = files.map(([, source], i) => `import file${i} from "${source}";`);
      return `${imports.join('\n')}\nexport const files = { ${files.map(([file], i) => `"${file}": file${i}`)} };`;
    },
  };
}

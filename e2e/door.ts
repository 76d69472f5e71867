// Gives tests access to the built client: `load('src/engine/engine')` gives one of the modules that it is made of.
const modules = {
  ...import.meta.glob(['./src/**/*.ts', '!./src/**/{test*,*.test}.ts'], { base: '../' }),
  ...import.meta.glob(['./src/engine/testing.ts', './e2e/*page.ts'], { base: '../' }),
};
Object.assign(globalThis, { load: (path: string) => modules[`./${path}.ts`]() });

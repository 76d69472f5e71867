// Makes the types that follow from protocol texts and tables, as every start of Vite does.
import { resolveConfig } from 'vite';

await resolveConfig({ mode: 'tool', logLevel: 'error' }, 'serve');

import type { Plugin } from 'vite';

export function makeProtocol(): void;
export function protocol(): Plugin;

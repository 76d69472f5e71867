import type { Browser } from 'playwright-core';

export function findChromium(): string | undefined;
export function startBrowser(executablePath?: string): Promise<Browser>;
/** The address `empty` gives an empty page with an exact clock. */
export function serve(name: string): Promise<{ url: string; close(): Promise<void> }>;
export function serveBuilt(outDir: string, built?: Promise<unknown>): Promise<{ url: string; close(): Promise<void> }>;

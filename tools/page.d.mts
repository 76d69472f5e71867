import type { Browser } from 'playwright-core';

export function findChromium(): string | undefined;
export function startBrowser(executablePath?: string): Promise<Browser>;
export function serve(name: string): Promise<{ url: string; close(): Promise<void> }>;
export function serveBuilt(outDir: string, built?: Promise<unknown>): Promise<{ url: string; close(): Promise<void> }>;

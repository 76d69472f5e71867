import type { Browser, Page } from 'playwright-core';

export function findChromium(): string | undefined;
export function startBrowser(executablePath?: string): Promise<Browser>;
export function serve(name: string): Promise<{ url: string; close(): Promise<void> }>;
export function openEmpty(page: Page, url: string): Promise<void>;

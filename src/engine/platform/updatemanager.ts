export type UpdateCode =
  | 'noManifest'
  | 'downloadFailed'
  | 'parseFailed'
  | 'upToDate'
  | 'newVersion'
  | 'progress'
  | 'finished'
  | 'failed'
  | 'fileError'
  | 'decompressError';

export interface UpdateEvent {
  code: UpdateCode;
  message?: string;
  /** The file of a `fileError`. */
  assetId?: string;
  /** 0 to 1. */
  percent?: number;
  downloadedBytes?: number;
  totalBytes?: number;
}

export interface UpdateFile {
  path: string;
  md5: string;
  compressed: boolean;
  size: number;
}

/** The native app's own manager that replaces scripts and assets by newer ones. */
export interface UpdateManager {
  /** Negative when B is newer. */
  compare: (versionA: string, versionB: string) => number;
  /** Judges a downloaded file; `digest` is the MD5 of what lies on the disk. */
  verify: (file: UpdateFile, digest: string) => boolean;
  onEvent: ((event: UpdateEvent) => void) | null;
  readonly totalBytes: number;
  /** Of the local manifest. */
  readonly searchPaths: readonly string[];
  /** Loads the local manifest unless that is done; says whether it is there. */
  loadManifest(): boolean;
  check(): void;
  update(): void;
  /** Downloads again what failed. */
  retry(): void;
}

/** What the native shell fills in; a browser has none of it. */
export const updates: {
  create: ((manifestPath: string, storagePath: string) => UpdateManager) | null;
  /** Null when the platform has no file service. */
  writablePath: string | null;
  /** Folders that assets are looked for in, first one first. */
  searchPaths: readonly string[];
} = { create: null, writablePath: null, searchPaths: [] };

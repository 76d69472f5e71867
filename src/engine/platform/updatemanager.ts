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
  /** Whether a downloaded file is intact; `digest` is the MD5 of the file on the disk. */
  verify: (file: UpdateFile, digest: string) => boolean;
  onEvent: ((event: UpdateEvent) => void) | null;
  readonly totalBytes: number;
  /** Of the local manifest. */
  readonly searchPaths: readonly string[];
  /** Loads the local manifest if that isn't done yet; false if there is none. */
  loadManifest(): boolean;
  check(): void;
  update(): void;
  /** Downloads again what failed. */
  retry(): void;
}

/** Set by the native shell; a browser has none of it. */
export const updates: {
  create: ((manifestPath: string, storagePath: string) => UpdateManager) | null;
  /** Null when the platform has no file service. */
  writablePath: string | null;
  /** Folders in which assets are looked for, in this order. */
  searchPaths: readonly string[];
} = { create: null, writablePath: null, searchPaths: [] };

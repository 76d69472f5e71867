import type { UpdateEvent, UpdateManager } from '#engine/updatemanager';

/** Stands in for the native manager: the test sends the events and reads the calls. */
export class FakeUpdateManager implements UpdateManager {
  compare: UpdateManager['compare'] = () => 0;
  verify: UpdateManager['verify'] = () => true;
  onEvent: UpdateManager['onEvent'] = null;
  totalBytes = 0;
  readonly calls: ('check' | 'update' | 'retry')[] = [];

  constructor(
    readonly searchPaths: readonly string[] = [],
    readonly hasManifest = true,
  ) {}

  loadManifest(): boolean {
    return this.hasManifest;
  }
  check(): void {
    this.calls.push('check');
  }
  update(): void {
    this.calls.push('update');
  }
  retry(): void {
    this.calls.push('retry');
  }
  send(event: UpdateEvent): void {
    this.onEvent?.(event);
  }
}

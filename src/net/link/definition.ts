/** Name, then the fields as [name, type, size]. */
export type Entry = readonly [name: string, ...fields: (readonly [name: string, type: string, size: number])[]];

/** The protocol text of a server module: requests and messages, each known by its position. */
export interface Definition {
  serverDef: readonly Entry[];
  clientDef: readonly Entry[];
}

export interface AdNetwork {
  /** Whether one has been loaded for this place. */
  isReady(placement: string): boolean;
  /** Ends when one has been loaded. */
  load(placement: string, viewer: { userid: number; userdata: string }): Promise<void>;
  /** Ends when it has closed. The network itself tells the game's servers who has watched to the end. */
  show(placement: string): Promise<void>;
}

/** The network behind the phone's own app; a native shell puts its own here, the others have none. */
export const adverts: { network: AdNetwork | null } = { network: null };

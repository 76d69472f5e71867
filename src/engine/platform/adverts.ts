export interface AdNetwork {
  /** Whether an advert for this placement is loaded. */
  isReady(placement: string): boolean;
  /** Resolves when an advert is loaded. */
  load(placement: string, viewer: { userid: number; userdata: string }): Promise<void>;
  /** Resolves when the advert is closed. The network itself tells the game's servers who has watched to the end. */
  show(placement: string): Promise<void>;
}

/** A native shell puts its advert network here; browsers have none. */
export const adverts: { network: AdNetwork | null } = { network: null };

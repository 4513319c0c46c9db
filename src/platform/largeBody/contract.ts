/** Hands on a long text piece by piece, so that it is never held as a whole. */
export type Pieces = (take: (piece: string) => Promise<void> | void) => Promise<void>;

/** A request's body that would take several times its size if it were one text. */
export interface LargeBody {
  /** As the HTTP client sends it. */
  data: object;
  /** To be called once nobody needs it any more. */
  release: () => void;
}
export type BuildBody = (pieces: Pieces) => Promise<LargeBody>;

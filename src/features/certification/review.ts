/**
 * What the three certifications share. Members prove their age, who they are and what they earn by documents that
 * the service's staff review; each certification has a slice of its own.
 */
import { ReviewStatus } from '@/api/reviewStatus';

export interface Certification<Documents> {
  /** How far the review has come, as the service spells it; null until it has told. */
  status: string | null;
  /** What it told last: this stays while it is asked again. */
  latest?: string;
  /** The latest question for the status got no answer. */
  statusFailed: boolean;
  /** Documents are on their way. */
  requesting: boolean;
  /** What the member is about to send: here only while they are at it, and never written down. */
  documents?: Documents;
}

export const nothingKnown = { status: null, statusFailed: false, requesting: false };

type State = Certification<unknown>;

export const asked = <S extends State>(state: S): S => ({ ...state, status: null, statusFailed: false });
/** Documents that are on their way meanwhile stay so. */
export const told = <S extends State>(state: S, status: string): S => ({
  ...state,
  status,
  latest: status,
  statusFailed: false,
});
export const untold = <S extends State>(state: S): S => ({ ...state, statusFailed: true });
export const sending = <S extends State>(state: S): S => ({ ...state, requesting: true });
export const sent = <S extends State>(state: S): S => ({
  ...state,
  status: ReviewStatus.Pending,
  latest: ReviewStatus.Pending,
  requesting: false,
});
export const notSent = <S extends State>(state: S): S => ({ ...state, requesting: false });

/** Whether the service wants to have documents. */
export const isWanted = (status: string | null): boolean =>
  status === ReviewStatus.Blanked || status === ReviewStatus.Rejected;

/** The staff have the documents, but no verdict yet. */
export const isWaiting = (status: string | null): boolean =>
  status === ReviewStatus.Pending || status === ReviewStatus.Reserve;

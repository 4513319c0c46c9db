export interface DetailProps {
  /** The member has asked to call the date off, and waits for the other one. */
  isRequestCancel?: boolean;
  /** The other one has asked. */
  isRequestedCancel?: boolean;
  /** It is over, was declined or called off. */
  isInvalidSchedule?: boolean;
}

const view = (state: string, isCancelNote: boolean, isCloseButton: boolean) => ({
  title: `schedule.detail.${state}.Title`,
  submitText: `schedule.detail.${state}.Submit`,
  isCancelNote,
  isCloseButton,
});

/** What a date that is no mere offer shows, and whether its button only closes. */
export function switchingViewProps(state: DetailProps) {
  if (state.isRequestCancel) return view('requestCancel', true, true);
  if (state.isRequestedCancel) return view('requestedCancel', false, false);
  if (state.isInvalidSchedule) return view('invalid', false, true);
  return view('scheduled', true, false);
}

export const ActionType = { ChangeIsFocused: 'ChangeIsFocused' } as const;

export const changeIsFocused = (isFocused: boolean) => ({ type: ActionType.ChangeIsFocused, isFocused });

export type MeetUpAction = ReturnType<typeof changeIsFocused>;

/** Whether the screen is being recorded or mirrored right now. */
export type UseIsRecorded = () => boolean;

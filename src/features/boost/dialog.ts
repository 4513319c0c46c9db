/** Whether the dialog that `changeBoostModalVisible` opens is part of the client; until then nothing offers it. */
export const hasBoostDialog: boolean = false;

/** The events of the service's socket server. */
export const Event = {
  connect: 'connect',
  disconnect: 'disconnect',
  error: 'error',
  addMessage: 'add_message',
  changeCurrentRoom: 'change_current_room',
} as const;

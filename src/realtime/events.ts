/** The events of the service's socket server. */
export const Event = {
  connect: 'connect',
  disconnect: 'disconnect',
  error: 'error',
  /** What newer servers' clients hear in place of "error" when no connection comes about. */
  connectError: 'connect_error',
  addMessage: 'add_message',
  changeCurrentRoom: 'change_current_room',
} as const;

/**
 * Holds the Portuguese alert that asks the user to stop recording or mirroring the screen to
 * continue.
 */
export default {
  alert: 'Pare de gravar ou espelhar a tela para continuar.',
};

/**
 * Portuguese alert that asks members not to capture the screen and gives the terms of use as the
 * reason.
 */
export default {
  alert: {
    title: 'Não faça capturas de tela',
    message: 'Guardar ou compartilhar perfis e mensagens de outras pessoas viola os termos de uso.',
  },
};

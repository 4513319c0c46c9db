/**
 * Portuguese texts for a chat row, with buttons as objects and states as strings.
 */
export default {
  sendMessageButton: { Title: 'Diga oi!' },
  hideButton: { Title: 'Ocultar' },
  fixTopButton: { Title: 'Fixar no topo' },
  releaseFixButton: { Title: 'Desafixar' },
  Pinned: 'fixado',
  SeeMore: 'Ler mais',
};

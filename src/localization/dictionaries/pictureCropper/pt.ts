/**
 * Portuguese texts for adjusting a photo; both error messages end by asking for another choice.
 */
export default {
  Title: 'Mover e ajustar',
  ZoomIn: 'Aproximar',
  ZoomOut: 'Afastar',
  Rotate: 'Girar',
  NoPictureMessage: 'Não conseguimos ler este arquivo como foto. Escolha outra.',
  TooLargeMessage: 'Esta foto é grande demais. Escolha uma de até 20 MB.',
};

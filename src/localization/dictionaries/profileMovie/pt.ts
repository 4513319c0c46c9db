/**
 * Portuguese texts for profile videos. With 5 as {{pointNum}}, Message reads "Custa 5 pontos, uma
 * só vez." Three titles share that message, one for each way of reaching a video.
 */
export default {
  getProfileMovieAlert: {
    Title: 'Assistir a este vídeo?',
    NextTitle: 'Assistir ao próximo vídeo?',
    PrevTitle: 'Assistir ao vídeo anterior?',
    Message: 'Custa {{pointNum}} pontos, uma só vez.',
    Submit: 'Assistir',
    CheckPlan: 'Ver planos sem pontos',
    Close: 'Fechar',
  },
  Next: 'Próximo vídeo',
  Previous: 'Vídeo anterior',
  Unplayable: 'Não é possível reproduzir este vídeo agora.',
  fileSizeErrorAlert: {
    Message: 'O vídeo é grande demais. Escolha um de até 180 MB.',
  },
  durationErrorAlert: {
    Message: 'O vídeo é longo demais. Escolha um de até 10 segundos.',
  },
};

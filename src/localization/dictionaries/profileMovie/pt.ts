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
  Unplayable: 'Não é possível reproduzir este vídeo agora.',
};

export default {
  getProfileMovieAlert: {
    Title: 'Assistir a este vídeo?',
    Message: 'Custa {{pointNum}} pontos, uma só vez.',
    Submit: 'Assistir',
    CheckPlan: 'Ver planos sem pontos',
    Close: 'Fechar',
  },
};

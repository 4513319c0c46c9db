export default {
  userDetailModal: {
    HasRawMedia: 'Câmera sem edição',
    TitleCaption: 'Sem filtros',
    Title: 'Câmera sem edição',
    GoldOnly: 'Só Gold',
    Caption:
      'Fotos e vídeos feitos com a câmera do serviço. Não podem ser retocados: você vê os membros como são.',
    Caption2: 'Membros Gold abrem sem gastar pontos.',
    Close: 'Fechar',
    RawImage: 'Foto sem edição',
    RawImageCaption: 'Feita com a câmera do serviço',
    SeeRawImage: 'Ver a foto',
    RawMovie: 'Vídeo sem edição',
    RawMovieCaption: 'Feito com a câmera do serviço',
    SeeRawMovie: 'Ver o vídeo',
    alert: {
      Caption: 'Como membro Gold, você vê as fotos e os vídeos sem edição.',
      rawImage: {
        Title: 'Ver a foto sem edição?',
        Caption: 'Não gasta pontos.',
        See: 'Ver',
      },
      rawMovie: {
        Title: 'Ver o vídeo sem edição?',
        Caption: 'Não gasta pontos.',
        See: 'Ver',
      },
    },
  },
};

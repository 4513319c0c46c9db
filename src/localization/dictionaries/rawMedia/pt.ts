/**
 * Portuguese texts about photos and videos taken with the in-app camera, which cannot be
 * retouched, written for two audiences. userDetailModal speaks to the member who views them, while
 * editUserProfile and editUserProfileModal speak to the member who makes them. Its two alerts
 * share the keys Title, Caption and See, so photo and video confirmations can be read the same
 * way. Caption2 and both alert captions state that opening costs a Gold member no points, and
 * Caption3 states that the owner is paid per opening; if either rule changes, these strings must
 * change together.
 */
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
  editUserProfile: {
    Title: 'Câmera sem edição',
    SelfCertification: 'Identidade',
    GetCash: 'Ganhe cash',
    Caption: 'Uma foto e um vídeo, feitos aqui e sem retoque.',
    LearnMore: 'O que é a câmera sem edição?',
    actionSheet: {
      rawImage: {
        Title: 'Foto sem edição',
      },
      rawMovie: {
        Title: 'Vídeo sem edição',
      },
    },
  },
  editUserProfileModal: {
    TitleCaption: 'Mostre-se como você é',
    Title: 'Câmera sem edição',
    Caption: 'Fotos e vídeos feitos com a câmera do serviço, que não podem ser retocados.',
    Title2: 'Confirma quem você é',
    Caption2: 'Depois de aprovada, seu perfil ganha um selo em que os outros confiam.',
    Title3: 'Você ganha cash',
    Caption3: 'Sempre que um membro abre sua foto ou vídeo, você recebe.',
    OkSamples: 'Fotos assim já servem',
  },
};

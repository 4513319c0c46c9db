/**
 * Portuguese texts for the search filters, made of section labels, action labels and the alerts
 * shown for restricted criteria. Labels starting with "Com" describe a profile that has the item,
 * so they work as conditions and not as field names. Searches by keyword, recent arrival, last
 * access and unretouched photos are presented as Gold benefits, while selfCertification asks users
 * to confirm their own identity before filtering by it. "Há até 3 dias" occurs in a status label
 * and in the paidMembersRegistered3Days alert, so the limit has to be edited in both. The keyword
 * field takes one word, and FreeWritingDisclaimer is where users learn that.
 */
export default {
  ScreenHeaderName: 'Filtros',
  SearchWithFilteringButton: 'Buscar com estes filtros',
  ResetButton: 'Limpar filtros',
  OnlyGoldMember: 'Só para membros Gold',
  photo: {
    GroupName: 'Fotos',
    GroupNameWithMovie: 'Fotos e vídeos',
    MainPhotoRegistered: 'Com foto principal',
    SubPhotoRegistered: 'Com outras fotos',
    MovieRegistered: 'Com vídeo de apresentação',
    RawMedia: 'Com foto sem retoque',
  },
  basicProfile: {
    GroupName: 'Perfil básico',
    Age: 'Idade',
    LivesIn: 'Onde mora',
    Height: 'Altura',
    BodyShape: 'Tipo físico',
    AnnualIncome: 'Renda anual',
    Occupation: 'Profissão',
    AcademicBackground: 'Escolaridade',
    Hometown: 'Cidade natal',
    Children: 'Filhos',
  },
  appearance: {
    GroupName: 'Aparência',
    TypeOfAppearance: 'Estilo',
  },
  personality: {
    GroupName: 'Personalidade e vida pessoal',
    Personality: 'Personalidade',
    Alcohol: 'Bebida',
    Cigarette: 'Cigarro',
    Holiday: 'Dias de folga',
  },
  requestsUntilYouMeet: {
    GroupName: 'Onde e quando se encontrar',
    RequestsUntilYouMeet: 'Antes do encontro',
    DateArea: 'Região',
    DateConvenientDay: 'Dia da semana',
    DateConvenientTime: 'Horário',
  },
  otherProfile: {
    GroupName: 'Outras informações',
    FavoriteHobbyRegistered: 'Com gostos e hobbies',
    FutureDreamRegistered: 'Com sonhos para o futuro',
    FreeWriting: 'Palavra-chave',
    FreeWritingDisclaimer: 'Use uma só palavra, sem espaços nem vírgulas.',
  },
  status: {
    GroupName: 'Status',
    ProofOfAnnualIncome: 'Renda comprovada',
    IdChecked: 'Identidade confirmada',
    OnlineOrNot: 'Online agora',
    RegisteredWithin3days: 'Chegou há até 3 dias',
    LastLogin: 'Último acesso',
    MeetUpDate: 'Data do encontro',
    MeetUplocation: 'Local do encontro',
  },
  other: {
    Select: 'Selecione',
  },
  alerts: {
    freeMembers: {
      Header: 'Recurso exclusivo para membros Gold!',
      Body: 'Para ser membro Gold, é preciso ser membro pago',
    },
    paidMembersFreeWriting: {
      Header: 'Você pode buscar por palavra-chave',
      Body: 'Como membro Gold, você pode buscar por palavra-chave',
    },
    paidMembersRegistered3Days: {
      Header: 'Você pode buscar quem acabou de chegar.',
      Body: 'Como membro Gold, você pode buscar quem chegou há até 3 dias',
    },
    paidMembersLastLogin: {
      Header: 'Você pode buscar quem esteve ativo há pouco.',
      Body: 'Como membro Gold, você pode buscar pelo último acesso.',
    },
    alertRetryFiltersFetchRequested: {
      Retry: 'Tentativa',
    },
    selfCertification: {
      Header: 'Recurso exclusivo para quem confirmou a identidade.',
      Body: 'Confirme sua identidade para buscar outras pessoas com identidade confirmada.',
    },
    rawCamera: {
      Header: 'Você pode buscar por fotos sem retoque',
      Body: 'Como membro Gold, você pode buscar quem tem fotos sem retoque.',
    },
  },
  Placeholder: 'Buscar com filtros',
};

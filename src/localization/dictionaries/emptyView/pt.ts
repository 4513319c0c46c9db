/**
 * Supplies the Portuguese text shown when a list has nothing in it, one entry per list. Every
 * entry has a Title, but Caption and Button come and go: mission, genre, note and movies have a
 * Title alone, while searchResult has all three, so code reading an entry can't count on more than
 * the Title. The message entry goes one level deeper, with its own texts for matching, messaging,
 * unread, unanswered and freeWord. The failed entry stands apart, as it tells of a load that went
 * wrong rather than an empty list, and its More text covers a failure after some items have
 * already arrived.
 */
export default {
  /** Of any list that didn’t arrive. */
  failed: {
    Title: 'Não foi possível carregar',
    Caption: 'Tente novamente em instantes.',
    Button: 'Tentar novamente',
    More: 'Não foi possível carregar mais. Tentar novamente',
  },
  searchResult: {
    Title: 'Ninguém encontrado',
    Caption: 'Mude os filtros para encontrar mais pessoas.',
    Button: 'Mudar filtros',
  },
  mission: {
    Title: 'Nenhuma missão agora',
  },
  genre: {
    Title: 'Ninguém adicionou esta tag ainda',
  },
  message: {
    matching: {
      Title: 'Nenhum match novo',
      Caption: 'Curta alguém que chamou sua atenção, e um match pode surgir.',
    },
    messaging: {
      Title: 'Nenhuma mensagem ainda',
      Caption: 'Diga oi para um dos seus matches.',
    },
    unread: {
      Title: 'Nada por ler',
      Caption: 'Você já leu tudo o que recebeu.',
    },
    unanswered: {
      Title: 'Ninguém espera por você',
      Caption: 'Você já respondeu a todos.',
    },
    freeWord: {
      Title: 'Nada encontrado',
      Caption: 'Tente outra palavra.',
      Button: 'Encontrar alguém',
    },
  },
  toYou: {
    Title: 'Nenhuma curtida ainda',
    Caption: 'Curta alguém primeiro: muita gente curte de volta.',
    Button: 'Encontrar alguém',
  },
  skip: {
    Title: 'Você não pulou ninguém',
    Caption: 'As curtidas que você pula esperam por você aqui.',
  },
  fromYou: {
    Title: 'Você ainda não curtiu ninguém',
    Caption: 'Uma curtida é o primeiro passo para um match.',
    Button: 'Encontrar alguém',
  },
  favorite: {
    Title: 'Nenhum favorito aqui ainda',
    Caption: 'Guarde quem chamou sua atenção pelo menu do perfil.',
  },
  visitor: {
    Title: 'Nenhuma visita ainda',
    Caption: 'Veja outros perfis: muita gente vai ver o seu.',
    Button: 'Encontrar alguém',
  },
  forceLike: {
    Title: 'Nenhuma sugestão agora',
    Caption: 'Há novas todos os dias.',
  },
  withdrawal: {
    Title: 'Ninguém saiu',
    Caption: 'Quem deixar o quorel continua aqui, com as mensagens de vocês.',
  },
  notification: {
    Title: 'Nenhum aviso ainda',
    Caption: 'As novidades do quorel aparecem aqui.',
  },
  note: {
    Title: 'Ainda não há notas',
  },
  messageHiddenUsers: {
    Title: 'Ninguém está oculto',
    Caption: 'As conversas que você oculta da lista ficam aqui.',
  },
  dailyLikeRecommend: {
    Title: 'Ainda não há sugestões hoje',
    Caption: 'Há novas todos os dias.',
    Button: 'Buscar pessoas',
  },
  blockList: {
    Title: 'Ninguém bloqueado',
    Caption: 'Quem você bloquear aparece aqui.',
  },
  blockPhoneList: {
    Title: 'Nenhum número bloqueado',
    Caption: 'Os números bloqueados aparecem aqui.',
  },
  liveList: { Title: 'Ninguém ao vivo agora', Caption: 'Avisaremos quando alguém começar.' },
  movies: { Title: 'Nenhum vídeo ainda' },
  meetUp: {
    Title: 'Nenhum convite agora',
    Caption: 'Novos chegam todo dia. Os filtros podem esconder alguns.',
  },
  meetUpOnlyOwner: { Title: 'Só o seu convite está aqui', Caption: 'Outros virão. Volte mais tarde.' },
  appointment: {
    Title: 'Nenhum encontro ainda',
    Caption: 'Marque um na conversa com um match.',
    Button: 'Abrir conversas',
  },
};

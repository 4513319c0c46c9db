/**
 * Gives the Portuguese wording for voice and video calls, including prices, permissions and the
 * reasons a call ended. Markers are matched by name, not position, so the sentence order is free:
 * seconds 60 and coin 100 give "100 moedas a cada 60 segundos", with the coins first. The incoming
 * message opens with callType, which is why a capitalised noun such as "Chamada de voz" fits
 * there. CallAvailable is a fragment that reads on from MinuteWithValue: minute 5 gives "5 min",
 * then "de conversa". In endOfCallAlert, calls reports time and coins, while noCalls has only a
 * title, since a call that never connected has neither to show.
 */
export default {
  VoiceCall: 'Chamada de voz',
  VideoCall: 'Chamada de vídeo',
  VoiceCalling: 'Chamando…',
  VideoCalling: 'Chamando por vídeo…',
  Connecting: 'Conectando…',
  ToChat: 'Conversa',
  EndOfCall: 'Encerrar',
  Speaker: 'Viva-voz',
  Ways: 'Ligar',
  NotTaken: 'indisponível',
  SwitchCamera: 'Virar câmera',
  chat: {
    MissedCall: 'Chamada perdida',
    NoResponse: 'Sem resposta',
  },
  incomingCall: {
    IncamingCallMessage: '{{callType}} de {{name}}',
    IncamingCallSupplement: '{{coin}} moedas a cada {{seconds}} segundos',
    AskingForPrice: 'Consultando o preço…',
    Reject: 'Recusar',
    Answer: 'Atender',
  },
  callConfirm: {
    VoiceTitle: 'Chamada de voz\ncom {{name}}?',
    VideoTitle: 'Chamada de vídeo\ncom {{name}}?',
    CallMaleTitle: 'Quer conversar\ncom {{name}}?',
    CallFemaleTitle: 'Quer conversar\ncom {{name}}?',
    SubTitle: 'Chamadas são grátis para mulheres',
    YourPointsTitle: 'Suas moedas',
    MinuteWithValue: '{{minute}} min',
    CallAvailable: 'de conversa',
    PurchasePoints: 'Comprar moedas',
    Call: 'Ligar',
  },
  callNotAllowedAlert: {
    Title: '{{name}} não está aceitando essas chamadas',
    Message: 'Tente outro jeito de dizer oi.',
    CloseButton: 'Fechar',
  },
  permissionsAlert: {
    Title: 'Câmera e microfone desativados',
    Message: 'Permita que o Quorel use a câmera e o microfone para que a outra pessoa veja e ouça você.',
    Later: 'Depois',
    Settings: 'Ajustes',
  },
  pointAlert: {
    Title: 'Suas moedas estão acabando',
    Message: 'A chamada termina quando não houver o bastante.',
    Cancel: 'Continuar',
    PurchasePoints: 'Comprar moedas',
  },
  payErrorAlert: {
    Message: 'A chamada terminou porque não foi possível usar suas moedas.',
  },
  connectionAlert: {
    Failed: 'A chamada não conectou.\nConfira o sinal e outros apps que usam a câmera ou o microfone.',
    Lost: 'A chamada terminou porque a conexão caiu.',
  },
  ongoing: {
    Call: 'Em chamada',
    Live: 'Ao vivo',
    Return: 'Toque para voltar ao Quorel.',
  },
  endOfCallAlert: {
    calls: {
      Title: 'A chamada terminou',
      Message: 'Com {{name}}: {{callTime}}\nMoedas usadas: {{totalChargeCoin}}',
    },
    noCalls: {
      Title: 'A chamada com {{name}} não foi completada',
    },
  },
  callableUsersTitle: {
    MaleTitle: 'Mulheres para ligar agora',
    FemaleTitle: 'Homens para ligar agora',
    Help: 'Sobre as chamadas',
  },
};

/**
 * Portuguese text asking about an invitation. FormNote tells where to find the code, for those who
 * answered that they have one.
 */
export default {
  MainText: 'Alguém convidou você?',
  AcceptTheInvitation: 'Sim, tenho um código',
  NotInvited: 'Não, ninguém me convidou',
  InvitationNote: 'O código de convite só pode ser usado agora.',
  InputTitle: 'Digite o código de convite',
  InputPlaceholder: 'Código de convite',
  FormNote: 'O código está na mensagem que você recebeu.',
  Skip: 'Pular',
  Send: 'Enviar',
};

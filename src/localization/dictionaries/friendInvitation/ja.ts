/**
 * Japanese text asking about an invitation. Both notes open with ※, the usual Japanese note mark.
 */
export default {
  MainText: 'お友達から招待されましたか？',
  AcceptTheInvitation: '招待コードを入力する',
  NotInvited: '招待されていない',
  InvitationNote: '※招待コードを入力できるのは今だけです。',
  InputTitle: '招待コードを入力',
  InputPlaceholder: '招待コード',
  FormNote: '※招待コードは、お友達からのメッセージに記載されています。',
  Skip: 'スキップ',
  Send: '送信',
};

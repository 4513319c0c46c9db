/**
 * Labels a member's entry in a list in Japanese. 済み marks the youSent texts as finished actions,
 * and likeRate 3 gives "いいね！×3". buttons.delete reads "past messages".
 */
export default {
  Height: '{{height}}cm',
  alertForDeletedUser: {
    Title: '退会したお相手です',
    Body: '退会したお相手のプロフィールは見ることができません。',
  },
  buttons: {
    like: 'いいね！',
    likeWithRate: 'いいね！×{{likeRate}}',
    match: 'マッチする',
    sendMessage: 'メッセージを送る',
    lookAtMe: 'みてね！',
    youSentLookAtMe: 'みてね！送信済み',
    youSentFreeLike: 'いいね！済み',
    cancelFavorite: 'お気に入りから削除',
    delete: '過去のメッセージ',
  },
};

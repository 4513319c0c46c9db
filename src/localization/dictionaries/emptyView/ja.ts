/**
 * Words the empty and failed lists in Japanese. Many captions contain \n to break between phrases,
 * as Japanese has no spaces to show where a line may turn; a caption that is reworded needs its
 * break placed again. failed.More stays on one line although it holds two sentences. Entries
 * without a Button, such as favorite, put the next step into the caption instead, here the menu on
 * a profile. skip tells the member that skipped likes can still be answered, so it describes a
 * list to return to, not a discard pile.
 */
export default {
  /** Of any list that didn’t arrive. */
  failed: {
    Title: '読み込めませんでした',
    Caption: 'しばらくしてから、\nもう一度お試しください。',
    Button: 'もう一度試す',
    More: '続きを読み込めませんでした。もう一度試す',
  },
  searchResult: {
    Title: 'お相手が見つかりませんでした',
    Caption: '検索条件を変えると、\n新しいお相手に出会えるかもしれません。',
    Button: '検索条件を変える',
  },
  mission: {
    Title: 'ミッションはありません',
  },
  genre: {
    Title: 'このタグを追加した人はまだいません',
  },
  message: {
    matching: {
      Title: '新しいマッチングはありません',
      Caption: '気になるお相手にいいね！を送って、\nマッチングを増やしましょう。',
    },
    messaging: {
      Title: 'まだメッセージがありません',
      Caption: 'マッチングしたお相手に、\nひとこと送ってみましょう。',
    },
    unread: {
      Title: '未読のメッセージはありません',
      Caption: '届いたメッセージは、すべて読んでいます。',
    },
    unanswered: {
      Title: '返信待ちのお相手はいません',
      Caption: '届いたメッセージには、すべて返信しています。',
    },
    freeWord: {
      Title: '見つかりませんでした',
      Caption: '別の言葉でも探してみてください。',
      Button: 'お相手を探す',
    },
  },
  toYou: {
    Title: 'まだいいね！が届いていません',
    Caption: '気になるお相手に、\nあなたからいいね！を送ってみましょう。',
    Button: 'お相手を探す',
  },
  skip: {
    Title: 'スキップしたお相手はいません',
    Caption: 'スキップしたいいね！は、\nここからいつでもお返しできます。',
  },
  fromYou: {
    Title: 'まだいいね！を送っていません',
    Caption: 'いいね！が、\nマッチングへの第一歩です。',
    Button: 'お相手を探す',
  },
  favorite: {
    Title: 'お気に入りはまだいません',
    Caption: '気になるお相手は、\nプロフィールのメニューから追加できます。',
  },
  visitor: {
    Title: 'まだ足あとがありません',
    Caption: 'お相手のプロフィールを見に行くと、\n足あとが返ってくるかもしれません。',
    Button: 'お相手を探す',
  },
  forceLike: {
    Title: '今はおすすめのお相手がいません',
    Caption: 'おすすめは毎日新しくなります。',
  },
  withdrawal: {
    Title: '退会したお相手はいません',
    Caption: '退会したお相手とのメッセージは、ここから見返せます。',
  },
  notification: {
    Title: 'お知らせはまだありません',
    Caption: 'quorelからのお知らせがここに届きます。',
  },
  note: {
    Title: 'メモはまだありません',
  },
  messageHiddenUsers: {
    Title: '非表示のお相手はいません',
    Caption: 'トーク一覧で非表示にしたお相手が、\nここに表示されます。',
  },
  dailyLikeRecommend: {
    Title: '今日のおすすめはまだありません',
    Caption: 'おすすめは毎日新しくなります。',
    Button: 'お相手を探す',
  },
  blockList: {
    Title: 'ブロック中のお相手はいません',
    Caption: 'ブロックしたお相手がここに表示されます。',
  },
  blockPhoneList: {
    Title: 'ブロック中の電話番号はありません',
    Caption: '登録した電話番号がここに表示されます。',
  },
  liveList: { Title: '配信中の方はいません', Caption: 'どなたかが配信を始めると、お知らせします。' },
  movies: { Title: '動画はまだありません' },
  meetUp: {
    Title: '募集はまだありません',
    Caption: '新しい募集は毎日届きます。\n絞り込みで非表示の場合もあります。',
  },
  meetUpOnlyOwner: { Title: '今はあなたの募集だけです', Caption: 'ほかの募集が届くのをお待ちください。' },
  appointment: {
    Title: '約束はまだありません',
    Caption: 'トークで、気になるお相手と日程を決めましょう。',
    Button: 'トークを見る',
  },
};

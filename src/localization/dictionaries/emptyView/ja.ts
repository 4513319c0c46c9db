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
  genre: {
    Title: 'このタグを追加した人はまだいません',
  },
};

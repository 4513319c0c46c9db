export default {
  searchResult: {
    Title: 'お相手が見つかりませんでした',
    Caption: '検索条件を変えると、\n新しいお相手に出会えるかもしれません。',
    Button: '検索条件を変える',
  },
  genre: {
    Title: 'このタグを追加した人はまだいません',
  },
};

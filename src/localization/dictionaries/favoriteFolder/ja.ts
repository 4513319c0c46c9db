/**
 * Japanese text for sorting favorites into folders. The Done messages for creating, renaming and
 * deleting carry a line break to split them over two lines, while the shorter one for moving stays
 * on one. The 4-folder limit is fixed text.
 */
export default {
  Select: 'フォルダを選ぶ',
  Create: '新しいフォルダを作る',
  Rename: 'フォルダ名を変更する',
  Delete: 'フォルダを削除する',
  Move: 'フォルダを移動する',
  RemoveFavorite: 'お気に入りから削除する',
  InputNameError: 'フォルダ名は{{length}}文字以内で入力してください',
  order: {
    Asc: '追加が古い順',
    Desc: '追加が新しい順',
  },
  newFolder: {
    dialog: {
      Title: '新しいフォルダの名前',
      Button: '作成する',
    },
    Done: 'フォルダを\n作成しました',
    Error: 'フォルダは4つまで作成できます',
  },
  renameFolder: {
    dialog: {
      Title: 'フォルダの新しい名前',
      Button: '保存する',
    },
    Done: 'フォルダ名を\n変更しました',
  },
  deleteFolder: {
    dialog: {
      Title: '「{{name}}」を削除しますか？',
      Caption: '削除したフォルダは元に戻せません。',
      Button: '削除する',
    },
    Done: 'フォルダを\n削除しました',
  },
  moveFolder: {
    ContextTitle: 'どのフォルダに移動しますか？',
    Done: '移動しました',
  },
};

/**
 * Portuguese text for sorting favorites into folders. InputNameError takes its limit from length,
 * so 10 gives “O nome pode ter até 10 letras”, whereas the limit of 4 in newFolder.Error is plain
 * text and has to be changed by hand along with the other languages.
 */
export default {
  Select: 'Escolha uma pasta',
  Create: 'Nova pasta',
  Rename: 'Renomear esta pasta',
  Delete: 'Excluir esta pasta',
  Move: 'Mover para outra pasta',
  RemoveFavorite: 'Remover dos favoritos',
  InputNameError: 'O nome pode ter até {{length}} letras',
  order: {
    Asc: 'Mais antigos primeiro',
    Desc: 'Mais recentes primeiro',
  },
  newFolder: {
    dialog: {
      Title: 'Nome da nova pasta',
      Button: 'Criar',
    },
    Done: 'Pasta criada',
    Error: 'Você pode ter até 4 pastas',
  },
  renameFolder: {
    dialog: {
      Title: 'Novo nome da pasta',
      Button: 'Salvar',
    },
    Done: 'Pasta renomeada',
  },
  deleteFolder: {
    dialog: {
      Title: 'Excluir “{{name}}”?',
      Caption: 'Isso não pode ser desfeito.',
      Button: 'Excluir',
    },
    Done: 'Pasta excluída',
  },
  moveFolder: {
    ContextTitle: 'Mover para qual pasta?',
    Done: 'Movido',
  },
};

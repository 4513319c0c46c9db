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
  genre: {
    Title: 'Ninguém adicionou esta tag ainda',
  },
};

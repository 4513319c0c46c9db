export default {
  searchResult: {
    Title: 'Ninguém encontrado',
    Caption: 'Mude os filtros para encontrar mais pessoas.',
    Button: 'Mudar filtros',
  },
  genre: {
    Title: 'Ninguém adicionou esta tag ainda',
  },
};

/**
 * Portuguese texts of the note form; keep {{count}} spelled as it is, since the number replaces
 * that marker.
 */
export default {
  CategoryTitle: 'Categoria',
  SelectPlaceholder: 'Escolha uma',
  SelectMenuTitle: 'Escolha uma categoria',
  BodyTitle: 'Nota',
  BodyPlaceholder: 'Até {{count}} caracteres',
  WordsRemaining: 'Restam {{count}} caracteres',
  Description: 'Só você pode ler suas notas.',
  Saved: 'Salvo',
  Deleted: 'Apagado',
};

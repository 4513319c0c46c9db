/**
 * Portuguese tag text; openWithTap needs needPoints to show the price of opening.
 */
export default {
  leaveGroup: 'Remover esta tag',
  participated: 'Tag adicionada',
  withdrawn: 'Tag removida',
  joinGenre: 'Adicione esta tag',
  joinedGenre: 'Adicionado',
  openWithTap: 'Toque para abrir\n({{needPoints}}pt)',
};

/**
 * Portuguese button labels for a pop-up; Reset reads as "clear" here.
 */
export default {
  Cancel: 'Cancelar',
  Done: 'Concluir',
  Reset: 'Limpar',
};

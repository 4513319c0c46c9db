export default {
  Memo: 'Anotação',
  ReportViolation: 'Denunciar',
  SaveImage: 'Salvar imagem',
  Cancel: 'Cancelar',
};

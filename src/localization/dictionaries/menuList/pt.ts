export default {
  SaveImage: 'Salvar imagem',
  Cancel: 'Cancelar',
};

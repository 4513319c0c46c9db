/**
 * Portuguese text for adding a photo from the album or camera. Each error title goes with the
 * message of the same source, so edit them in pairs.
 */
export default {
  SelectAnUploadMethod: 'Adicionar uma foto',
  UploadAgeCertification: 'Escolha a foto que deseja enviar',
  SelectFromThePhotoAlbum: 'Escolher do álbum',
  TakeAPicture: 'Tirar foto',
  Cancel: 'Cancelar',
  OpenPickerErrorTitle: 'Sem acesso às suas fotos',
  OpenPickerErrorMessage: 'Permita o acesso às fotos nas configurações do aparelho.',
  OpenCameraErrorTitle: 'Sem acesso à câmera',
  OpenCameraErrorMessage: 'Permita o acesso à câmera nas configurações do aparelho.',
};

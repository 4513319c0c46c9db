/**
 * Indonesian text for adding a photo from the album or camera. The error messages point to the
 * device's settings, where access can be allowed.
 */
export default {
  SelectAnUploadMethod: 'Tambah foto',
  UploadAgeCertification: 'Pilih foto yang akan dikirim',
  SelectFromThePhotoAlbum: 'Pilih dari album',
  TakeAPicture: 'Ambil foto',
  Cancel: 'Batal',
  OpenPickerErrorTitle: 'Tidak bisa membuka fotomu',
  OpenPickerErrorMessage: 'Izinkan akses ke foto di pengaturan perangkatmu.',
  OpenCameraErrorTitle: 'Tidak bisa membuka kamera',
  OpenCameraErrorMessage: 'Izinkan akses ke kamera di pengaturan perangkatmu.',
};

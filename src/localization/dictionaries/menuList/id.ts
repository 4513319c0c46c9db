export default {
  SaveImage: 'Simpan gambar',
  Cancel: 'Batal',
};

/**
 * Indonesian texts for choosing the tags on one's profile.
 */
export default {
  SettingTitle: 'Pilih tag-mu',
  Caption: 'Tag di profilmu membantu orang dengan minat yang sama menemukanmu.',
  Add: '+ Tambah',
  Added: 'Dipilih',
  Request: 'Usulkan tag baru',
};

/**
 * The Indonesian prompt to confirm one's age before the first message.
 */
export default {
  Title: 'Konfirmasi usiamu dulu, ya',
  Description: 'Demi keamanan semua anggota, usia dicek sebelum pesan pertama dikirim.',
  DetailButtonTitle: 'Konfirmasi usia',
};

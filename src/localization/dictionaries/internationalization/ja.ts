/**
 * Japanese texts for the country choice, with both country names in Japanese script.
 */
export default {
  Select: '国を選択',
  AlertBody: 'はじめに、お住まいの国を選択してください。',
  ChangeProhibited: '登録をはじめたあとは、国を変更できません。',
  Japan: '日本',
  Indonesia: 'インドネシア',
};

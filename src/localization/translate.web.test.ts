import { setI18nConfig, t } from './translate';

it('tells the browser which language it shows, once its texts are there', async () => {
  const languages = jest.spyOn(navigator, 'languages', 'get');
  for (const [wished, shown, close] of [
    [['ja-JP', 'en'], 'ja', '閉じる'],
    [['fr', 'id-ID'], 'id', 'Tutup'],
  ] as const) {
    languages.mockReturnValue(wished);
    await setI18nConfig();
    expect(t('common.Close')).toBe(close);
    expect(document.documentElement.lang).toBe(shown);
  }
});

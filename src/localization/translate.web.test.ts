import { setI18nConfig } from './translate';

it('tells the browser which language it shows', () => {
  const languages = jest.spyOn(navigator, 'languages', 'get');
  for (const [wished, shown] of [
    [['ja-JP', 'en'], 'ja'],
    [['fr', 'id-ID'], 'id'],
  ] as const) {
    languages.mockReturnValue(wished);
    setI18nConfig();
    expect(document.documentElement.lang).toBe(shown);
  }
});

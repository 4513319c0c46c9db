import { marketing } from '@/platform/marketing/marketing';

import { Karte } from './karte';
import { createUserInfo, hasUrlInRemoteNotification, pushNotificationViaKarte } from './pushes';
import { KarteKey } from './variables';
import { KarteView, KarteViewTitle } from './views';

const inWords = (name: string) => name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

it('names every view as the service’s staff know it', () => {
  const { settingNotification, ...others } = KarteView;
  expect(settingNotification).toBe('setting_notificaton');
  for (const [name, value] of Object.entries(others)) expect(value).toBe(inWords(name));
  const titles = Object.values(KarteViewTitle);
  expect(new Set(titles).size).toBe(titles.length);
  // Their reports hold these for years.
  expect(KarteViewTitle).toMatchObject({
    user_detail: '会員画面: 検索一覧詳細',
    configuration: 'マイページ：トップ画面',
    setting_notificaton: '設定: 通知設定画面',
    profile_from_partner: 'お相手から見たプロフィール',
  });

  const view = jest.spyOn(marketing, 'view');
  Karte.Track.view(KarteView.userDetail);
  expect(view).toHaveBeenCalledWith('user_detail', '会員画面: 検索一覧詳細');
});

it('reads a variable as what it should be, else gives the default', () => {
  const name = KarteKey.chargingPopupTitle;
  const variable = jest.spyOn(marketing, 'variable');
  expect([
    Karte.get(name),
    Karte.getBoolean(name),
    Karte.getNumber(name),
    Karte.getObject(name),
    Karte.getString(name, 'other'),
  ]).toEqual(['', false, 0, {}, 'other']);
  variable.mockReturnValue('told');
  expect([Karte.get(name), Karte.getNumber(name, 5)]).toEqual(['told', 5]);
});

it.each<[Record<string, unknown>, { url?: string; image?: string } | undefined]>([
  [{}, undefined],
  [{ krt_attributes: '{"url":' }, undefined],
  [{ krt_attributes: 'null' }, undefined],
  [{ krt_attributes: '{}' }, {}],
  [
    { krt_attributes: '{"url":"quorel://boost","attachment_url":"https://p/1.png"}' },
    { url: 'quorel://boost', image: 'https://p/1.png' },
  ],
])('reads from the push %j where it leads and what it shows', (data, info) => {
  expect(createUserInfo(data)).toEqual(info);
  expect(hasUrlInRemoteNotification(data)).toBe(info?.url);
});

it('tells pushes that are shown from silent ones', () => {
  expect(pushNotificationViaKarte({ messageId: '1', notification: {} })).toBe(true);
  expect(pushNotificationViaKarte({ messageId: '1' })).toBe(false);
  expect(pushNotificationViaKarte({ notification: {} })).toBe(false);
});

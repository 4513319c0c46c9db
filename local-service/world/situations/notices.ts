/*
 * Sets up what the service tells its members. Most entries turn on one switch for the whole world
 * and ignore the members; the others work on `world.bulletin`, by adding notices or changing what
 * counts as read. Only 'many notices' uses the named members, since notices are marked read for
 * each of them.
 */
import { ago } from '../../core/times.ts';
import type { Situations } from './types.ts';

export const noticeSituations: Situations = {
  'update required': {
    about: 'this version of the client is too old',
    apply: (world) => void (world.switches.forceVersionUp = true),
  },
  'new terms': {
    about: 'the terms of service changed',
    apply: (world) => void (world.switches.forceTermsOfService = true),
  },
  'new privacy policy': {
    about: 'the privacy policy changed',
    apply: (world) => void (world.switches.forcePrivacyPolicy = true),
  },
  'login bonus': {
    about: 'the first visit of the day gives points',
    apply: (world) => void (world.switches.loginBonus = true),
  },
  advertised: {
    about: 'the service advertises between and above its members',
    apply: (world) => void (world.switches.advertisements = true),
  },
  'unread notice': {
    about: 'nobody has read the welcome yet',
    apply: (world) => void (world.bulletin.isWelcomeRead = false),
  },
  'urgent notice': {
    about: 'something important has to be said to everybody, over whatever they do',
    // The notice is dated half an hour back and carries its text in all three languages. Each time
    // the situation is applied, another one is added.
    apply: (world) =>
      world.bulletin.add({
        kind: 'common',
        isUrgent: true,
        at: ago(30),
        title: {
          en: 'Beware of messages that ask for money',
          ja: '金銭を求めるメッセージにご注意ください',
          id: 'Waspada pesan yang meminta uang',
        },
        body: {
          en: 'We never ask for money or codes in a message. Please report whoever does.',
          ja: '運営がメッセージで金銭や認証コードを求めることはありません。見かけた場合はご報告ください。',
          id: 'Kami tidak pernah meminta uang atau kode lewat pesan. Laporkan siapa pun yang melakukannya.',
        },
      }),
  },
  'many notices': {
    about: '45 notices, the newest 3 unread',
    apply: (world, members) => {
      // Counts down so that the oldest is added first: place 44 is "News 1", 35,200 minutes or
      // about 24 days old, and place 1 is "News 44", 800 minutes old. Every third place makes a
      // 'user' notice.
      for (let place = 44; place > 0; place -= 1) {
        world.bulletin.add({
          kind: place % 3 === 0 ? 'user' : 'common',
          isUrgent: false,
          at: ago(place * 800),
          title: {
            en: `News ${45 - place}: points for the weekend`,
            ja: `お知らせ${45 - place}: 週末ポイントキャンペーン`,
            id: `Kabar ${45 - place}: poin akhir pekan`,
          },
          body: {
            en: 'Sign in this weekend and get 5 points.',
            ja: '週末にログインすると5ポイントをプレゼントします。',
            id: 'Masuk akhir pekan ini dan dapatkan 5 poin.',
          },
        });
      }
      // Leaves the first three of `all()` unread, which are the newest only as long as that list
      // starts with the newest. The rest are marked read for the named members alone, so others
      // still have them unread.
      for (const notice of world.bulletin.all().slice(3)) {
        for (const member of members) world.bulletin.read(notice, member.id);
      }
    },
  },
  missions: {
    about: 'the service sets small tasks that bring points',
    apply: (world) => void (world.switches.missions = true),
  },
  'premium look': {
    about: 'gold and VIP men see their home in its own colours',
    // Appends to the flags already there, so applying it twice leaves two equal entries.
    apply: (world) =>
      void world.switches.featureFlags.push({ name: 'user_list_gold_vip_color_enabled', enabled: true }),
  },
};

/*
 * Builds the HTML of the web site's pages out of two constant tables, one with titles by page name
 * and one with fixed texts by language. A path is first matched against the known sections, a
 * language is picked from the list that the browser accepts, and then the last part of the path
 * selects the title. No state is kept here: whether the visitor is signed in, whether the page
 * sells something and whether it was just bought all come in as arguments, so the same arguments
 * give the same content. The purchase itself has to be carried out before the page is built with
 * its thanks.
 */
import { escapeHtml, page } from './layout.ts';

/**
 * These codes are also spelled out in the pattern of `chooseLanguage`, where a cast hides a
 * mismatch from the type checker. A new language has to be added in both places.
 */
type Language = 'en' | 'ja' | 'id' | 'pt';
/**
 * Requires a title in each language, so a page that lacks one fails the type check instead of
 * showing a gap.
 */
type Titles = Record<Language, string>;

/** The pages of the web site that the client opens inside itself, by the last part of their path. */
const titles: Record<string, Titles> = {
  support: { en: 'Support', ja: 'サポート', id: 'Bantuan', pt: 'Suporte' },
  contact: { en: 'Contact us', ja: 'お問い合わせ', id: 'Hubungi kami', pt: 'Fale conosco' },
  company: { en: 'About the company', ja: '会社概要', id: 'Tentang perusahaan', pt: 'Sobre a empresa' },
  rule: { en: 'Terms of service', ja: '利用規約', id: 'Ketentuan layanan', pt: 'Termos de uso' },
  privacy_policy: {
    en: 'Privacy policy',
    ja: 'プライバシーポリシー',
    id: 'Kebijakan privasi',
    pt: 'Política de privacidade',
  },
  specific_business_deal: {
    en: 'Commercial disclosure',
    ja: '特定商取引法に基づく表示',
    id: 'Informasi transaksi',
    pt: 'Informações comerciais',
  },
  fund_settlement: {
    en: 'Payment services act',
    ja: '資金決済法に基づく表示',
    id: 'Informasi pembayaran',
    pt: 'Informações de pagamento',
  },
  point_history: { en: 'Point history', ja: 'ポイント履歴', id: 'Riwayat poin', pt: 'Histórico de pontos' },
  creditcard_subscription: {
    en: 'Billing settings',
    ja: 'お支払い設定',
    id: 'Pengaturan pembayaran',
    pt: 'Pagamento',
  },
  boost: { en: 'Boost', ja: 'ブースト', id: 'Boost', pt: 'Boost' },
  violation_check: {
    en: 'Violation check',
    ja: '違反チェック',
    id: 'Pemeriksaan pelanggaran',
    pt: 'Verificação de violações',
  },
  'how_to_ self_introiduction': {
    en: 'How to write an introduction',
    ja: '自己紹介の書き方',
    id: 'Cara menulis perkenalan',
    pt: 'Como se apresentar',
  },
  live_role: {
    en: 'Rules for live casts',
    ja: 'ライブ配信のルール',
    id: 'Aturan siaran langsung',
    pt: 'Regras das transmissões',
  },
  buy_points_how_to: {
    en: 'How to use points',
    ja: 'ポイントの使い方',
    id: 'Cara memakai poin',
    pt: 'Como usar pontos',
  },
  right_now_help_female: {
    en: 'Dates today: for women',
    ja: '今日会いたい（女性向け）',
    id: 'Kencan hari ini: wanita',
    pt: 'Encontros hoje: mulheres',
  },
  right_now_help_man: {
    en: 'Dates today: for men',
    ja: '今日会いたい（男性向け）',
    id: 'Kencan hari ini: pria',
    pt: 'Encontros hoje: homens',
  },
  privatemode: { en: 'Private mode', ja: 'プライベートモード', id: 'Mode pribadi', pt: 'Modo privado' },
  instant_date_plan: {
    en: 'The date plan',
    ja: 'デートプラン',
    id: 'Paket kencan',
    pt: 'Plano de encontros',
  },
  'vip_presents_1-n': {
    en: 'Presents for VIP members',
    ja: 'VIP会員特典',
    id: 'Hadiah anggota VIP',
    pt: 'Presentes VIP',
  },
  question: { en: 'Help', ja: 'ヘルプ', id: 'Bantuan', pt: 'Ajuda' },
  disclosure_range: {
    en: 'Who sees your profile',
    ja: 'プロフィール公開範囲',
    id: 'Siapa yang melihat profilmu',
    pt: 'Quem vê seu perfil',
  },
  about_live_male: {
    en: 'Live casts: for men',
    ja: 'ライブについて（男性向け）',
    id: 'Siaran langsung: pria',
    pt: 'Transmissões: homens',
  },
  about_live_female: {
    en: 'Live casts: for women',
    ja: 'ライブについて（女性向け）',
    id: 'Siaran langsung: wanita',
    pt: 'Transmissões: mulheres',
  },
  forced_withdrawal: {
    en: 'Your account was closed',
    ja: '強制退会について',
    id: 'Akunmu ditutup',
    pt: 'Sua conta foi encerrada',
  },
  buy_points: { en: 'Buy points', ja: 'ポイント購入', id: 'Beli poin', pt: 'Comprar pontos' },
  buy_coins: { en: 'Buy coins', ja: 'コイン購入', id: 'Beli koin', pt: 'Comprar moedas' },
  pay: { en: 'Paid membership', ja: '有料会員', id: 'Keanggotaan berbayar', pt: 'Assinatura' },
  premium: {
    en: 'Premium membership',
    ja: 'プレミアム会員',
    id: 'Keanggotaan premium',
    pt: 'Assinatura premium',
  },
  premium_men: {
    en: 'Premium for men',
    ja: '男性プレミアム会員',
    id: 'Premium untuk pria',
    pt: 'Premium para homens',
  },
  quorel_plus: { en: 'Quorel Plus', ja: 'Quorel Plus', id: 'Quorel Plus', pt: 'Quorel Plus' },
  quorelclub: { en: 'Quorel Club', ja: 'Quorel Club', id: 'Quorel Club', pt: 'Quorel Club' },
  purchase: { en: 'Buy points', ja: 'ポイント購入', id: 'Beli poin', pt: 'Comprar pontos' },
  confirm: {
    en: 'Ticket for instant dates',
    ja: '今すぐデートチケット',
    id: 'Tiket Kencan Instan',
    pt: 'Ingresso para encontros agora',
  },
  receipt: { en: 'Gift received', ja: 'ギフトの受け取り', id: 'Hadiah diterima', pt: 'Presente recebido' },
};

/**
 * These texts go into the markup without escaping, so a text added here must not contain
 * characters that HTML would read as markup.
 */
const words: Record<
  Language,
  Record<'lead' | 'body' | 'signedIn' | 'signedOut' | 'buy' | 'bought', string>
> = {
  en: {
    lead: 'A page of the web site',
    body: 'On the developer’s machine this page stands in for the real one, so that every way to it and back can be tried. No real money is spent here.',
    signedIn: 'The page knows who you are: it was opened with your login.',
    signedOut: 'The page was opened without a login.',
    buy: 'Buy it (for nothing)',
    bought: 'Thank you! It is yours now.',
  },
  ja: {
    lead: 'ウェブサイトのページ',
    body: 'これは開発環境用のページです。実際のページへの行き来を確かめるために表示しています。実際の請求は発生しません。',
    signedIn: 'ログインした状態で開かれました。',
    signedOut: 'ログインしていない状態で開かれました。',
    buy: '購入する（無料で試す）',
    bought: 'ありがとうございます！購入が完了しました。',
  },
  id: {
    lead: 'Halaman situs web',
    body: 'Di komputer pengembang, halaman ini menggantikan halaman yang sebenarnya agar semua jalurnya bisa dicoba. Tidak ada uang sungguhan yang dipakai.',
    signedIn: 'Halaman ini dibuka dengan akunmu.',
    signedOut: 'Halaman ini dibuka tanpa akun.',
    buy: 'Beli (gratis)',
    bought: 'Terima kasih! Pembelian selesai.',
  },
  pt: {
    lead: 'Uma página do site',
    body: 'No computador do desenvolvedor, esta página substitui a verdadeira, para que todos os caminhos possam ser testados. Nenhum dinheiro de verdade é gasto aqui.',
    signedIn: 'A página foi aberta com o seu login.',
    signedOut: 'A página foi aberta sem login.',
    buy: 'Comprar (de graça)',
    bought: 'Obrigado! Compra concluída.',
  },
};

/**
 * The group at the end makes a section match as a whole part of the path: `/page/rule` and `/page`
 * pass, `/pages` doesn't. Under `/users` just two sections belong to the site, so `/users/5` is
 * left alone. The path has to come without its query, because `/purchase?x=1` has neither a slash
 * nor an end after the section.
 */
const sitePaths =
  /^\/(webpages|page|pay_page|purchase|ad\/purchases|gift_tickets|users\/(configuration|scouters))(\/|$)/;

/**
 * The pattern has no global flag, so `test` keeps no position between calls and the shared
 * expression can be used again and again.
 */
export const isSitePage = (path: string): boolean => sitePaths.test(path);

/**
 * Takes the first supported language in the order of the list and ignores the weights behind the
 * semicolons. For example, `fr,pt-BR;q=0.9,en;q=0.8` skips French and gives `pt`. An empty list,
 * or one without a supported language, gives the fallback.
 */
export function chooseLanguage(accepted: string, fallback: Language): Language {
  for (const wish of accepted.toLowerCase().split(',')) {
    // The word boundary lets a region follow, as in `en-us`, but rejects longer codes that merely
    // begin alike. The space allowed in front is the one that often follows a comma.
    const language = /^\s*(en|ja|id|pt)\b/.exec(wish)?.[1];
    if (language !== undefined) return language as Language;
  }
  return fallback;
}

/** The last part of the path, by which pages are told apart. */
export function pageName(path: string): string {
  // Dropping empty parts makes a slash at the end harmless: `/webpages/rule/` gives `rule`. A path
  // of slashes alone gives an empty name.
  const name = path.split('/').filter(Boolean).at(-1) ?? '';
  try {
    // Decoding comes before trimming, so that an encoded space at either end goes too: `pay%20`
    // becomes `pay`. Spaces inside stay, and one key in `titles` depends on that.
    return decodeURIComponent(name).trim();
  } catch {
    // A name that can't be decoded is shown as it came.
    return name;
  }
}

/** Sends the form to the page's own address, which holds the login. */
function purchaseForm(language: Language, isBought: boolean): string {
  const text = words[language];
  // After a purchase the thanks take the place of the form, so the page that confirms it has no
  // button to buy again.
  return isBought
    ? `<section><p id="bought">${text.bought}</p></section>`
    : `<section><form method="post"><button type="submit">${text.buy}</button></form></section>`;
}

/** The page behind a path of the web site; it says whether a login came with it, never which one. */
export function sitePage(
  path: string,
  language: Language,
  signedIn: boolean,
  { sells, isBought }: { sells: boolean; isBought: boolean },
): string {
  const name = pageName(path);
  // A page without an entry still gets a readable heading from its name: `gift_box` becomes `gift
  // box`. The table has to be asked with the decoded name, since its keys are written that way.
  const title = titles[name]?.[language] ?? name.replaceAll('_', ' ');
  const text = words[language];
  // Title and path are escaped because both can carry text from the address, and decoding the name
  // may have brought back characters such as `<`. The button or the thanks appear just when the
  // visitor is signed in and the page sells something, so `isBought` alone changes nothing.
  return page(
    language,
    title,
    `<header><h1>${escapeHtml(title)}</h1><p>${text.lead}</p></header>
<main>
  ${signedIn && sells ? purchaseForm(language, isBought) : ''}
  <section><p>${text.body}</p></section>
  <section><p id="login" data-signed-in="${signedIn}">${signedIn ? text.signedIn : text.signedOut}</p>
  <p class="soft">${escapeHtml(path)}</p></section>
</main>`,
  );
}

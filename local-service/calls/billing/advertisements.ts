/*
 * Serves the advertisements for places in the client and the banners of the member's own page.
 * Both build their entries with `ad` and draw their images with `picture`, so no image files are
 * needed. One switch of the world, `advertisements`, empties both answers.
 */
import { memberCall } from '../../core/call.ts';
import { ok } from '../../core/reply.ts';

interface Ad {
  image: string;
  text: string;
  link: string;
  sex: string;
  age_certification: string;
  payment_type: string;
  device_type: string;
  age_limit: string;
  use_external_browser: boolean;
  pear_users_permission: boolean;
  disabled_auto_renew: boolean;
  self_certification: string;
  payment_remaining: number;
  ps_store_id: number;
  payment_status_so_far: string;
  registration_inflow_source: string;
  sort_order: number;
}

/** A drawn picture: two colours and a line of text. */
function picture(text: string, width: number, height: number, [from, to]: [string, string]): string {
  // The lettering grows with the width: 353 gives 27, 678 gives 52 and 752 gives 58.
  const size = Math.round(width / 13);
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs><rect width="100%" height="100%" rx="12" fill="url(#g)"/><text x="50%" y="52%" fill="#fff" font-family="sans-serif" font-weight="700" font-size="${size}" text-anchor="middle" dominant-baseline="middle">${text}</text></svg>`;
  // The drawing contains "#" in its colours and in `url(#g)`. Unescaped, the first of them would
  // end the data and start a fragment, so the whole text is encoded.
  return `data:image/svg+xml,${encodeURIComponent(svg)}`;
}

/**
 * Fills in the fields that are the same for all entries here: the conditions on who sees one are
 * set to "all" or to a neutral value. Text, link, image and place in the order are what differ.
 */
const ad = (text: string, link: string, image: string, sortOrder: number): Ad => ({
  image,
  text,
  link,
  sex: 'all',
  age_certification: 'all',
  payment_type: 'all',
  device_type: 'all',
  age_limit: 'all',
  use_external_browser: false,
  pear_users_permission: true,
  disabled_auto_renew: false,
  self_certification: 'all',
  payment_remaining: 0,
  ps_store_id: 0,
  payment_status_so_far: 'all',
  registration_inflow_source: 'all',
  sort_order: sortOrder,
});

const plan: [string, string] = ['#7A3BD0', '#CF3377'];
const safety: [string, string] = ['#2F66C8', '#7A3BD0'];

/**
 * By the `adv_type` that the client sends. The values are functions, so pictures are drawn when a
 * place is asked for and not when the module loads.
 */
const adsOf: Record<string, () => Record<string, Ad>> = {
  user_list: () => ({
    plan: ad('Gold plan', '/webpages/premium', picture('Gold plan', 353, 434, plan), 5),
  }),
  user_list_header: () => ({
    safety: ad('Stay safe', '/webpages/support', picture('Stay safe', 752, 200, safety), 1),
    plan: ad('Gold plan', '/webpages/premium', picture('Gold plan', 752, 200, plan), 2),
  }),
  message_list_header: () => ({
    safety: ad('Stay safe', '/webpages/support', picture('Stay safe', 752, 200, safety), 1),
  }),
};

/**
 * With the switch off, or for a type without an entry, the `||` turns false or undefined into an
 * empty object, so `ads` is an object in these cases too.
 */
export const advertisements = memberCall(
  'GET',
  '/v1/others/get_advertisements',
  'query',
  ({ world, query }) =>
    ok({
      result: true,
      message: '',
      ads: (world.switches.advertisements && adsOf[query.text('adv_type')]?.()) || {},
    }),
);

/** The strip at the end of the member's own page. */
export const dashboardBanners = memberCall(
  'GET',
  '/v3/others/get_dashboard_banner',
  'query',
  ({ world, siteOrigin }) => {
    // A banner is an advertisement in a size of its own, 678 by 420, with one more field. Its link
    // can be a web page or lead to a screen by the client's own scheme.
    const banner = (text: string, link: string, colors: [string, string], sortOrder: number) => ({
      ...ad(text, link, picture(text, 678, 420, colors), sortOrder),
      friend_invite_permission: true,
    });
    return ok({
      result: true,
      message: '',
      banners: world.switches.advertisements
        ? [
            banner('Stay safe', `${siteOrigin}/webpages/support`, safety, 1),
            banner('Who is new?', 'quorel://genre-list', plan, 2),
          ]
        : [],
    });
  },
);

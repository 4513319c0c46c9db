/**
 * What belongs to the service. Every place that tests an address, or wants to hand out the member's
 * login, asks here; nothing compares addresses as text.
 */
import { settings } from '@/platform/settings/settings';

/** The client's own scheme. */
export const deepLinkScheme = 'quorel://';

/** The service's web site: scheme and host. */
export const universalLinkDomain = settings.QUOREL_WEB_URL;

/** The help pages, on a host of their own below the service's domain. */
export const helpLinkUrl = settings.QUOREL_HELP_URL;

export function parseAddress(address: string): URL | undefined {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

const isWeb = (address: URL) => address.protocol === 'https:' || address.protocol === 'http:';

/** Only pages of the web may be shown inside the client: other schemes run scripts or read the device. */
export function isWebAddress(address: string): boolean {
  const parsed = parseAddress(address);
  return parsed !== undefined && isWeb(parsed);
}

/** An API address without its first "api" is the country's web site. */
export const siteOf = (apiUrl: string): string => apiUrl.replace('api', '');

const sites = [
  universalLinkDomain,
  helpLinkUrl,
  settings.QUOREL_MEMBER_URL,
  siteOf(settings.MAIN_API_URL),
  siteOf(settings.MAIN_API_ID_URL),
]
  .map((address) => parseAddress(address))
  .filter((address) => address !== undefined && isWeb(address)) as URL[];

/** A dot at a host's end changes nothing about whose it is. */
const hostOf = ({ host }: URL) => host.replace(/\.(?=:|$)/, '');

const origins = new Set(sites.map(({ origin }) => origin));
const hosts = new Set(sites.map(hostOf));
const serviceHost = parseAddress(universalLinkDomain)?.host;

/** Whether the address is on the service's web domain or a host below it. */
export function isOnServiceDomain(address: string): boolean {
  const parsed = parseAddress(address);
  if (!parsed || !serviceHost || !isWeb(parsed)) return false;
  return hostOf(parsed) === serviceHost || hostOf(parsed).endsWith(`.${serviceHost}`);
}

/** Whether a page of the service answers there, be it by another way than those that may carry a login. */
export function isOurs(address: string): boolean {
  const parsed = parseAddress(address);
  return isOnServiceDomain(address) || (parsed !== undefined && isWeb(parsed) && hosts.has(hostOf(parsed)));
}

/** Decodes letter by letter, so that no broken encoding stops it. */
const decoded = (text: string): string =>
  text.replace(/%([\da-f]{2})/gi, (_, code: string) => String.fromCharCode(parseInt(code, 16)));

/** The steps of a path as the most lenient server reads them, behind a proxy that has decoded them before. */
function stepsOf({ pathname }: URL): string[] {
  let path = pathname;
  // However often a "%" was encoded itself, one is left of it at each round.
  for (let round = 0; round < 3; round += 1) path = decoded(path.replace(/%(25)+/g, '%'));
  return path
    .toLowerCase()
    .split('/')
    .map((step) => step.replace(/;.*/s, ''))
    .filter((step) => step !== '' && step !== '.');
}

const apiPaths = [settings.MAIN_API_URL, settings.MAIN_API_ID_URL]
  .map((address) => parseAddress(address))
  .filter((address) => address !== undefined)
  .map(stepsOf);

/**
 * Whether a call of the API may answer there: some spend points as soon as they are opened. An API without a path of its
 * own is known by its version, since pages of the site may lie beside it.
 */
function mayBeApiCall(address: URL): boolean {
  const steps = stepsOf(address);
  // No page has these in its path. Each server takes them for something else.
  if (steps.some((step) => step === '..' || step.includes('\\'))) return true;
  return apiPaths.some((path) =>
    path.length > 0 ? path.every((step, index) => steps[index] === step) : /^v\d+$/.test(steps[0] ?? ''),
  );
}

/** Whether the member's login may travel with a request to this address. */
function mayCarryLogin(address: string): boolean {
  const parsed = parseAddress(address);
  // A name in front of the host is a known way to make a stranger's address look like ours.
  if (!parsed || parsed.username || parsed.password) return false;
  // iPhones send a "\" as it is, where others read "/".
  const [page = ''] = address.split(/[?#]/);
  return origins.has(parsed.origin) && !page.includes('\\') && !mayBeApiCall(parsed);
}

/** As a browser reads an address: it drops these before it looks at anything. */
const asRead = (address: string): string =>
  address.replace(/[\t\r\n]/g, '').replace(/^[\0- ]+|[\0- ]+$/g, '');

/**
 * Sites read a name however it is encoded, in brackets, or with another sign for the line in it, and some take ";" for
 * "&": only the letters count.
 */
const isLogin = (field: string): boolean =>
  decoded(field)
    .split(';')
    .some(
      (part) =>
        /^[^=]*/
          .exec(part)?.[0]
          .replace(/[^a-z]/gi, '')
          .toLowerCase() === 'authtoken',
    );

function pageWithoutLogin(given: string): string {
  const address = asRead(given);
  const [, page = '', query, fragment = ''] = /^([^?#]*)\?([^#]*)(.*)$/s.exec(address) ?? [];
  const fields = query?.split('&') ?? [];
  const kept = fields.filter((field) => !isLogin(field));
  if (kept.length === fields.length) return address;
  return page + (kept.length > 0 ? `?${kept.join('&')}` : '') + fragment;
}

/**
 * The address as a page of the client loads it: on the service's pages with the reader's login, where one may travel,
 * and never with anybody else's.
 */
export function withLogin(given: string, token: string | undefined): string {
  const mayCarry = mayCarryLogin(given);
  if (!isOurs(given)) return given;
  const address = pageWithoutLogin(given);
  if (!token || !mayCarry) return address;
  const [page = ''] = address.split('#');
  const joined = `${page}${page.includes('?') ? '&' : '?'}auth_token=${encodeURIComponent(token)}`;
  return joined + address.slice(page.length);
}

/**
 * An address from outside or from another member, without the login that it may carry: nobody shall buy or
 * write under a stranger's name. The page inside a link of our own scheme loses it too.
 */
export function withoutLogin(given: string): string {
  const address = asRead(given);
  const [, link, page, rest = ''] = /^(quorel:\/+open-webview[^/]*\/+)([^/?#]*)(.*)$/is.exec(address) ?? [];
  if (link === undefined || page === undefined) return pageWithoutLogin(address);
  try {
    const inside = decodeURIComponent(page);
    const clean = pageWithoutLogin(inside);
    return clean === inside ? address : link + encodeURIComponent(clean) + rest;
  } catch {
    return address; // No valid encoding, so it names no page.
  }
}

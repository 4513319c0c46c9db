import type { Country } from '../masters/index.ts';
import type { Account } from '../world/account.ts';
import type { World } from '../world/world.ts';
import type { Fields } from './fields.ts';
import type { Reply } from './reply.ts';
import type { Rooms } from './rooms.ts';
import type { Language } from './texts.ts';

/** What every call gets to work with. */
export interface CallRequest {
  country: Country;
  query: Fields;
  body: Fields;
  /** The address under which the client reached this service; pictures are named by it. */
  origin: string;
  /** The address of the web site for this country. */
  siteOrigin: string;
  /** The language in which the member reads messages. */
  language: Language;
  world: World;
  rooms: Rooms;
}

export interface MemberRequest extends CallRequest {
  /** The signed-in member that the token names. */
  me: Account;
}

/** Where a call expects the login token. A token in any other place counts as none. */
export type TokenPlace = 'query' | 'body' | 'query or body' | 'header';

type Method = 'GET' | 'POST' | 'PATCH' | 'PUT' | 'DELETE';

export interface Call {
  method: Method;
  /** The path behind the API base; a part such as ":id" stands for any text and arrives in the query. */
  path: string;
  token: TokenPlace | null;
  answer: (request: MemberRequest) => Reply | Promise<Reply>;
}

/** A call that needs no login. */
export const openCall = (
  method: Method,
  path: string,
  answer: (request: CallRequest) => Reply | Promise<Reply>,
): Call => ({ method, path, token: null, answer });

/** A call of a signed-in member, refused with status 401 without a valid token in its place. */
export const memberCall = (
  method: Method,
  path: string,
  token: TokenPlace,
  answer: (request: MemberRequest) => Reply | Promise<Reply>,
): Call => ({ method, path, token, answer });

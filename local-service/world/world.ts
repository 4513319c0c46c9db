import { randomInt } from 'node:crypto';
import type { Country } from '../masters/index.ts';
import { officialAccount, officialIds } from './official.ts';
import { seedMembers } from '../members/seed.ts';
import type { Sex } from '../members/types.ts';
import { readyMembers } from '../ready-members.ts';
import { accountOf, newAccount } from './account.ts';
import type { Account, Registration } from './account.ts';
import { Appointments } from './appointments.ts';
import { Bonds } from './bonds.ts';
import { Bulletin } from './bulletin.ts';
import { Calls } from './calls.ts';
import { Chats } from './chats.ts';
import type { Deck } from './dailyPickup.ts';
import { Favorites } from './favorites.ts';
import { InstantDates } from './instantDates.ts';
import { Lives } from './lives.ts';
import { Marks } from './marks.ts';
import { Memos } from './memos.ts';
import type { Neighbours } from './neighbours.ts';
import { Posts } from './posts.ts';
import { Purchases } from './purchases.ts';
import { quickReview } from './reviews.ts';
import type { Review } from './reviews.ts';
import { usualSwitches } from './switches.ts';
import type { Switches } from './switches.ts';
import { readToken } from './tokens.ts';

/** A code or link that the real service would have sent to a phone or a mailbox. */
export interface SentCode {
  number: number;
  at: string;
  way: 'sms' | 'call' | 'email';
  to: string;
  country: Country;
  /** The six digits, or the text of a message without a code. */
  code: string;
  purpose: 'registration' | 'change' | 'password';
  memberId: number;
}

/** A registration before its account exists, known to the client by its create token. */
export interface Draft {
  country: Country;
  sex: Sex;
  step1?: Pick<Registration, 'name' | 'birthday' | 'addressId'>;
}

/** What a member told the service about another one. */
interface Report {
  from: number;
  about: number;
  category: number;
  reason: string;
  photos: number;
}

const firstNewId = 900_001;

/** Everything the service knows, in memory, the same at every start. */
export class World {
  readonly accounts = new Map<number, Account>();
  readonly bonds = new Bonds();
  readonly chats = new Chats();
  readonly calls = new Calls();
  readonly lives = new Lives();
  readonly bulletin = new Bulletin();
  readonly reports: Report[] = [];
  readonly appointments = new Appointments();
  /** The answers that a member chose about a date, by "member>partner". */
  readonly feedback = new Map<string, number[]>();
  readonly instantDates = new InstantDates();
  readonly marks = new Marks();
  readonly favorites = new Favorites((keeper) =>
    this.accounts.get(keeper)?.country === 'JP' ? 'お気に入り' : 'Favorit',
  );
  /** The day's pickup of each member who has looked at it. */
  readonly decks = new Map<number, Deck>();
  readonly memos = new Memos();
  /** Photos that members sent to each other, by the path under which they are handed out. */
  readonly sentPhotos = new Map<string, { type: string; bytes: Buffer }>();
  readonly posts = new Posts();
  readonly purchases = new Purchases();
  readonly drafts = new Map<string, Draft>();
  /** Devices of visitors who looked at example members before signing up. */
  readonly devices = new Map<string, { deviceToken: string | null; later: boolean }>();
  readonly sentCodes: SentCode[] = [];
  readonly switches: Switches = usualSwitches();
  review: Review = quickReview();
  /** Tokens issued before this time are refused. */
  tokensFrom = 0;
  /** Nobody meets anybody. */
  isDeserted = false;
  /** Answers what is done to invented members; without it they keep still. */
  neighbours?: Neighbours;
  readonly #timers = new Set<NodeJS.Timeout>();
  #nextId = firstNewId;

  constructor() {
    for (const member of [...readyMembers, ...seedMembers()]) this.accounts.set(member.id, accountOf(member));
    for (const country of ['JP', 'ID'] as const) {
      const model = readyMembers.find((member) => member.country === country)!;
      this.accounts.set(officialIds[country], officialAccount(country, model));
    }
  }

  /** Does something after a while, as long as this world lasts. */
  later(milliseconds: number, work: () => void): void {
    const timer = setTimeout(() => {
      this.#timers.delete(timer);
      work();
    }, milliseconds);
    this.#timers.add(timer);
  }

  /** Nothing happens in a world that another one replaced. */
  end(): void {
    for (const timer of this.#timers) clearTimeout(timer);
    this.#timers.clear();
  }

  account(id: number): Account | undefined {
    return this.accounts.get(id);
  }

  byToken(token: string, country: Country): Account | undefined {
    const read = readToken(token);
    const account = read && this.accounts.get(read.memberId);
    if (!account || account.country !== country || read.issuedAt < this.tokensFrom) return undefined;
    // After a restart the same number may belong to somebody else who signed up since.
    const isOld = account.id >= firstNewId && read.issuedAt < Date.parse(account.createdAt);
    return isOld ? undefined : account;
  }

  /** The confirmed member with this phone number or e-mail address. */
  byContact(contact: string, country: Country): Account | undefined {
    const wanted = contact.toLowerCase();
    if (wanted === '') return undefined;
    for (const account of this.accounts.values()) {
      if (account.country !== country || !account.confirmed) continue;
      if (account.phone === wanted || account.email.toLowerCase() === wanted) return account;
    }
    return undefined;
  }

  register(registration: Registration): Account {
    const account = newAccount(this.#nextId++, registration, new Date());
    this.accounts.set(account.id, account);
    return account;
  }

  sendCode(account: Account, way: SentCode['way'], to: string, purpose: SentCode['purpose']): SentCode {
    const sent: SentCode = {
      number: this.sentCodes.length + 1,
      at: new Date().toISOString(),
      way,
      to,
      country: account.country,
      code: String(randomInt(100_000, 1_000_000)),
      purpose,
      memberId: account.id,
    };
    this.sentCodes.push(sent);
    return sent;
  }

  /** The code that counts for a member: the last one sent. */
  lastCode(account: Account): string | undefined {
    return this.sentCodes.findLast((sent) => sent.memberId === account.id && sent.purpose !== 'password')
      ?.code;
  }
}

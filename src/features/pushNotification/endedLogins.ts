/**
 * Logins that have ended while the service may still send their member's messages to this phone. They are kept for nothing
 * but to tell it otherwise, and only until it has answered: among the phone's secrets, since they may be good for more.
 */
import type { Country } from '@/api/servers';
import { crashReports } from '@/platform/crashReports/crashReports';
import { secrets } from '@/platform/secrets/secrets';
import { inTime } from '@/workflow/inTime';

export interface EndedLogin {
  token: string;
  /** Whose service knows it. */
  country: NonNullable<Country>;
}

const key = 'endedLogins';

async function read(): Promise<EndedLogin[]> {
  try {
    return JSON.parse((await inTime(secrets.get(key))) ?? '[]') as EndedLogin[];
  } catch {
    return []; // The error may quote what it can't read.
  }
}

/** Those of earlier runs among them. A phone that can't keep them has them for this run. */
export function endedLogins() {
  let logins = read();
  let written = Promise.resolve();

  const write = async () => {
    const left = await logins;
    await inTime(left.length > 0 ? secrets.set(key, JSON.stringify(left)) : secrets.remove(key));
  };
  const change = (edit: (former: EndedLogin[]) => EndedLogin[]) => {
    logins = logins.then(edit);
    written = written.then(write).catch((error: unknown) => crashReports.report(error));
  };

  return {
    all: () => logins,
    add: (login: EndedLogin) =>
      change((former) => [...former.filter(({ token }) => token !== login.token), login]),
    /** The very one: a later login with the same token may have ended meanwhile. */
    forget: (login: EndedLogin) => change((former) => former.filter((one) => one !== login)),
  };
}

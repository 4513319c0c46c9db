import { permissionsIn } from './permissions.ts';

interface Service {
  /** The class without its package, which libraries may leave out. */
  name: string;
  /** What it goes on using while the client isn't in front. */
  uses: string[];
}

const servicesIn = (manifest: string): Service[] =>
  [...manifest.matchAll(/<service\b[^>]*>/g)].map(([entry]) => ({
    name: /android:name="(?:[^"]*\.)?(\w+)"/.exec(entry)?.[1] ?? '',
    uses: /foregroundServiceType="([^"]+)"/.exec(entry)?.[1]?.split('|') ?? [],
  }));

const permissionFor = (use: string) =>
  `FOREGROUND_SERVICE_${use.replace(/[A-Z]/g, (letter) => `_${letter}`).toUpperCase()}`;

/** What would let Android end the client when one of its services begins. `libraries` are the manifests that bring them. */
export function serviceFaults(manifest: string, libraries: readonly string[]): string[] {
  const { asked } = permissionsIn(manifest);
  const brought = new Set(libraries.flatMap(servicesIn).map(({ name }) => name));
  return servicesIn(manifest).flatMap(({ name, uses }) => [
    ...(brought.has(name) ? [] : [`names the service ${name}, which no library brings`]),
    ...uses
      .map(permissionFor)
      .filter((permission) => !asked.includes(permission))
      .map((permission) => `lets ${name} begin without ${permission}`),
  ]);
}

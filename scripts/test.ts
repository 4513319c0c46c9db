/*
 * Runs the project's checks as child processes and adds their results to one total, which decides
 * the exit code. Each check brings its work and, where it can, a way to read single test counts
 * from what the work left behind. The type checks, linters and format check run first, side by
 * side, then the two test suites; the journeys run alongside from the start unless "quick" is
 * given. The unit tests pass their results through a report in a scratch folder, which must
 * outlive them.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { availableParallelism, tmpdir } from 'node:os';
import { join, relative } from 'node:path';
import { stripVTControlCharacters } from 'node:util';

import { type Outcome, run } from './lib/processes.ts';
import { Advice, main, root } from './lib/project.ts';

interface Count {
  passed: number;
  failed: number;
}

/**
 * `count` and `remark` are called only after `work` has ended, so they may read files that it
 * wrote.
 */
interface Check {
  name: string;
  work: () => Promise<Outcome>;
  /** How many single tests the check holds; without it the check counts as one. */
  count?: (outcome: Outcome) => Count | undefined;
  /** What has to be told of a check that ended well. */
  remark?: (outcome: Outcome) => string;
}

const scratch = mkdtempSync(join(tmpdir(), 'quorel-test-'));
const total: Count = { passed: 0, failed: 0 };
const failures: string[] = [];

/**
 * Doesn't throw for a check that ends badly, but notes it in `total` and `failures`, so the others
 * run on. Their order in the output is that in which they end.
 */
async function check({ name, work, count, remark }: Check): Promise<void> {
  const outcome = await work();
  const { code, output, seconds } = outcome;
  // Without figures a good end counts as one passed. A bad one starts at 0 and 0 here, and the
  // next step makes it one failed.
  const counted = count?.(outcome) ?? { passed: code === 0 ? 1 : 0, failed: 0 };
  // A check that ends badly without naming a failed test has failed itself.
  if (code !== 0 && counted.failed === 0) counted.failed = 1;
  total.passed += counted.passed;
  total.failed += counted.failed;
  const figures = count ? `: ${counted.passed} passed, ${counted.failed} failed` : '';
  console.log(`${code === 0 ? '✓' : '✗'} ${name}${figures} (${seconds.toFixed(1)} s)`);
  if (code === 0 && remark?.(outcome)) console.log(remark(outcome).replace(/^/gm, '  '));
  if (code !== 0) {
    console.log(output.trimEnd().replace(/^/gm, '  '));
    failures.push(name);
  }
}

const command = (name: string, program: string, ...args: string[]): Check => ({
  name,
  work: () => run(program, args),
});

const readings: Check[] = [
  command('types, phones', 'tsc', '--noEmit'),
  command('types, browser', 'tsc', '--noEmit', '-p', 'tsconfig.web.json'),
  command('types, local service', 'tsc', '-p', 'local-service'),
  command('types, tools', 'tsc', '-p', 'scripts'),
  command('lint, phones', 'oxlint', '--tsconfig', 'tsconfig.json'),
  command('lint, browser', 'oxlint', '--tsconfig', 'tsconfig.web.json'),
  command('format', 'prettier', '--check', '--cache', '--log-level=warn', '.'),
];

const unitReport = join(scratch, 'unit.json');
const unitTests: Check = {
  name: 'unit tests',
  work: async () => {
    // Half the cores, but at least one, as other checks run at the same time: 8 cores give 4
    // workers, a single one gives 1.
    const workers = Math.max(1, Math.floor(availableParallelism() / 2));
    const outcome = await run('jest', [
      '--silent',
      `--maxWorkers=${workers}`,
      '--json',
      `--outputFile=${unitReport}`,
    ]);
    // The report's messages take the place of the raw output. If Jest wrote no report, the raw
    // output stays, as it is then all there is to explain the failure.
    const messages = readUnitReport()?.testResults.map(({ message }) => message.trim());
    return messages ? { ...outcome, output: messages.filter(Boolean).join('\n\n') } : outcome;
  },
  // A suite that could not run has no failed tests of its own and is added here: 1 failed test and
  // 2 such suites make 3 failed.
  count: () => {
    const report = readUnitReport();
    return (
      report && {
        passed: report.numPassedTests,
        failed: report.numFailedTests + report.numRuntimeErrorTestSuites,
      }
    );
  },
  // Tests that needed a second try, and why.
  remark: () =>
    (readUnitReport()?.testResults ?? [])
      .flatMap(({ name, assertionResults }) =>
        assertionResults
          .filter(({ retryMessages }) => retryMessages.length > 0)
          .map(({ fullName, retryMessages }) =>
            [`✗ ${fullName} (${relative(root, name)}), then passed`, ...retryMessages].join('\n').trimEnd(),
          ),
      )
      .join('\n'),
};

/**
 * Only the fields of Jest's JSON report that are read here; the cast in `readUnitReport` doesn't
 * check them.
 */
interface UnitReport {
  numPassedTests: number;
  numFailedTests: number;
  numRuntimeErrorTestSuites: number;
  testResults: {
    name: string;
    message: string;
    assertionResults: { fullName: string; retryMessages: string[] }[];
  }[];
}

/**
 * Gives undefined when there is no report, for instance because Jest ended before writing it.
 * `count` then yields nothing and the check counts as one.
 */
function readUnitReport(): UnitReport | undefined {
  return existsSync(unitReport) ? (JSON.parse(readFileSync(unitReport, 'utf8')) as UnitReport) : undefined;
}

const nodeTestFiles = ['local-service', 'plugins', 'scripts'].map((folder) => `${folder}/**/*.test.ts`);
const nodeTests: Check = {
  name: 'local service and tools',
  // What a failed test leaves open must not keep everybody waiting.
  work: () => run('node', ['--test', '--test-force-exit', '--test-timeout=300000', ...nodeTestFiles]),
  count: ({ output }) => {
    // With FORCE_COLOR, figures come coloured.
    const plain = stripVTControlCharacters(output);
    // Finds a summary line such as "ℹ pass 12", or "# pass 12" in the other form. A missing line
    // gives 0; if the run failed as well, `check` still counts one failure.
    const figure = (name: string) =>
      Number(new RegExp(`^(?:#|ℹ) ${name} (\\d+)$`, 'm').exec(plain)?.[1] ?? 0);
    // Cancelled tests, such as those cut off by the timeout, count as failed.
    return { passed: figure('pass'), failed: figure('fail') + figure('cancelled') };
  },
};

const journeys: Check = {
  name: 'journeys',
  work: () => run('node', ['e2e/run.ts', '--last-picture-only']),
  count: ({ output }) => {
    // Expects a line of its own such as "12 passed, 1 failed". Without it the whole run counts as
    // one check.
    const match = /^(\d+) passed, (\d+) failed$/m.exec(output);
    return match ? { passed: Number(match[1]), failed: Number(match[2]) } : undefined;
  },
  // Journeys that needed a second try, and why.
  remark: ({ output }) => (output.match(/^✗ .*\n(?: {4}.*\n)*/gm) ?? []).join('').trimEnd(),
};

main(async () => {
  const words = process.argv.slice(2);
  // Any word but "quick" stops here, before a check has started.
  if (words.some((word) => word !== 'quick'))
    throw new Advice('"npm test" checks everything, "npm test -- quick" all but the journeys.');
  // The journeys take longest and begin by building the client, while the rest keeps the other cores busy.
  const longest = words.length === 0 && check(journeys);
  // `longest` is already running at this point, or is false with "quick", which `Promise.all`
  // passes through.
  await Promise.all(readings.map(check));
  await Promise.all([check(unitTests), check(nodeTests), longest]);
  // Not earlier: the unit tests' count and remark read their report from this folder.
  rmSync(scratch, { recursive: true });
  if (failures.length > 0) console.log(`\nFailed: ${failures.join('; ')}`);
  console.log(`${total.passed} passed, ${total.failed} failed`);
  // Follows the total rather than `failures`, so a failed test counts even if its process ended
  // with 0.
  return total.failed > 0 ? 1 : 0;
});

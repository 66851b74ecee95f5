import { spawnSync } from 'node:child_process';

/** Runs a command in the project's folder and shows what it prints. A failure ends the script. */
export function run(command: string) {
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
}

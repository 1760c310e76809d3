import { spawnSync } from 'node:child_process';
import { expect, test } from 'vitest';
import { projectFolder } from './bundles/paths.ts';

/** What the command says when it runs under that version of Node. */
function prepareUnder(version: string): { status: number | null; stderr: string } {
  const pretend = `Object.defineProperty(process, 'versions', { value: { node: '${version}' } })`;
  const code = `${pretend}; require('./tools/prepare.cjs')`;
  return spawnSync(process.execPath, ['-e', code], { cwd: projectFolder, encoding: 'utf8' });
}

test.each(['12.22.12', '20.18.3', '21.7.0', '22.11.0', '23.9.0'])('Node %s is told that it will not do', version => {
  const { status, stderr } = prepareUnder(version);
  expect(status).toBe(1);
  expect(stderr).toContain(`This is Node ${version}`);
});

test.each(['20.19.0', '22.12.0', '24.0.0', '25.1.0'])('Node %s will do', version => {
  expect(prepareUnder(version)).toMatchObject({ status: 0, stderr: '' });
});

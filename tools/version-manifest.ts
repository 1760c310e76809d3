/**
 * Writes what apps need to update themselves to this build: its version, its files with their digests, and, with the
 * private key that the setting UPDATE_SIGNING_KEY names, a signature. The whole folder is then put on the server.
 */
import { createHash, createSign } from 'node:crypto';
import { readdir, readFile, writeFile } from 'node:fs/promises';
import { join, relative, resolve, sep } from 'node:path';
import { loadEnv, type Plugin } from 'vite';
import { isSafeName, isVersion, MANIFEST, type Manifest, SIGNATURE, VERSION } from '#libs/hot-update/manifest';

export async function writeManifest(folder: string, version: string, signingKey?: string): Promise<void> {
  if (!isVersion(version)) throw new Error(`VITE_CLIENT_VERSION is no version, such as 1.0.0.22: ${version}`);
  const assets: Manifest['assets'] = {};
  const own = [MANIFEST, VERSION, SIGNATURE];
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  for (const entry of entries.filter(entry => entry.isFile())) {
    const path = join(entry.parentPath, entry.name);
    const name = relative(folder, path).split(sep).join('/');
    if (own.includes(name)) continue;
    if (!isSafeName(name)) throw new Error(`Apps refuse to update a file of this name: ${name}`);
    const content = await readFile(path);
    assets[name] = { size: content.length, sha256: createHash('sha256').update(content).digest('hex') };
  }
  const text = JSON.stringify({ version, assets });
  await writeFile(join(folder, MANIFEST), text);
  await writeFile(join(folder, VERSION), JSON.stringify({ version }));
  if (!signingKey) return;
  const signature = createSign('sha256')
    .update(text)
    .sign(await readFile(signingKey), 'base64');
  await writeFile(join(folder, SIGNATURE), signature);
}

/** For builds with a version. */
export function versionManifest(): Plugin {
  let folder = '';
  let version: string | undefined;
  let signingKey: string | undefined;
  return {
    name: 'version-manifest',
    apply: 'build',
    configResolved({ root, build, env, mode, envDir }) {
      folder = resolve(root, build.outDir);
      version = env.VITE_CLIENT_VERSION;
      // Without the prefix of what the game itself may know.
      signingKey = loadEnv(mode, envDir || root, 'UPDATE_').UPDATE_SIGNING_KEY;
    },
    closeBundle: {
      order: 'post',
      async handler() {
        if (version) await writeManifest(folder, version, signingKey);
      },
    },
  };
}

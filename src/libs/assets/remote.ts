/** Files by address, and sprite sheets that lie on a server as a property list beside their picture. */
import { parse } from 'fast-plist';
import { DataAsset } from '#engine/assets/asset';
import { SpriteFrame } from '#engine/assets/sprite-frame';
import { HttpManager, type HttpRequest } from '../net/http-manager.ts';
import { type Atlas, buildAtlas, type Sheet } from './atlas.ts';

export type LoaderOptions = Partial<HttpRequest>;

const parsers: Record<string, (text: string) => unknown> = { json: JSON.parse, plist: parse };

const fetchText = (url: string, option: LoaderOptions): Promise<string> =>
  new Promise((success, fail) => HttpManager.instance.request({ method: 'GET', ...option, url, success, fail }));

/** What the address ends in tells the kind: JSON and property lists give their content, all others are pictures. */
export async function loadRemote({
  url,
  option = {},
}: {
  url: string;
  option?: LoaderOptions;
}): Promise<SpriteFrame | DataAsset> {
  const ending = /\.(\w+)(?:[?#].*)?$/.exec(url)?.[1]?.toLowerCase() ?? '';
  const parser = parsers[ending];
  return parser ? new DataAsset(url, parser(await fetchText(url, option))) : SpriteFrame.fromUrl(url);
}

const atlases = new Map<string, Atlas>();

/** The sheet's picture lies in the folder of the list. */
export async function loadRemotePlist(url: string): Promise<Atlas> {
  const known = atlases.get(url);
  if (known) return known;
  const { json } = (await loadRemote({ url })) as DataAsset;
  const sheet = json as Sheet;
  const { realTextureFileName, textureFileName } = sheet.metadata;
  const folder = url.slice(0, url.lastIndexOf('/'));
  const picture = await loadRemote({ url: `${folder}/${realTextureFileName || textureFileName}` });
  const atlas = buildAtlas(sheet, (picture as SpriteFrame).texture.source);
  atlases.set(url, atlas);
  return atlas;
}

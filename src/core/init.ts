/** The one object through which screens and levels reach every service of the game. */
import { log } from '#engine/log';
import { G_Audio } from './audio.ts';
import { G_ConfigData } from './config/config-data.ts';
import { G_Event } from './event.ts';
import { isExpert } from './expert.ts';
import { G_Fun } from './fun/index.ts';
import { G_Platform } from './platform/index.ts';
import { G_Playinfo } from './player/playinfo.ts';
import { Port, viewType } from './port.ts';
import { G_Res } from './res.ts';
import { G_Time } from './time.ts';
import { screenManager, UIView, View, type ViewMsg } from './view/index.ts';

export const G = {
  isExpert,
  View,
  UIView,
  playinfo: G_Playinfo,
  configData: G_ConfigData,
  Fun: G_Fun,
  event: G_Event,
  time: G_Time,
  audio: G_Audio,
  res: G_Res,
  Port,
  viewType,
  pf: G_Platform,
  log,
  clog: log,

  /** Here from the moment the Main scene has loaded. */
  get viewMsg(): ViewMsg {
    return screenManager()!;
  },

  /** Starts the services, once, before any of them is used. */
  Init(): void {
    G_Platform.init();
    G_Res.init();
    G_Audio.init();
    G_Time.init();
    G_Playinfo.init();
  },
};

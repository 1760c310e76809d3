/** What every host's adapter offers alike. */
import { isObject } from '#libs/utils/type-util';
import { setSubscribe } from '../core.ts';
import type { Rksdk } from '../rksdk.ts';

export const commonFunctions = (sdk: Rksdk) => {
  const sender =
    (type: string) =>
    (eventId: string, payload?: unknown): void =>
      sdk.tj.reportData(type, eventId, payload);

  /** Also takes one record that holds its own event id. */
  const recordSender =
    (type: string) =>
    (event: unknown, ...payload: unknown[]): void => {
      const ofRecord = !payload.length && isObject(event);
      sdk.tj.reportData(type, String(ofRecord ? event.eventid : event), ofRecord ? event : payload[0]);
    };

  return {
    tjSendCustomEvent(eventId: string, payload?: unknown): void {
      sdk.tj.reportData('custom', eventId, payload);
      sdk.track.event(eventId, payload);
    },
    tjSendShowEvent: recordSender('pushShow'),
    tjSendClickEvent: recordSender('pushClick'),
    tjSendVideoShowEvent: (payload: unknown): void => sdk.tj.reportData('adTrack', 'showVideo', payload),
    tjSendLevelEvent: sender('level'),
    tjSendAccountEvent: sender('acount'),
    tjSendShareEvent: sender('share'),
    tjSendTrackingEvent: sender('tracking'),
    initOpenid(): void {},
    setSubscribe: (templateId: unknown, noticeTime: unknown): void => setSubscribe(sdk, templateId, noticeTime),
  };
};

export type CommonFunctions = ReturnType<typeof commonFunctions>;

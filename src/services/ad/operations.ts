/*
 * Lists, for the ad operations, how each platform carries them out: a Java method, an iOS
 * selector, a fixed reply or a call to the publisher SDK. The ad manager calls through this table
 * and keeps the listeners itself. The two opening operations share one description of the later
 * answer, and its field names, in their order, are also what the manager uses to name the parts of
 * the shell's text. Reordering those names would therefore change how answers are read.
 */
import { gives, java, logged, type Operations, passing, raises, says, selector } from '../pattern/operations.ts';
import { type AnswerListener, exactly, type Reply } from '../pattern/replies.ts';

/** Whether the video was watched to its end (or the interstitial shown), and what the platform tells about it. */
export type Outcome = [watched: boolean, details: Record<string, unknown>];
/**
 * The second argument differs by platform: the SDK's record and refusals carry `adResult`, a
 * native shell's answer carries the named text fields.
 */
export type AdListener = AnswerListener<Outcome>;

export interface ADInterface {
  /** False when the opening was refused, so that no answer will come. */
  openAd(position: string, listener?: AdListener): boolean | void;
  /**
   * Only an exact `false` is a refusal; no result, as from the Java methods ending in V, leaves
   * the listener waiting for the callback.
   */
  openYsAd(
    position: string,
    width: number,
    height: number,
    x: number,
    y: number,
    listener?: AdListener,
  ): boolean | void;
  closeAd(position: string): void;
  isAdReady(position: string): boolean;
  isAdBeOpenInLevel(position: string, level: number): boolean;
  /**
   * The pc and web entries return one fixed text whatever `name` is, so a caller there gets no
   * real parameter.
   */
  getAdPositionParam(position: string, name: string): string;
  isAdTypeExist(type: string): boolean;
  getVideoLimitOpenNum(): number;
  setHideAdFlag(flag: boolean): void;
  getHideAdFlag(): boolean;
}

/**
 * The arguments for the shell without the listener, size before place, as the Java method takes
 * them.
 */
type Frame = [position: string, width: number, height: number, x: number, y: number];

/** The publisher SDK sends a JSON text in place of the fields. */
const answer: Reply = {
  by: {
    name: 'VideoCallBack',
    takes: {
      positionName: 'value',
      result: 'status',
      ecpm: 'value',
      sid: 'value',
      agentName: 'value',
      openType: 'value',
      tradeId: 'value',
    },
    joined: true,
  },
  success: exactly('true'),
};
/** Fields of the shell's answer, in their order. */
export const shellFields = Object.keys(answer.by.takes);

/**
 * Operations with an `answer` are replied to later through `VideoCallBack`; the others have only
 * their return value. On pc both openings return false, so the manager answers their listeners at
 * once as refused.
 */
export const adOperations: Operations<ADInterface> = {
  openAd: {
    android: logged('openAd', java('openAd', '(T)V')),
    ios: selector('OpenAd:'),
    pc: says('openAd', false),
    // `rksdk` is looked up at the call, so the table can be built before the SDK exists. The
    // result must be returned, since a false from the SDK is what makes the manager answer a
    // refused request.
    web: position => rksdk.adManager.openAd(position),
    answer,
  },
  openYsAd: {
    android: logged(
      'OpenYsAd',
      passing((...frame: Frame) => [...frame, 1], java('openYsAd', '(TIIIII)V')),
    ),
    ios: selector('OpenYsAd:width:height:x:y:'),
    pc: says('OpenYsAd', false),
    web: says('OpenYsAd 暂不能使用', false),
    answer,
  },
  closeAd: {
    android: logged('CloseAd', java('closeAd', '(T)V')),
    ios: selector('CloseAd:'),
    pc: says('CloseAd'),
    web: position => rksdk.adManager.closeAd(position),
  },
  isAdReady: {
    android: java('isAdReady', '(T)Z'),
    ios: selector('IsAdReady:'),
    pc: gives(true),
    web: position => rksdk.adManager.isAdReady(position),
  },
  isAdBeOpenInLevel: {
    android: logged('IsAdBeOpenInLevel', java('isAdBeOpenInLevel', '(TI)Z')),
    ios: selector('IsAdBeOpenInLevel:level:'),
    pc: says('IsAdBeOpenInLevel', true),
    web: (position, level) => rksdk.adManager.isAdBeOpenInLevel(position, level),
  },
  getAdPositionParam: {
    android: logged('GetAdPositionParam', java('getAdPositionParam', '(TT)T')),
    ios: selector('GetAdPositionParam:param:'),
    pc: says('GetAdPositionParam', 'getAdPositionParam succeed'),
    web: says('GetAdPositionParam 暂不能使用', 'getAdPositionParam succeed'),
  },
  isAdTypeExist: {
    android: logged('IsAdTypeExist', java('isAdTypeExist', '(T)Z')),
    ios: selector('IsAdTypeExist:'),
    pc: says('IsAdTypeExist', true),
    web: says('IsAdTypeExist 暂不能使用', true),
  },
  getVideoLimitOpenNum: {
    android: logged('GetVideoLimitOpenNum', java('getVideoLimitOpenNum', '()I')),
    ios: selector('GetVideoLimitOpenNum'),
    pc: says('GetVideoLimitOpenNum', -1),
    web: says('GetVideoLimitOpenNum 暂不能使用', -1),
  },
  setHideAdFlag: {
    android: java('setHideAdFlag', '(I)V'),
    ios: raises,
    pc: gives(),
    web: says('setHideAdFlag 暂不能使用'),
  },
  getHideAdFlag: {
    android: () => java('getHideAdFlag', '()I')() === 1,
    ios: raises,
    pc: gives(false),
    web: says('getHideAdFlag 暂不能使用', false),
  },
};

import type { Reply, Request, Socket, SocketListeners, UnderWay } from '../device.ts';
import { host, type Task } from './api.ts';

export const aborted = (): Error => Object.assign(new Error('Broken off'), { name: 'AbortError' });

export function request({ url, method, headers, body, binary, isFresh }: Request): UnderWay<Reply> {
  let task: Task | undefined;
  let abort = () => {};
  const result = new Promise<Reply>((resolve, reject) => {
    abort = () => {
      task?.abort();
      reject(aborted());
    };
    task = host.request({
      url,
      method,
      header: { ...headers, ...(isFresh && { 'Cache-Control': 'no-store' }) },
      data: body,
      dataType: 'text',
      responseType: binary ? 'arraybuffer' : 'text',
      success: ({ statusCode, data }) => resolve({ status: statusCode, content: data }),
      fail: ({ errMsg }) => reject(new Error(errMsg)),
    });
  });
  return { result, abort };
}

export function openSocket(url: string, { opened, received, closed, failed }: SocketListeners): Socket {
  const task = host.connectSocket({ url });
  let isOpen = false;
  const setOpen = (isNow: boolean, tell: () => void) => () => {
    isOpen = isNow;
    tell();
  };
  task.onOpen(setOpen(true, opened));
  task.onMessage(({ data }) => received(String(data)));
  task.onClose(setOpen(false, closed));
  task.onError(setOpen(false, failed));
  return {
    get isOpen() {
      return isOpen;
    },
    send: data => task.send({ data }),
    close: () => task.close({}),
  };
}

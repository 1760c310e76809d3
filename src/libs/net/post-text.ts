import { exchange } from './transport.ts';

const TIMEOUT = 10_000;
const FORM = 'application/x-www-form-urlencoded';

/** Posts a text, as a form unless told otherwise. Null for everything but a text that came with success. */
export async function postText(url: string, body: string, contentType = FORM): Promise<string | null> {
  const headers = { 'Content-Type': contentType };
  try {
    const { status, content } = await exchange({ url, method: 'POST', headers, body, timeout: TIMEOUT });
    const isSuccess = status >= 200 && status <= 207;
    return isSuccess && typeof content === 'string' && content !== '' ? content : null;
  } catch {
    return null;
  }
}

import { base64ToText, textToBase64 } from '#libs/utils/base64';
import { md5Hex } from '#libs/utils/crypto-util';

/** Text helpers that travel with the service registry. */
export const Utils = {
  base64_encode: textToBase64,
  /** Throws on a text that is no Base64 of UTF-8. */
  base64_decode: base64ToText,
  md5: md5Hex,
};

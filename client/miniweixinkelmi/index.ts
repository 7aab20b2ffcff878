import { md5 } from '@noble/hashes/legacy.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { KvorSdk } from './KvorSdk';

/* The entry of the bundle "miniweixinkelmi": one publisher's services for his mini-game. */

globalThis.miniwxkvorobjsdk = KvorSdk;
globalThis.miniwxkvorobjMd5 = { hexMD5: (text) => bytesToHex(md5(utf8ToBytes(text))) };

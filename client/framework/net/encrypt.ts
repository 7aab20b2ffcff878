import { cbc } from '@noble/ciphers/aes.js';
import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/ciphers/utils.js';

/** AES in CBC mode, as the server undoes it: both the text and its cipher travel as hex letters. */
export function encrypt(bytes: Uint8Array, key: string, iv: string): Uint8Array {
    const cipher = cbc(hexToBytes(key), hexToBytes(iv)).encrypt(utf8ToBytes(bytesToHex(bytes)));
    return utf8ToBytes(bytesToHex(cipher));
}

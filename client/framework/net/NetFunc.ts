/**
 * Converts through one shared decoder and encoder; malformed bytes become U+FFFD instead of
 * throwing.
 */
const decoder = new TextDecoder();
const encoder = new TextEncoder();

/** Texts and their UTF-8 bytes. */
export const NetFunc = {
    utf8ArrayToStr: (bytes: Uint8Array): string => decoder.decode(bytes),
    TextEncoder_encode: (text: string): Uint8Array => encoder.encode(text),
};

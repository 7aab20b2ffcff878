/** The words that layouts use for the game's look. */

export { icon } from '#content/art/icon';

export const colors = {
    white: 0xf2eee6,
    text: 0xd9d6ce,
    quiet: 0xb4bcc4,
    dim: 0x8d949c,
    dark: 0x1b1f23,
    amber: 0xf5b64a,
    gold: 0xffd76e,
    green: 0x8fd16a,
    cyan: 0x6fd3e8,
    blue: 0x74b4f0,
    red: 0xf0705c,
    白: 0xc9ced4,
    绿: 0x86cf77,
    蓝: 0x74b4f0,
    紫: 0xc08cf0,
    橙: 0xf7a945,
    红: 0xf5695a,
} satisfies Record<string, number>;

/** Each size costs picture memory on the phone; there are no others. On the smallest phones 24 is 11 pixels. */
export const textSizes = [24, 28, 32, 36, 44] as const;

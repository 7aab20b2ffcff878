import { int, list, optional, picture, table, text } from '#tools/ref/table';

/** Languages of the game. */
export default table({
    key: ['key'],
    columns: {
        key: text,
        name: text,
        area: text,
        enable: int,
        kefuFlag: text,
        language: text,
        playerNameLength: list(int),
        sdkSwitchFlag: text,
        testWord: text,
        nameIcon: picture,
        iosUrl: optional(text),
        testIosUrl: optional(text),
        testUrl: optional(text),
        url: optional(text),
    },
    rows: {},
});

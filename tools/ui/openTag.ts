/** A tag that the kit doesn't know: "[colour=#ffffff]", "[/b]". */
const STRANGE = /\[(?:\/(?!color\])[a-z]+|(?!color=)[a-z]+=(?:#|\$?\{)[^\]]*)\]/i;

/** What players would read as it stands. */
export function strangeTag(text: string): string | undefined {
    const [tag] = STRANGE.exec(text) ?? [];
    return tag && `there is no tag ${tag}`;
}

/** What begins in a text that the game shows and never ends: players would read the tag. */
export function openTag(text: string): string | undefined {
    const count = (part: string): number => text.split(part).length - 1;
    if (count('[color=') !== count('[/color]')) return `a colour isn't closed in "${text}"`;
    if (count('<a href=') !== count('</a>')) return `a link isn't closed in "${text}"`;
    return strangeTag(text);
}

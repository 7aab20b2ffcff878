/** What begins in a text that the game shows and never ends: players would read the tag. */
export function openTag(text: string): string | undefined {
    const count = (part: string): number => text.split(part).length - 1;
    if (count('[color=') !== count('[/color]')) return `a colour isn't closed in "${text}"`;
    return count('<a href=') === count('</a>') ? undefined : `a link isn't closed in "${text}"`;
}

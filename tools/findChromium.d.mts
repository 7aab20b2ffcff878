/** The browser for tests: what `CHROMIUM` names, or the first of its kind on the path. */
export function findChromium(): string | undefined;

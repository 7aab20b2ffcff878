import { Fragment, jsx } from './jsx-runtime';

export { Fragment };
export type { JSX } from './jsx-runtime';

/** What development builds call: it also gets told where the element stands. */
export const jsxDEV = (
    type: any,
    attributes: any,
    key: unknown,
    _several: boolean,
    source?: { lineNumber: number },
): unknown => jsx(type, attributes, key, source?.lineNumber);

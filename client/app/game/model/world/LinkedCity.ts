import { ScriptObject } from '#framework/base/ScriptObject';

/** One leg of a way: from a city to the next one. */
export class LinkedCity extends ScriptObject {
    static override readonly __cname = 'LinkedCity';

    constructor(
        readonly fromCityId: number,
        readonly toCityId: number,
        /** In pixels of the map. */
        readonly length: number,
    ) {
        super();
    }
}

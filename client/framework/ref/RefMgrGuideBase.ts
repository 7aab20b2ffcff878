import { RefMgrBase } from './RefMgrBase';
import type { RefUtil } from './RefUtil';

/** A table of the tutorial. They share one file, which the list of merged files doesn't name. */
export class RefMgrGuideBase<Row extends object> extends RefMgrBase<Row> {
    constructor(util: RefUtil, table: string) {
        super(util, table);
        util.tmMergeRef.set(table, 'guideAll');
    }
}

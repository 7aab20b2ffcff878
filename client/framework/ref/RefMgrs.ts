import { RefMgrBase } from './RefMgrBase';
import type { RefUtil } from './RefUtil';

/** The managers of all tables, each made when it is first asked for. `Rows` says what stands in each table. */
export class RefMgrs<Rows extends { [Name in keyof Rows]: object }> {
    private readonly mgrs = new Map<keyof Rows, RefMgrBase<any>>();

    constructor(protected readonly util: RefUtil) {}

    protected mgr<Name extends keyof Rows & string>(
        name: Name,
        type: new (util: RefUtil, table: string) => RefMgrBase<Rows[Name]> = RefMgrBase,
    ): RefMgrBase<Rows[Name]> {
        let mgr = this.mgrs.get(name);
        if (!mgr) this.mgrs.set(name, (mgr = new type(this.util, name)));
        return mgr;
    }
}

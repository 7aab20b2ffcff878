import { CacheMgrGen } from '#app/generated/netProto/CacheMgrGen';
import type { Key } from '#framework/cache/GameCacheMgr';
import type { CmdAwake, CmdItem, CmdRole } from '#protobuf/messages';

const isOwned = ({ number }: CmdItem | CmdAwake): boolean => number > 0;

/** The server's records. Of items and awakenings that are used up, the server may leave a record with nothing in it. */
export class CacheMgr extends CacheMgrGen {
    static override readonly __cname: string = 'CacheMgr';
    static readonly instance = new CacheMgr();

    /** Changes the player's role ahead of the server, which is sure to follow. Whoever follows the record hears of it now. */
    foreseeRole(values: Partial<CmdRole>): void {
        const role = this.cacheDictionary.get('CmdRole')!;
        this.apply([{ type: 'CmdRole', steps: [() => role.set('', { ...values })] }]);
    }

    override getCmdItem(resId: Key): CmdItem | undefined {
        const item = super.getCmdItem(resId);
        return item && isOwned(item) ? item : undefined;
    }

    /** `getTlCmdItem` also lists those that are used up. */
    getTlCmdItemNew(): CmdItem[] {
        return this.getTlCmdItem().filter(isOwned);
    }

    override getTlCmdAwake(): CmdAwake[] {
        return super.getTlCmdAwake().filter(isOwned);
    }
}

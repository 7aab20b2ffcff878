import { type Address, laidOut, type LaidOut, opener, type Opener } from '#framework/layer/laidOut';
import type { UIProxy } from '#framework/layer/UIProxy';
import type { CmdEquip } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

/** What can be done with a piece; the forge's screen says here with which. */
export abstract class EquipTabProxy extends GameTabProxy<any> {
    static override readonly __cname: string = 'EquipTabProxy';
    commonId = 0;

    static override of<V extends GameTab<any>>(name: string, View: new () => V): Opener<EquipTabProxy, V> {
        return opener(this, name, View);
    }

    abstract override getUIClass(): new () => EquipTab;

    show(commonId: number): void {
        this.commonId = commonId;
        this.ui?.show();
    }
}

/** The view of such an operation. It is drawn for another piece, and when what the player has changes. */
export abstract class EquipTab<Layout = any> extends GameTab<any, Layout> {
    static override readonly __cname: string = 'EquipTab';
    declare proxy: EquipTabProxy;

    static override of<A extends Address>(layout: A): LaidOut<abstract new () => EquipTab<A>> {
        return laidOut(this, layout);
    }

    protected get commonId(): number {
        return this.proxy.commonId;
    }
    /** Nothing as long as the piece has never been touched. */
    protected get equip(): CmdEquip | undefined {
        return DI.CacheMgr.getCmdEquip(this.commonId);
    }
    /** The screen, for panels. */
    protected get host(): UIProxy {
        return this.proxy.parent as UIProxy;
    }

    override init(): void {
        followRecords(this, ['CmdItem', 'CmdRole'], this.show);
    }
    override enter(): void {
        this.show();
    }

    show(): void {
        this.com.visible = !!this.commonId;
        if (this.commonId) this.updateView();
    }
    protected abstract updateView(): void;
}

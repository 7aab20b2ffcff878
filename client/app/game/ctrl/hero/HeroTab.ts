import type { CacheType } from '#framework/cache/GameCache';
import { type Address, laidOut, type LaidOut, opener, type Opener } from '#framework/layer/laidOut';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { followRecords } from '#app/game/uiBase/followRecords';
import { GameTab } from '#app/game/uiBase/GameTab';
import { GameTabProxy } from '#app/game/uiBase/GameTabProxy';

/** A page of the hero's screen, which says here whose page it is. */
export abstract class HeroTabProxy extends GameTabProxy<any> {
    static override readonly __cname: string = 'HeroTabProxy';
    heroId = 0;

    static override of<V extends GameTab<any>>(name: string, View: new () => V): Opener<HeroTabProxy, V> {
        return opener(this, name, View);
    }

    abstract override getUIClass(): new () => HeroTab;

    /** The screen has turned to another hero. */
    updateView(): void {
        this.ui?.showHero();
    }
}

/** The view of such a page. It is drawn when it is turned to, for another hero, and after records that it follows have changed. */
export abstract class HeroTab<Layout = any> extends GameTab<any, Layout> {
    static override readonly __cname: string = 'HeroTab';
    declare proxy: HeroTabProxy;
    protected readonly follows: readonly CacheType[] = ['CmdHero'];

    static override of<A extends Address>(layout: A): LaidOut<abstract new () => HeroTab<A>> {
        return laidOut(this, layout);
    }

    get heroId(): number {
        return this.proxy.heroId;
    }
    get hero(): CmdHero {
        return DI.CacheMgr.getCmdHero(this.heroId)!;
    }

    override init(): void {
        followRecords(this, this.follows, this.updateView);
    }
    override enter(): void {
        this.showHero();
    }

    showHero(): void {
        this.updateView();
    }
    protected abstract updateView(): void;
}

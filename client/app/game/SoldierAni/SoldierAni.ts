import { ScriptObject } from '#framework/base/ScriptObject';
import { FairyMgr } from '#framework/fgui/FairyMgr';
import type { UIPackageProxy } from '#framework/fgui/UIPackageProxy';
import type { Clip } from '#platform/ui/Clip';
import { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { SoldierAniPlayAction } from './SoldierAniPlayAction';

const { idle, move, attack, over } = SoldierAniPlayAction;

/** The components of an animation package, seen from the front and from the back. */
const tmZMSoldierStateComName: Record<SoldierAniPlayAction, string> = {
    [idle]: 'com_正面_待机',
    [move]: 'com_正面_移动',
    [attack]: 'com_正面_攻击',
    [over]: 'com_正面_死亡',
};
const tmBMSoldierStateComName: Record<SoldierAniPlayAction, string> = {
    [idle]: 'com_背面_待机',
    [move]: 'com_背面_移动',
    [attack]: 'com_背面_攻击',
    [over]: 'com_背面_死亡',
};

interface PlayRequest {
    action: SoldierAniPlayAction;
    /** An attack that may be left out when something newer waits behind it. */
    flag: boolean;
    overGate: (() => boolean) | undefined;
}

/**
 * A soldier or a hero in motion. Whoever makes one places its `container`, whose origin is the middle of the figure,
 * and destroys it. What is asked for while the pictures load or an attack runs waits its turn.
 */
export class SoldierAni extends ScriptObject {
    static override readonly __cname = 'SoldierAni';
    /** All that were ever shown. */
    private static readonly packages = new Set<UIPackageProxy>();

    readonly container = new Com();
    private readonly pkg: UIPackageProxy | undefined;
    private readonly coms = new Map<SoldierAniPlayAction, Com>();
    private readonly queue: PlayRequest[] = [];
    private action: SoldierAniPlayAction | undefined;
    private isAttacking = false;
    private isLoaded = false;

    private constructor(
        private readonly packageName = '',
        private readonly isFront: boolean,
    ) {
        super();
        this.pkg = FairyMgr.instance.getUIPackageProxy(packageName);
        if (this.pkg) void this.load(this.pkg);
        else this.error(`there is no animation "${packageName}"`);
    }

    /** Soldiers of a level; as `isNpc` those that no player leads. */
    static create(soldierId: number, level: number, isFront: boolean, isNpc = false): SoldierAni {
        const row = DI.Ref.RefMgrsoldierLevel.getRef(['resId', 'level'], soldierId, level);
        const [front, back] = isNpc ? [row?.defAniUrlNpc, row?.atkAniUrlNpc] : [row?.defAniUrl, row?.atkAniUrl];
        return new SoldierAni(isFront ? front : back, isFront);
    }

    /** A soldier of the player's own, as he stands in the barracks. */
    static createOwn(soldierId: number): SoldierAni {
        return new SoldierAni(DI.Ref.RefMgrsoldierLevel.getRef(['resId', 'level'], soldierId, 1)?.aniUrl, true);
    }

    static createHero(heroId: number, isFront: boolean): SoldierAni {
        const row = DI.Ref.RefMgrhero.getRef('resId', heroId);
        return new SoldierAni(isFront ? row?.defAniUrl : row?.atkAniUrl, isFront);
    }

    /** Lets go of the animations that nobody shows any more: a battle needs many. */
    static removeBattleSoldierRes(): void {
        for (const pkg of SoldierAni.packages) {
            for (const address of pkg.poolMmap.pools.keys()) pkg.clearCache(address);
            FairyMgr.instance.removeUnUsedByUrl(`ui://${pkg._packageName}/`);
        }
    }

    /** The package stays loaded as long as somebody shows it. */
    private async load(pkg: UIPackageProxy): Promise<void> {
        SoldierAni.packages.add(pkg);
        pkg.addRef();
        this.isLoaded = pkg.isLoadFinish();
        if (this.isLoaded) return;
        await pkg.loadFinish();
        this.isLoaded = pkg.isLoadFinish(true);
        if (this.isValid && this.isLoaded) this.playNext();
    }

    override destroy(): void {
        if (this.destroyed) return;
        for (const com of this.coms.values()) {
            this.hide(com);
            FairyMgr.instance.deleteObject(com);
        }
        this.container.destroy();
        this.pkg?.removeRef();
        super.destroy();
    }

    // ---- asking for an action

    playIdle(): boolean {
        return this.play(idle);
    }
    playMove(): boolean {
        return this.play(move);
    }
    playOver(): boolean {
        return this.play(over);
    }
    /** With `flag` the attack may be left out when something newer waits behind it. */
    playAttack(flag?: boolean): boolean {
        return this.play(attack, flag);
    }
    playByName(name: keyof typeof SoldierAniPlayAction, flag?: boolean, force?: boolean): boolean {
        return this.play(SoldierAniPlayAction[name], flag, force);
    }

    /**
     * Tells whether the action begins now. One that can't yet waits, or is dropped with `force`, which also overtakes
     * those that wait. After a death the next one begins only if `overGate` says so, or once `playOverFinish` is called.
     */
    play(action: SoldierAniPlayAction, flag?: boolean | null, force = false, overGate?: () => boolean): boolean {
        if (action === undefined || action === null) {
            this.error('play soldier action name null');
            return false;
        }
        if (this.destroyed) return false;
        const request = { action, flag: !!flag, overGate };
        if (!force && (this.queue.length || !this.isLoaded)) return this.wait(request);
        if (!this.isLoaded) {
            this.warn('资源还没加载完成: ', this.packageName, action);
            return false;
        }
        if (action === this.action && action !== attack) return false;
        if (!this.isAttacking) return this.start(request);
        if (!force) return this.wait(request);
        this.warn('动作播放中: ', this.packageName, action);
        return false;
    }

    isLoopAction(action: SoldierAniPlayAction): boolean {
        return action === idle || action === move;
    }

    playOverFinish(): boolean {
        return this.playNextActionWhen(over);
    }

    playNextActionWhen(action: SoldierAniPlayAction): boolean {
        return action === this.action && this.playNext();
    }

    private wait(request: PlayRequest): false {
        this.queue.push(request);
        return false;
    }

    /** Loops give way to whatever waits behind them; a death is always seen. */
    private playNext(): boolean {
        const givesWay = ({ action, flag }: PlayRequest): boolean =>
            this.isLoopAction(action) || (action === attack && flag);
        while (this.queue.length > 1 && givesWay(this.queue[0]!)) this.queue.shift();
        const next = this.queue.shift();
        return !!next && this.start(next);
    }

    // ---- showing it

    private start({ action, overGate }: PlayRequest): boolean {
        const com = this.getCom(action);
        if (!com) {
            this.error('播放的动作没定义', action);
            return false;
        }
        // Nobody can wait for the end of a loop.
        if (this.isLoopAction(action)) this.queue.length = 0;
        for (const other of this.coms.values()) this.hide(other);
        com.visible = true;
        this.action = action;
        this.isAttacking = action === attack;
        const onEnd = (): void => {
            if (action === attack) this.onAttackEnd();
            else if (!overGate || overGate()) this.playOverFinish();
        };
        const clip = this.clipOf(com);
        clip.play(this.isLoopAction(action) ? -1 : 1, onEnd, this);
        // A crowd doesn't breathe as one.
        if (this.isLoopAction(action)) clip.advance(Math.random() * clip.length);
        return true;
    }

    /** Nobody stands still in the middle of a blow. */
    private onAttackEnd(): void {
        this.isAttacking = false;
        if (!this.playNext()) this.playIdle();
    }

    private getCom(action: SoldierAniPlayAction): Com | undefined {
        const known = this.coms.get(action);
        if (known) return known;
        const com = FairyMgr.instance.createCom(this.getSoldierUrl(action), 'pool');
        if (!com) return undefined;
        this.coms.set(action, com);
        return this.container.addChild(com).setPosition(-com.width / 2, -com.height / 2);
    }

    private getSoldierUrl(action: SoldierAniPlayAction): string {
        const names = this.isFront ? tmZMSoldierStateComName : tmBMSoldierStateComName;
        return `ui://${this.packageName}/${names[action]}`;
    }

    private clipOf(com: Com): Clip {
        return com.tm('ani_0');
    }

    private hide(com: Com): void {
        com.visible = false;
        this.clipOf(com)?.stop();
    }
}

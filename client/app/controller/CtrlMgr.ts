import { LoadingHold } from '#framework/layer/LoadingHold';
import type { CtrlArena } from '#arena/CtrlArena';
import type { CtrlBattle } from '#battle/CtrlBattle';
import type { CtrlBattlePVE } from '#battlePVE/CtrlBattlePVE';
import type { CtrlCaptialWar } from '#captialWar/CtrlCaptialWar';
import type { CtrlCastTreasure } from '#castTreasure/CtrlCastTreasure';
import type { CtrlDuplicateArena } from '#duplicateArena/CtrlDuplicateArena';
import type { CtrlFirstRechargeAct } from '#earlyActivity/CtrlFirstRechargeAct';
import type { CtrlSevenAct } from '#earlyActivity/CtrlSevenAct';
import type { CtrlHeroRelic } from '#heroRelic/CtrlHeroRelic';
import type { CtrlMainWorld } from '#mainWorld/CtrlMainWorld';
import type { CtrlTournament } from '#tournament/CtrlTournament';
import type { CtrlBehavior } from '../game/CtrlBehavior';
import type { ctrls } from '../game/ctrls';
import { CtrlAudio } from '../game/ctrl/audio/CtrlAudio';
import { CtrlLogin } from '../game/ctrl/login/CtrlLogin';
import { CtrlLoading } from '../game/ctrl/tip/CtrlLoading';
import { CtrlTip } from '../game/ctrl/tip/CtrlTip';
import { DI } from './DI';
import { GameMgrImpl, type Made } from './GameMgrImpl';

type CtrlClass<T extends CtrlBehavior> = (new () => T) & { readonly __cname: string };

/** Controllers in bundles of their own. Whoever writes one puts its type here. */
interface LateCtrls {
    CtrlBattlePVE: CtrlBattlePVE;
    CtrlBattle: CtrlBattle;
    CtrlMainWorld: CtrlMainWorld;
    CtrlSevenAct: CtrlSevenAct;
    CtrlFirstRechargeAct: CtrlFirstRechargeAct;
    CtrlCaptialWar: CtrlCaptialWar;
    CtrlTournament: CtrlTournament;
    CtrlArena: CtrlArena;
    CtrlDuplicateArena: CtrlDuplicateArena;
    CtrlCastTreasure: CtrlCastTreasure;
    CtrlHeroRelic: CtrlHeroRelic;
}

/** All controllers, by their names. Only those of the login are there before the bundle "game" has come. */
export type AllCtrls = CtrlMgr & Made<typeof ctrls>;

/** The controllers of the login, by their names. */
export class CtrlMgr extends GameMgrImpl {
    static override readonly __cname: string = 'CtrlMgr';
    private readonly names = new Map<string, CtrlBehavior>();

    readonly CtrlLogin = this.initCtrl(CtrlLogin);
    readonly CtrlTip = this.initCtrl(CtrlTip);
    readonly CtrlAudio = this.initCtrl(CtrlAudio);
    readonly CtrlLoading = this.initCtrl(CtrlLoading);

    /** These are asked for their controllers, and load the bundles in which they come. */
    readonly getCtrlBattlePVE = this.late('battlePVE', 'CtrlBattlePVE');
    readonly getCtrlBattle = this.late('battle', 'CtrlBattle');
    readonly getCtrlMainWorld = this.late('mainWorld', 'CtrlMainWorld');
    readonly getCtrlFirstRechargeAct = this.late('earlyActivity', 'CtrlFirstRechargeAct');
    readonly getCtrlSevenAct = this.late('earlyActivity', 'CtrlSevenAct');
    readonly getCtrlCaptialWar = this.late('captialWar', 'CtrlCaptialWar');
    readonly getCtrlTournament = this.late('tournament', 'CtrlTournament');
    readonly getCtrlArena = this.late('arena', 'CtrlArena');
    readonly getCtrlDuplicateArena = this.late('duplicateArena', 'CtrlDuplicateArena');
    readonly getCtrlCastTreasure = this.late('castTreasure', 'CtrlCastTreasure');
    readonly getCtrlCtrlHeroRelic = this.late('heroRelic', 'CtrlHeroRelic');

    /** Makes a controller and adds it. Bundles that load later do so with theirs. */
    initCtrl<T extends CtrlBehavior>(Ctrl: CtrlClass<T>): T {
        const known = this.names.get(Ctrl.__cname);
        if (known) {
            this.error('initCtrl not null:', Ctrl.__cname);
            return known as T;
        }
        const ctrl = this.addModule(new Ctrl());
        this.names.set(Ctrl.__cname, ctrl);
        return ctrl;
    }

    /**
     * The call fails when the bundle can't be had; the player has read it by then. For what a callback opens he waits behind
     * the mask, as for any screen: he can't tap again, or go elsewhere.
     */
    private late<Name extends keyof LateCtrls>(bundle: string, name: Name) {
        const get = async (callback?: (ctrl: LateCtrls[Name]) => void): Promise<LateCtrls[Name]> => {
            const { moduleMgr } = DI.mainccCom;
            if (!this.names.has(name)) {
                const loading = new LoadingHold('bundle');
                if (callback) loading.take();
                await moduleMgr.persist(() => moduleMgr.loadModule(bundle), moduleMgr.hasModule(bundle) ? 2 : 1);
                await this.arrivals;
                loading.giveBack();
            }
            const ctrl = this.names.get(name) as LateCtrls[Name] | undefined;
            if (!ctrl) {
                if (moduleMgr.hasModule(bundle))
                    void this.CtrlTip.showLost(bundle, () => void get(callback).catch(() => {}));
                else this.CtrlTip.showNotOpen();
                throw new Error(`no ${name}: there is no bundle "${bundle}", or it can't be loaded`);
            }
            callback?.(ctrl);
            return ctrl;
        };
        return get;
    }
}

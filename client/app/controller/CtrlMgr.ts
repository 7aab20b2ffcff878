import { FW } from '#framework/FW';
import type { BattleReport } from '#battle/battleParams';
import type { CtrlBattle } from '#battle/CtrlBattle';
import type { CtrlBattlePVE } from '#battlePVE/CtrlBattlePVE';
import type { CtrlMainWorld } from '#mainWorld/CtrlMainWorld';
import type { CtrlBehavior } from '../game/CtrlBehavior';
import { CtrlAchievement } from '../game/ctrl/achievement/CtrlAchievement';
import { CtrlActivity } from '../game/ctrl/activityCommon/CtrlActivity';
import { CtrlAudio } from '../game/ctrl/audio/CtrlAudio';
import { CtrlBag } from '../game/ctrl/bag/CtrlBag';
import { CtrlBattleFormation } from '../game/ctrl/battleFormation/CtrlBattleFormation';
import { CtrlBounty } from '../game/ctrl/bounty/CtrlBounty';
import { CtrlCampaign } from '../game/ctrl/campaign/CtrlCampaign';
import { CtrlCanlendar } from '../game/ctrl/canlendar/CtrlCanlendar';
import { CtrlChapterTask } from '../game/ctrl/chapterTask/CtrlChapterTask';
import { CtrlChat } from '../game/ctrl/chat/CtrlChat';
import { CtrlDashTips } from '../game/ctrl/dashTips/CtrlDashTips';
import { CtrlDormancy } from '../game/ctrl/dormancy/CtrlDormancy';
import { CtrlEquip } from '../game/ctrl/equip/CtrlEquip';
import { CtrlForce } from '../game/ctrl/force/CtrlForce';
import { CtrlGoto } from '../game/ctrl/goto/CtrlGoto';
import { CtrlGuide } from '../game/ctrl/guide/CtrlGuide';
import { CtrlHero } from '../game/ctrl/hero/CtrlHero';
import { CtrlHeroAuction } from '../game/ctrl/heroAuction/CtrlHeroAuction';
import { CtrlHeroZhaomu } from '../game/ctrl/heroZhaomu/CtrlHeroZhaomu';
import { CtrlLogin } from '../game/ctrl/login/CtrlLogin';
import { CtrlMail } from '../game/ctrl/mail/CtrlMail';
import { CtrlMainCity } from '../game/ctrl/mainCity/CtrlMainCity';
import { CtrlMainUI } from '../game/ctrl/mainUI/CtrlMainUI';
import { CtrlRechargeTriggerGift } from '../game/ctrl/mainUI/RechargeTriggerGift/CtrlRechargeTriggerGift';
import { CtrlWorldPattern } from '../game/ctrl/mainUI/WorldPattern/CtrlWorldPattern';
import { CtrlMilitaryRank } from '../game/ctrl/militaryRank/CtrlMilitaryRank';
import { CtrlPve } from '../game/ctrl/pve/CtrlPve';
import { CtrlRank } from '../game/ctrl/rank/CtrlRank';
import { CtrlRecharge } from '../game/ctrl/recharge/CtrlRecharge';
import { CtrlRole } from '../game/ctrl/role/CtrlRole';
import { CtrlShop } from '../game/ctrl/shop/CtrlShop';
import { CtrlTech } from '../game/ctrl/tech/CtrlTech';
import { CtrlLoading } from '../game/ctrl/tip/CtrlLoading';
import { CtrlTip } from '../game/ctrl/tip/CtrlTip';
import { CtrlCommon } from '../game/ctrl/utils/CtrlCommon';
import { CtrlRedDot } from '../game/redDot/CtrlRedDot';
import { DI } from './DI';
import { GameMgrImpl } from './GameMgrImpl';

type CtrlClass<T extends CtrlBehavior> = (new () => T) & { readonly __cname: string };

/** Controllers in bundles of their own. Whoever writes one puts its type here. */
interface LateCtrls {
    CtrlBattlePVE: CtrlBattlePVE;
    CtrlBattle: CtrlBattle;
    CtrlMainWorld: CtrlMainWorld;
    CtrlFirstRechargeAct: CtrlBehavior & { openAwaitLayerFirstRecharge(): void };
    CtrlSevenAct: CtrlBehavior;
    CtrlCaptialWar: CtrlBehavior;
    CtrlTournament: CtrlBehavior;
    CtrlArena: CtrlBehavior;
    CtrlDuplicateArena: CtrlBehavior & { openLayerDuplicateArenaBattleRecord(report: BattleReport): void };
    CtrlCastTreasure: CtrlBehavior;
    CtrlHeroRelic: CtrlBehavior & { openLayerHeroRelicReport(report: BattleReport): void };
}

/** All controllers, by their names. They are made, and led through each stay in the game, in this order. */
export class CtrlMgr extends GameMgrImpl {
    static override readonly __cname: string = 'CtrlMgr';
    private readonly names = new Map<string, CtrlBehavior>();

    readonly CtrlGuide = this.initCtrl(CtrlGuide);
    readonly CtrlLogin = this.initCtrl(CtrlLogin);
    readonly CtrlTip = this.initCtrl(CtrlTip);
    readonly CtrlMainCity = this.initCtrl(CtrlMainCity);
    readonly CtrlMainUI = this.initCtrl(CtrlMainUI);
    readonly CtrlRole = this.initCtrl(CtrlRole);
    readonly CtrlMilitaryRank = this.initCtrl(CtrlMilitaryRank);
    readonly CtrlHero = this.initCtrl(CtrlHero);
    readonly CtrlCampaign = this.initCtrl(CtrlCampaign);
    readonly CtrlEquip = this.initCtrl(CtrlEquip);
    readonly CtrlCanlendar = this.initCtrl(CtrlCanlendar);
    readonly CtrlDormancy = this.initCtrl(CtrlDormancy);
    readonly CtrlHeroZhaomu = this.initCtrl(CtrlHeroZhaomu);
    readonly CtrlBag = this.initCtrl(CtrlBag);
    readonly CtrlTech = this.initCtrl(CtrlTech);
    readonly CtrlForce = this.initCtrl(CtrlForce);
    readonly CtrlBattleFormation = this.initCtrl(CtrlBattleFormation);
    readonly CtrlBounty = this.initCtrl(CtrlBounty);
    readonly CtrlCommon = this.initCtrl(CtrlCommon);
    readonly CtrlAudio = this.initCtrl(CtrlAudio);
    readonly CtrlLoading = this.initCtrl(CtrlLoading);
    readonly CtrlGoto = this.initCtrl(CtrlGoto);
    readonly CtrlRedDot = this.initCtrl(CtrlRedDot);
    readonly CtrlAchievement = this.initCtrl(CtrlAchievement);
    readonly CtrlRank = this.initCtrl(CtrlRank);
    readonly CtrlChat = this.initCtrl(CtrlChat);
    readonly CtrlActivity = this.initCtrl(CtrlActivity);
    readonly CtrlMail = this.initCtrl(CtrlMail);
    readonly CtrlRecharge = this.initCtrl(CtrlRecharge);
    readonly CtrlShop = this.initCtrl(CtrlShop);
    readonly CtrlHeroAuction = this.initCtrl(CtrlHeroAuction);
    readonly CtrlChapterTask = this.initCtrl(CtrlChapterTask);
    readonly CtrlPve = this.initCtrl(CtrlPve);
    readonly CtrlRechargeTriggerGift = this.initCtrl(CtrlRechargeTriggerGift);
    readonly CtrlWorldPattern = this.initCtrl(CtrlWorldPattern);
    readonly CtrlDashTips = this.initCtrl(CtrlDashTips);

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

    /** The call fails when the bundle can't be had; the player has read it by then. */
    private late<Name extends keyof LateCtrls>(bundle: string, name: Name) {
        return async (callback?: (ctrl: LateCtrls[Name]) => void): Promise<LateCtrls[Name]> => {
            if (!this.names.has(name)) {
                await DI.mainccCom.moduleMgr.loadModule(bundle);
                await this.arrivals;
            }
            const ctrl = this.names.get(name) as LateCtrls[Name] | undefined;
            if (!ctrl) {
                if (DI.mainccCom.moduleMgr.hasModule(bundle)) DI.showTip(FW.G_W('加载失败，请稍后再试'));
                else this.CtrlTip.showNotOpen();
                throw new Error(`no ${name}: there is no bundle "${bundle}", or it can't be loaded`);
            }
            callback?.(ctrl);
            return ctrl;
        };
    }
}

/*
 * Holds, for each key of the table `campaign`, when that mode is open, what its row shows and how
 * it is entered. Whatever can change during play is a function, so each call reads the models at
 * that moment, while hint, badge and stake are fixed when the module loads. The Record type
 * demands an entry for each key, so a new key in the table won't compile without one here.
 * LayerDuplicate draws from these entries and calls enter only if isOpen holds.
 */
import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { DuplicateKey } from './DuplicateKey';
import { triesInWords } from './triesInWords';

/** One way to fight others. */
interface Mode {
    /**
     * Called at each drawing of a row, thus about once a second, and again at a tap, so it should
     * stay quick and change nothing.
     */
    isOpen(): boolean;
    /** Why it is closed. */
    hint: string;
    badge: RedDotType;
    /** What there is to win. */
    stake: string;
    /** What is left of it today. */
    tries?(): string;
    /** Whether it goes on at this moment; otherwise, when one can enter at the latest. */
    isRunning?(): boolean;
    /**
     * In milliseconds, on the clock of TimeUtil.now(). LayerDuplicate treats 0 as no closing time.
     */
    closesAt?(): number;
    /** The picture of whoever waits there. */
    enemy?(): string;
    enter(): void;
}

/**
 * The rank itself is enough: a player with rank 5 passes for 5 but not for 6.
 */
const hasRank = (rank: number): boolean => DI.ModelMgr.ModelRole.CmdRole.militaryRank >= rank;

/** The modes, by the rows of the table `campaign`. */
export const campaignModes: Readonly<Record<RefRows['campaign']['key'], Mode>> = {
    [DuplicateKey.KEY_FANGXIAN]: {
        // This mode is open to all from the start, so its empty hint doesn't come up as a tip.
        isOpen: () => true,
        hint: '',
        badge: RedDotType.RDPveAll,
        stake: FW.G_W('守得越远，挂机收益越高'),
        enter: () => void DI.CtrlMgr.getCtrlBattlePVE((battle) => void battle.showBattlePVE()),
    },
    [DuplicateKey.KEY_JINGJICHANG]: {
        isOpen: () => DI.ModelMgr.ModelChapterTask.isDuplicateArena(),
        hint: FW.G_W('篇章第7篇开启竞技场'),
        badge: RedDotType.RDDuplicateArena,
        stake: FW.G_W('击败对手，取代他的排名'),
        enter: () => void DI.CtrlMgr.getCtrlDuplicateArena((arena) => arena.openLayerArenaMain()),
    },
    [DuplicateKey.KEY_SHICHAO_RUQING]: {
        // The rank needed comes from the config table, but the hint names it in fixed words, so
        // the two have to be changed together.
        isOpen: () => hasRank(DI.Ref.RefMgrcorpseInvasionConfig.getRef('key', 'military').value),
        hint: FW.G_W('军衔达到中尉后开启'),
        badge: RedDotType.RDCorpseInvasion,
        stake: FW.G_W('击退的丧尸越多，奖励越好'),
        tries: () => triesInWords(DI.ModelMgr.ModelDuplicate.ccVo),
        enemy: () => DI.ModelMgr.ModelDuplicate.enemy.headIcon,
        enter: () => DI.CtrlMgr.CtrlCampaign.openCorpseInvasion(),
    },
    [DuplicateKey.KEY_YINGXIONG_YIJI]: {
        isOpen: () => DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('duplicate'),
        hint: FW.G_W('篇章第12篇解锁英雄遗迹'),
        badge: RedDotType.RDHeroRelic,
        stake: FW.G_W('每颗星都有一份奖励'),
        enter: () => void DI.CtrlMgr.getCtrlCtrlHeroRelic((relic) => relic.openLayerHeroRelicMain()),
    },
    [DuplicateKey.KEY_WANGZHE_ZHENGBA]: {
        isOpen: () => DI.ModelMgr.ModelTournament.isMillilyOpen,
        hint: FW.G_W('军衔达到上尉后开启'),
        badge: RedDotType.RDTournamentAll,
        stake: FW.G_W('千人争霸，只有一个王者'),
        // LayerDuplicate asks this before closesAt, so the end of enrolment counts down only while
        // no fighting goes on.
        isRunning: () => DI.ModelMgr.ModelTournament.isFighting,
        closesAt: () => DI.ModelMgr.ModelTournament.endEnrollTime,
        enter: () => void DI.CtrlMgr.getCtrlTournament((tournament) => void tournament.openLayer()),
    },
};

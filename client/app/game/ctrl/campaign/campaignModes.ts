import { FW } from '#framework/FW';
import { DI } from '#app/controller/DI';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { DuplicateKey } from './DuplicateKey';
import { triesInWords } from './triesInWords';

/** One way to fight others. */
interface Mode {
    isOpen(): boolean;
    /** Why it is closed. */
    hint: string;
    badge: RedDotType;
    /** What is left of it today. */
    tries?(): string;
    /** Whether it goes on at this moment; otherwise, when one can enter at the latest. */
    isRunning?(): boolean;
    closesAt?(): number;
    /** The picture of whoever waits there. */
    enemy?(): string;
    /** `isWanted` tells whether the hub is still there when the mode's bundle has come. */
    enter(isWanted: () => boolean): void;
}

const hasRank = (rank: number): boolean => DI.ModelMgr.ModelRole.CmdRole.militaryRank >= rank;

/** The modes, by the rows of the table `campaign`. */
export const campaignModes: Readonly<Record<string, Mode>> = {
    [DuplicateKey.KEY_FANGXIAN]: {
        isOpen: () => true,
        hint: '',
        badge: RedDotType.RDPveAll,
        enter: (isWanted) =>
            void DI.CtrlMgr.getCtrlBattlePVE((battle) => {
                if (isWanted()) void battle.showBattlePVE();
            }),
    },
    [DuplicateKey.KEY_JINGJICHANG]: {
        isOpen: () => DI.ModelMgr.ModelChapterTask.isDuplicateArena(),
        hint: FW.G_W('篇章第7篇开启竞技场'),
        badge: RedDotType.RDDuplicateArena,
        enter: (isWanted) =>
            void DI.CtrlMgr.getCtrlDuplicateArena((arena) => {
                if (isWanted()) arena.openLayerArenaMain();
            }),
    },
    [DuplicateKey.KEY_SHICHAO_RUQING]: {
        isOpen: () => hasRank(DI.Ref.RefMgrcorpseInvasionConfig.getRef('key', 'military').value),
        hint: FW.G_W('军衔达到中尉后开启'),
        badge: RedDotType.RDCorpseInvasion,
        tries: () => triesInWords(DI.ModelMgr.ModelDuplicate.ccVo),
        enemy: () => DI.ModelMgr.ModelDuplicate.enemy.headIcon,
        enter: () => DI.CtrlMgr.CtrlCampaign.openCorpseInvasion(),
    },
    [DuplicateKey.KEY_YINGXIONG_YIJI]: {
        isOpen: () => DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('duplicate'),
        hint: FW.G_W('篇章第12篇解锁英雄遗迹'),
        badge: RedDotType.RDHeroRelic,
        enter: (isWanted) =>
            void DI.CtrlMgr.getCtrlCtrlHeroRelic((relic) => {
                if (isWanted()) relic.openLayerHeroRelicMain();
            }),
    },
    [DuplicateKey.KEY_WANGZHE_ZHENGBA]: {
        isOpen: () => DI.ModelMgr.ModelTournament.isMillilyOpen,
        hint: FW.G_W('军衔达到上尉后开启'),
        badge: RedDotType.RDTournamentAll,
        isRunning: () => DI.ModelMgr.ModelTournament.isFighting,
        closesAt: () => DI.ModelMgr.ModelTournament.endEnrollTime,
        enter: (isWanted) =>
            void DI.CtrlMgr.getCtrlTournament((tournament) => {
                if (isWanted()) void tournament.openLayer();
            }),
    },
};

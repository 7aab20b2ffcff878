import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { campaignModes } from '../campaign/campaignModes';
import { DuplicateKey } from '../campaign/DuplicateKey';

const fromChapter = (chapter: number) => (): boolean => DI.ModelMgr.ModelChapterTask.curPieceId >= chapter;
const withFunction = (key: RefRows['functionLimit']['key']) => (): boolean =>
    DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit(key);

/** Until then a newcomer stays at the defence line. */
const inCity = fromChapter(4);
const inWorld = withFunction('toWorld');
const hasRanking = withFunction('rank');

/**
 * When the buttons of the main screen arrive, by their names: what a newcomer can't use yet isn't there. Whether an event
 * or an offer goes on is for its column to say.
 */
const ARRIVALS = {
    英雄: () => DI.CacheMgr.getTlCmdHero().length > 0,
    背包: inCity,
    阵营: inWorld,
    宝箱: inCity,
    征战: () => Object.entries(campaignModes).some(([key, mode]) => key !== DuplicateKey.KEY_FANGXIAN && mode.isOpen()),
    世界: inWorld,

    军衔: fromChapter(5),
    邮件: inCity,
    排行: hasRanking,
    // From the second one on that it folds.
    更多: () => hasRanking() || inWorld(),
    战功: () => inWorld() && !DI.ModelMgr.ModelPublicData.isFuncHide('achievement'),
    自动训练: () => DI.CtrlMgr.CtrlMilitaryRank.autoTrain,

    赛季: inCity,
    世界格局: inWorld,

    休眠仓: () => DI.ModelMgr.ModelChapterTask.isDormancyOpen(),
    福利: inCity,
    战令: () => DI.ModelMgr.ModelChapterTask.isBountyOpen(),
    七日任务: inCity,
    活动: inCity,
    首充: inCity,
    帝王套餐: inCity,
    英雄登场: inCity,
    限时礼包: inCity,
    英雄拍卖: inCity,
    末日铸宝: inCity,
    富可敌国: inCity,
    长夜招募: inCity,

    阵营增益: inCity,
    国战: inWorld,
    双倍战功: inWorld,
    国王争霸: inWorld,
    尸潮入侵: inWorld,
    首府争夺战: inWorld,
    王者争霸: () => DI.ModelMgr.ModelTournament.isMillilyOpen,
    擂台: inWorld,
} satisfies Record<string, () => boolean>;

export type MainButton = keyof typeof ARRIVALS;

/** Milliseconds after which panels ask anew. */
export const LOOK_AGAIN = 250;

/** Whether the player has the feature behind a button by now, or has been shown the way to it. */
export function hasButton(name: MainButton): boolean {
    return DI.CtrlMgr.CtrlMainUI.pointedAt.has(name) || ARRIVALS[name]();
}

/** Shows those that are there; the panel has pages for each of them. */
export function showButtons(panel: Com, names: readonly MainButton[]): void {
    for (const name of names) panel.setSelectedPage(name, hasButton(name) ? '有' : '无');
}

/** Something points at it: it comes at once. */
export function callButton({ name }: Obj): void {
    const title = name.replace(/^按钮_(功能_)?/, '');
    if (title in ARRIVALS) DI.CtrlMgr.CtrlMainUI.pointedAt.add(title as MainButton);
}

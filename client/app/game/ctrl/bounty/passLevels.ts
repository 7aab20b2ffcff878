import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { RedDotType } from '#app/game/redDot/RedDotType';
import { followTakeAll } from '#app/game/uiBase/followTakeAll';

type Row = RefRows['bountyLevel_1'];
type Item = Com<'ui://Zur/组件_Zur_奖励_等级'>;

/** How far the player is, and what he has taken: 1 the basic reward of a level, 2 both. */
export interface PassState {
    level: number;
    isActive: boolean;
    taken: ReadonlyMap<number, number>;
}

/** Asks how far the player is, and what he has taken; nothing as long as that isn't known. */
export async function askPassState(): Promise<PassState | undefined> {
    const { ModelBounty } = DI.ModelMgr;
    if (!ModelBounty.bountyInfo) return undefined;
    const states = await ModelBounty.requestTaskBountyRewardInfo();
    if (!states) return undefined;
    const { bountyLevel: level, active } = ModelBounty.bountyInfo;
    return { level, isActive: active === 1, taken: new Map(states.map((one) => [one.level, one.state])) };
}

/** What a level has for everybody, and what for those who have paid. */
export function drawLevel(item: Item, { level, reward, highReward }: Row, isActive = true): void {
    item.tm('文本_等级').text = String(level);
    DI.CtrlMgr.CtrlCommon.setRewardList(item.tm('list1'), reward);
    item.tm('list2').initVirtualList(
        item,
        (_: number, one: Com<'ui://Zur/组件_Zur_高级物品'>, { resId, number }: Row['highReward'][number]) => {
            one.setSelectedPage('激活', isActive ? '是' : '否');
            one.tm('com_item').showTips = true;
            one.tm('com_item').updateByRefId(resId, number);
        },
    );
    item.tm('list2').update(highReward);
}

/** The level as something to look forward to. */
export function drawPreview(item: Item, { level }: Row): void {
    item.setSelectedPage('提示', '是');
    item.setSelectedPage('状态_初级', '不可领取');
    item.setSelectedPage('状态_高级', '不可领取');
    item.tm('文本_解锁提示').text = StringUtil.format(FW.G_W('{0}级解锁'), level);
}

/** Lets the player take everything that the pass has ready, whichever of its tabs is open. */
export const followPass = (view: UIBase, com: Com): void =>
    followTakeAll(view, com, [RedDotType.RDBountyAll], () => DI.ModelMgr.ModelBounty.takeWholePass());

/** The next level that is worth waiting for. */
export function milestoneAfter(level: number, last: number): number {
    return Math.min(10 * (Math.floor(level / 10) + 1), last);
}

/** The level with what can be taken of it; `onTaken` draws anew. */
export function drawTaking(
    view: UIBase,
    item: Item,
    row: Row,
    { level, isActive, taken }: PassState,
    onTaken: () => void,
): void {
    drawLevel(item, row, isActive);
    const state = taken.get(row.level) ?? 0;
    const isReached = level >= row.level;
    const isPaidDue = isActive && state < 2;
    item.setSelectedPage('提示', '否');
    item.setSelectedPage('状态_初级', state > 0 ? '已领取' : isReached ? '可领取' : '不可领取');
    item.setSelectedPage(
        '状态_高级',
        !isActive ? '未激活' : state === 2 ? '已领取' : isReached ? '可领取' : '不可领取',
    );

    const take = async (): Promise<void> => {
        await DI.ModelMgr.ModelBounty.requestTaskBountyTakeReward(row.level);
        if (!view.destroyed) onTaken();
    };
    const tell = (): void => DI.showTip(StringUtil.format(FW.G_W('战令未达到{0}级，请提升战令等级'), row.level));
    const activate = (): void => void DI.CtrlMgr.CtrlBounty.bountyActivate.load();
    const [title, isGrey, onClick] = !isReached
        ? (['领取', true, tell] as const)
        : !state || isPaidDue
          ? (['领取', false, take] as const)
          : !isActive
            ? (['继续领取', false, activate] as const)
            : (['已领取', true, undefined] as const);
    const button = item.tm('按钮_领取');
    button.title = FW.G_W(title);
    button.setSelectedPage('变灰', isGrey ? '是' : '否');
    button.setClick(() => void onClick?.(), view);
}

import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { Text } from '#platform/ui/text/Text';
import { DI } from '#app/controller/DI';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { BattleECSSystemBase } from '#app/game/battle/BattleECSSystemBase';
import { BattleLayerOrder } from '#app/game/battle/BattleLayerOrder';
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { CmdGoods } from '#protobuf/messages';
import type { ViewGoods } from '#app/game/fguiExtend/goods/ViewGoods';
import type { BattleECS } from '../BattleECS';

/** Between what stands on such a screen. */
export const GAP = 36;

/** A screen that tells how the battle has ended. It closes the replay, unless somebody else has more to tell. */
export abstract class BattleUIResultSystem extends BattleECSSystemBase<BattleECS> {
    static override readonly __cname: string = 'BattleUIResultSystem';

    protected abstract readonly url: string;
    protected com: Com | undefined;

    override async loadAsync(): Promise<void> {
        this.com = await this.createCom(this.url, BattleLayerOrder.result, true);
        if (!this.com) return;
        this.com.visible = false;
        this.com.tm('按钮_关闭').setClick(this.onClose, this);
    }

    showUI(): void {
        this.com!.visible = true;
        this.com!.tmt('t0').play();
        // What goes on as long as the screen is up.
        this.com!.getTransition('t1')?.play(undefined, -1);
        const summary = this.com!.tmone<Text | undefined>('文本_战况');
        if (summary) summary.text = this.battleECS.countsWins ? this.score : this.cityInWords;
        this.updateView();
    }

    /** The pairs that each side has won. */
    private get score(): string {
        const { tmBattleForce } = this.battleECS.battleData;
        return [BattleFightType.atk, BattleFightType.def]
            .map((side) => tmBattleForce.get(side)?.armyNum ?? 0)
            .join(' : ');
    }

    /** What the result means for the city that was fought for. */
    private get cityInWords(): string {
        const { cityResId, battleTargetType, battleData } = this.battleECS;
        const winner = battleData.battleWinFightType;
        if (!cityResId || battleTargetType !== enumBattleType.city || winner === undefined) return '';
        const isTaken = winner === BattleFightType.atk;
        const [own, others] = isTaken ? ['攻下了{0}', '{0}失守了'] : ['守住了{0}', '没能攻下{0}'];
        const { name } = DI.Ref.RefMgrcity.getRef('id', cityResId)!;
        return StringUtil.format(FW.G_W(battleData.isShowWin() ? own : others), name);
    }

    protected get goods(): readonly CmdGoods[] {
        return this.battleECS.battleData.tlCmdGoods;
    }

    protected updateView(): void {
        const list = this.com?.tmone<List | undefined>('list');
        if (!list) return;
        list.init(this, (_: number, row: ViewGoods, { id, number }: CmdGoods) => row.updateByRefId(id, number));
        list.update(this.goods);
        // A few stand in the middle.
        list.x = (this.com!.width - Math.min(list.width, list.contentWidth)) / 2;
    }

    /** Closes the gap that a short list leaves above the button. */
    protected putButtonBelow(list: List, rows: number): void {
        this.com!.tm('按钮_关闭').y = list.y + (rows ? list.height + GAP : 0);
    }

    /** Its button, as long as it is up. */
    get wayOut(): Com | undefined {
        return this.com?.visible ? this.com.tm('按钮_关闭') : undefined;
    }

    onClose(): void {
        this.battleECS.closeBattle();
    }
}

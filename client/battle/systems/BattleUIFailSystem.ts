/*
 * Shows a lost battle as a short list of reasons, where a click on a row leads to what mends it.
 * The base class calls init when the screen has been created, and updateView after it and again
 * when the view changes. So the row renderer is set in init, and rows and positions in updateView.
 */
import { DI } from '#app/controller/DI';
import { needsSoldiers } from '#app/game/ctrl/guide/Condition';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import type { Com } from '#platform/ui/Com';
import { defeatReasons, type DefeatReason } from '../defeatReasons';
import { BattleUIResultSystem, GAP } from './BattleUIResultSystem';

/** What soldiers mend who wait in the barracks while cities are fought for. */
const FILLED: readonly DefeatReason['kind'][] = ['空位', '兵种', '兵力'];
/** As many reasons as anybody reads; one less leaves room for what he gets all the same. */
const MOST = 2;

/** The player has lost, and sees what was missing. */
export class BattleUIFailSystem extends BattleUIResultSystem {
    static override readonly __cname: string = 'BattleUIFailSystem';
    protected readonly url = 'ui://战斗/战斗失败';
    protected override readonly picture = '战果_失败.png';
    /**
     * `declare` only narrows the type; the field itself stays the one that the base class fills.
     */
    declare protected com: Com<'ui://战斗/战斗失败'> | undefined;

    protected override init(): void {
        super.init();
        this.com!.tm('list_败因').init(this, this.drawReason);
    }

    protected override updateView(): void {
        super.updateView();
        const { id, militaryRank } = DI.CacheMgr.getCmdRole()!;
        const { battleTargetType, battleData, isInBouts } = this.battleECS;
        const rank = battleTargetType === enumBattleType.duplicateArena ? militaryRank : undefined;
        const reasons = defeatReasons(battleData, id, isInBouts, rank);
        const list = this.com!.tm('list_败因');
        // With goods to show, 2 - 1 = 1 reason is listed, without them up to 2.
        const shown = reasons.slice(0, this.goods.length ? MOST - 1 : MOST);
        list.update(shown, shown.length);
        this.putButtonBelow(list, shown.length);
        const button = this.com!.tm('按钮_关闭');
        // The button has to be placed first, as the goods hang below it. Without reasons it moves
        // up to where their list begins, and the goods follow.
        this.com!.tm('list').y = button.y + button.height + GAP;
    }

    override get remedy(): Com | undefined {
        return this.com?.tm('list_败因').itemOf(0);
    }

    private drawReason(_: number, row: Com<'ui://战斗/组件_战斗_败因'>, reason: DefeatReason): void {
        row.setSelectedPage('类型', reason.kind);
        row.tm('文本_说明').text = reason.text;
        row.setClick(() => void this.help(reason), this);
    }

    private async help({ kind, goto, tab = '' }: DefeatReason): Promise<void> {
        const { CtrlGoto, CtrlMainUI } = DI.CtrlMgr;
        // All three must hold: a reason that soldiers mend, a battle for a city, and soldiers
        // needed. Otherwise the reason's own goto is opened.
        const areWaiting = FILLED.includes(kind) && !!this.battleECS.initParams.cityResId && needsSoldiers();
        if (!areWaiting) return CtrlGoto.gotoView({ key: goto, param: { tabName: tab } });
        CtrlGoto.gotoFunction('world');
        // The button is passed as a function, so it is looked up only after the world has been
        // entered.
        if (await CtrlGoto.enterWorld())
            await CtrlGoto.pointAt(() => CtrlMainUI.mainUIRightTeam.ui?.com.tm('按钮_一键补兵'));
    }
}

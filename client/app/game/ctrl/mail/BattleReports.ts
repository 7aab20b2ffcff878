/*
 * Draws a virtual list of battle reports in which one row at most is unfolded to its heroes. The
 * owner hands over the reports through update, and the list calls the renderer back for the rows
 * it needs. The only state that changes is openIndex: a tap on a row's button sets it and redraws
 * the list, and each row then compares its own index with it.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { UIBase } from '#framework/layer/UIBase';
import type { Com } from '#platform/ui/Com';
import type { CmdForceMailBattle, CmdForceMailBattleHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { TimeUtil } from '#app/utils/TimeUtil';

type Row = Com<'ui://邮件/组件_战斗报告_行'>;

/** `type` of a battle against the zombies in a city. */
const CLEARING = 1;

/** The page with the player's battles: one at a time stands open, with what each hero has done. */
export class BattleReports {
    /**
     * Position in the list, not the id of a report; -1 matches no row, so all are folded. It
     * outlives update, so the same position stays unfolded when new reports arrive.
     */
    private openIndex = -1;

    constructor(
        private readonly view: UIBase,
        private readonly page: Com<'ui://邮件/组件_战斗报告'>,
    ) {
        page.tm('list_infos').initVirtualList(view, (index, row, report) =>
            this.renderListBattleMsgItem(index, row as Row, report as CmdForceMailBattle),
        );
    }

    update(reports: readonly CmdForceMailBattle[]): void {
        this.page.setSelectedPage('列表', reports.length ? '有' : '无');
        this.page.tm('list_infos').update(reports);
    }

    private renderListBattleMsgItem(index: number, row: Row, report: CmdForceMailBattle): void {
        const { cityId, isAtk, isWin, sendTime, targetForce, achievement, type } = report;
        const { name } = DI.Ref.RefMgrcity.getRef('id', cityId)!;
        row.tm('lb_city').text =
            type === CLEARING ? name + FW.G_W('清除丧尸') : StringUtil.format(FW.G_W('{0}之战'), name);
        row.tm('lb_city').setClick(() => DI.ModelMgr.ModelChat.onClickCityLink(cityId), this.view);
        row.tm('组件_阵营图标1').updateByRefId(DI.CacheMgr.getCmdRole()!.force);
        row.tm('组件_阵营图标2').updateByRefId(targetForce);
        row.setSelectedIndex('状态', isAtk ? 0 : 1);
        row.setSelectedIndex('战况', isWin ? 0 : 1);
        row.tm('lb_time').text = TimeUtil.time2String2(sendTime, true);
        row.tm('lb_6').text = String(achievement);
        this.drawFigures(row, report);

        const isOpen = index === this.openIndex;
        row.setSelectedPage('展开', isOpen ? '是' : '否');
        row.tm('按钮_展开').title = isOpen ? FW.G_W('收起') : FW.G_W('详情');
        // isOpen is the state at drawing time: the open row's button passes -1 and folds it,
        // another row's passes its own index and thereby folds the one that was open before.
        row.tm('按钮_展开').setClick(() => this.open(isOpen ? -1 : index), this.view);
        row.tm('按钮_前往').setClick(() => DI.ModelMgr.ModelChat.onClickCityLink(cityId), this.view);
        // A folded row gets an empty list instead of being skipped, since a virtual list reuses
        // its rows and the heroes of another battle would stay in it.
        const heroes = isOpen ? report.tlCmdForceMailBattleHero : [];
        row.tm('list_hero').init(this.view, this.drawHero);
        row.tm('list_hero').update(heroes, heroes.length);
    }

    private open(index: number): void {
        this.openIndex = index;
        this.page.tm('list_infos').refreshVirtualList();
    }

    private drawFigures(
        row: Row,
        { totalSoldier, killNumber, dieNumber, achievement }: Omit<CmdForceMailBattleHero, 'resId'>,
    ): void {
        // The order of the array is the numbering of the labels: totalSoldier goes to lb_1,
        // achievement to lb_4.
        [totalSoldier, killNumber, dieNumber, achievement].forEach((num, i) => {
            row.tm(`lb_${(i + 1) as 1 | 2 | 3 | 4}`)
                .setVar('num', num)
                .flushVars();
        });
    }

    private readonly drawHero = (
        _: number,
        item: Com<'ui://邮件/组件_战斗报告_英雄'>,
        hero: CmdForceMailBattleHero,
    ): void => {
        const { resId, totalSoldier, killNumber, dieNumber, dieHeroNumber, achievement } = hero;
        item.tm('com_item_hero').updateByRefId(resId);
        item.tm('text_name').text = DI.Ref.getRefNameById(resId);
        item.tm('text_fallen').text = dieHeroNumber ? FW.G_W('全军覆没') : '';
        [totalSoldier, killNumber, dieNumber, achievement].forEach((num, i) => {
            item.tm(`lb_${(i + 1) as 1 | 2 | 3 | 4}`).text = String(num);
        });
    };
}

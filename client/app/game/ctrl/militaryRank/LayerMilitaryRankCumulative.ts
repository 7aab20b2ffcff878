/*
 * Lists the limits and rights that the player's privileges give him, under the icon and name of
 * his rank. `updateView` has the sum worked out anew, turns each entry of `LINES` into a text or
 * drops it, and hands the rest to the list, whose renderer splits each text into title and value.
 * It runs at the start and again whenever the view changes its size.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { COLORS, readGrade } from '#app/game/model/hero/heroRules';
import { effectOf, type MilitaryInfos } from '#app/game/model/militaryRank/rankRules';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** What is told of the player's limits and rights, in this order; as they stand unless said otherwise. */
const LINES: readonly [field: keyof MilitaryInfos, text: string, inWords?: (value: number) => string | number][] = [
    ['maxBuildingLevel', '建筑等级上限:{0}'],
    ['maxBuildingStar', '建筑星级:{0}'],
    ['maxHeroStars', '英雄星级上限:{0}星', (grade) => COLORS[Math.min(readGrade(grade).color, COLORS.length - 1)]!],
    ['maxHeroLevel', '英雄等级上限:{0}'],
    ['maxSkillLevel', '技能等级上限:{0}'],
    ['soldierProduceAdd', '单次招募数量:{0}'],
    ['maxSoldierNumAdd', '额外编队数量:{0}'],
    ['magnificationOfSoldierDeath', '死亡士兵战功倍率:{0}倍', (rate) => rate / 1000],
    ['maxBarrackAmount', '兵营上限:{0}'],
    ['maxPveWeaponLevel', '机枪等级上限:{0}'],
    ['bankMoneyUp', '银行点击获得钞票数量增加:{0}', (rate) => `${rate / 10}%`],
    ['canBeAppointedMayor', '可被任命执政官:{0}'],
    ['canRetreat', '可撤军:{0}'],
    ['canDash', '可突进:{0}'],
    ['autoTrain', '自动练兵:{0}'],
];

interface Line {
    field: keyof MilitaryInfos;
    text: string;
}

/** All that the player's privileges add up to. */
export class LayerMilitaryRankCumulative extends GameLayer.of('ui://军衔/组件_军衔_累计') {
    static override readonly __cname = 'LayerMilitaryRankCumulative';

    override init(): void {
        // The list has to know its renderer before `updateView` gives it rows.
        this.com.tm('list').init(this, this.renderList);
        this.updateView();
    }

    /** More of them stand side by side on a phone held sideways. */
    override onViewResize(): void {
        super.onViewResize();
        this.updateView();
    }

    private updateView(): void {
        const { com } = this;
        const { CtrlMilitaryRank } = DI.CtrlMgr;
        // The sum is otherwise renewed by replies of the server, so a rank that has changed since
        // then is taken in here.
        CtrlMilitaryRank.updatePrivileges();
        const lines = LINES.flatMap(([field, text, inWords = String]): Line | [] => {
            const value = CtrlMilitaryRank.MilitaryInfos[field];
            // Zero and false both mean that there is nothing to tell, and the empty array makes
            // `flatMap` skip the line.
            if (!value) return [];
            // A right is just yes; a number goes through its own wording or is written as it is. A
            // death rate of 1500 becomes 1.5 within its text.
            return { field, text: StringUtil.format(FW.G_W(text), value === true ? FW.G_W('是') : inWords(value)) };
        });
        const { name, icon } = DI.Ref.RefMgrmilitaryRank.getRef('id', DI.CacheMgr.getCmdRole()!.militaryRank)!;
        com.tm('icon').url = icon;
        com.tm('text_rank').text = name;
        // Counts the lines that are shown, not all that could be.
        com.tm('text_count').setVar('num', lines.length).flushVars();
        com.tm('list').update(lines, lines.length);
        com.toCenter();
    }

    /** What it is stands above how much of it there is. */
    private renderList(_: number, item: Com<'ui://军衔/组件_军衔_累计_行'>, { field, text }: Line): void {
        // 建筑等级上限:20 becomes the title 建筑等级上限 and the value 20. Translations have to keep this
        // plain colon, or the value stays empty.
        const [title = '', value = ''] = text.split(':');
        item.tm('icon').url = DI.Ref.RefMgrmilitaryType.getRef('type', effectOf(field))!.icon;
        item.tm('title').text = title;
        item.tm('text').text = value;
        // The value itself tells the kind: true is a right, a number is a limit.
        item.setSelectedPage('类型', DI.CtrlMgr.CtrlMilitaryRank.MilitaryInfos[field] === true ? '权利' : '上限');
    }
}

export const MilitaryRankCumulative = GameLayerProxy.of('MilitaryRankCumulative', LayerMilitaryRankCumulative);

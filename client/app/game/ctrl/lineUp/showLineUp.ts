import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import { BigNum } from '#libutil/BigNum';
import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { CommonUtils } from '#app/game/ctrl/utils/CommonUtils';
import { showGrade } from '#app/game/fguiExtend/heroes/heroStars';
import { stretchRow } from '#app/game/uiBase/stretchRow';

/* Line-ups, as all modes show them. */

/** Who fights on a place: a player's hero, or one of an army. */
export interface LineUpHero {
    readonly resId: number;
    readonly level: number;
    readonly grade: number;
    readonly infactPower: string;
}

/** The usual height of a place. */
const PLACE = 168;

export type LineUpRow = Com<'ui://公用0组件/组件_上阵英雄'>;

/** Draws one place. `why` is read where nobody stands; once it has been fought for, one sees who has won. */
export function showPlace(row: LineUpRow, hero: LineUpHero | undefined, why = '', hasWon?: boolean): void {
    row.setSelectedPage('英雄', hero ? '有' : '无');
    row.setSelectedPage('战果', hasWon === undefined ? '无' : hasWon ? '胜' : '败');
    row.tm('文本_提示').text = why;
    if (!hero) return;
    const { resId, level, grade, infactPower } = hero;
    const { RefMgrhero, RefMgrresheroquality, RefMgrsoldier } = DI.Ref;
    const { quality, name, iconKapai, firstSoldierType, secondSoldierType } = RefMgrhero.getRef('resId', resId)!;
    row.tm('icon_quality').url = RefMgrresheroquality.getRef('quality', quality)!.kapaiIconBg;
    row.tm('icon').url = iconKapai;
    showGrade(row.tm('star'), grade);
    row.tm('icon_front').url = RefMgrsoldier.getRef('resId', firstSoldierType)!.typeIcon;
    row.tm('icon_rear').url = RefMgrsoldier.getRef('resId', secondSoldierType)!.typeIcon;
    row.tm('文本_名字').text = CommonUtils.ChangeTxtByQ(quality, name);
    row.tm('文本_等级').text = StringUtil.format(FW.G_W('LV.{0}'), level);
    row.tm('文本_战力').text = BigNum.shortNum(infactPower);
}

/** Turns whoever stands on a place towards his rival, and says which of the two is stronger. `side` 1 is the right one. */
export function showDuel(
    row: LineUpRow,
    side: 0 | 1,
    hero: LineUpHero | undefined,
    rival: LineUpHero | undefined,
): void {
    row.setSelectedPage('侧', side ? '右' : '左');
    row.tm('icon').scaleX = side ? -1 : 1;
    const lead = hero && rival ? Number(hero.infactPower) - Number(rival.infactPower) : 0;
    row.setSelectedPage('对手', lead ? (lead > 0 ? '更弱' : '更强') : '无');
}

/** The places share the height of the screen; `usual` is less where much else is on it. */
export function fitPlace(list: List, row: LineUpRow, usual = PLACE): void {
    stretchRow(list, row, usual);
}

/** Draws who leads one row of a hero's soldiers beside him; `heroId` 0: nobody. */
export function showAdjutant(slot: Com<'ui://公用0组件/组件_副官'>, heroId = 0): void {
    const adjutant = heroId ? DI.CacheMgr.getCmdHero(heroId) : undefined;
    slot.setSelectedPage('空', adjutant ? '否' : '是');
    if (adjutant) slot.tm('com_item_hero').updateByCmdX(adjutant);
}

export type CandidateRow = Com<'ui://公用0组件/组件_候选英雄'>;

/** Draws a hero to choose, with the place that he has in the line-up; -1: none. */
export function showCandidate(row: CandidateRow, hero: CmdHero, place: number, isChosen: boolean): void {
    row.tm('com_item_hero').updateByCmdX(hero);
    row.tm('text_att').setVar('att', BigNum.shortNum(hero.infactPower)).flushVars();
    row.tm('文本_英雄名字').text = DI.Ref.getRefNameById(hero.resId);
    row.tm('文本_阵位').text = StringUtil.format(FW.G_W('{0}号位'), place + 1);
    row.tm('通用_战术').showTactic(hero.resId);
    row.setSelectedPage('上阵', place < 0 ? '否' : '是');
    row.setSelectedPage('选中', isChosen ? '是' : '否');
}

/** Lets the finger carry a row to another place of its list. `onMove` is told where to, and draws the list anew. */
export function letDrag(list: List, row: Com, index: number, canMove: boolean, onMove: (to: number) => void): void {
    let start = { x: 0, y: 0, order: 0 };
    row.draggable = canMove;
    // Rows are reused: they must forget whom they carried before.
    row.removeOn('dragBegin');
    row.removeOn('dragEnd');
    row.setOn('dragBegin', () => {
        start = { x: row.x, y: row.y, order: row.sortingOrder };
        // Above the rows that it passes: the first one lies highest.
        row.sortingOrder = Infinity;
    });
    row.setOn('dragEnd', () => {
        const [width, height] = [row.width + list.columnGap, row.height + list.lineGap];
        const columns = Math.max(Math.floor((list.width + list.columnGap) / width), 1);
        const column = (index % columns) + Math.round((row.x - start.x) / width);
        const line = Math.floor(index / columns) + Math.round((row.y - start.y) / height);
        row.sortingOrder = start.order;
        row.setPosition(start.x, start.y);
        const to = columns * line + Math.min(Math.max(column, 0), columns - 1);
        onMove(Math.min(Math.max(to, 0), list.itemCount - 1));
    });
}

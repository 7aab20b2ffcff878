/*
 * Fills two prepared rows from a hero's soldier records by position: record 0 goes to the front
 * row and record 1 to the rear, with quality looked up by soldier id and grade.
 */
import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import type { CmdHero } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

type Row = Com<'ui://英雄新/组件_英雄_士兵'>;

/** Shows the two rows of a hero's army. */
export function drawSoldiers(rows: readonly [front: Row, rear: Row], { cmdHeroSoldierInfo }: CmdHero): void {
    cmdHeroSoldierInfo.forEach(({ resId, grade, attack, defence, armyNumber }, place) => {
        const item = rows[place];
        // A record beyond the two rows is skipped, and a row without a record keeps what it showed
        // before.
        if (!item) return;
        const quality = DI.Ref.RefMgrsoldierGrade.getRef(['resId', 'grade'], resId, grade)?.quality;
        item.tm('com_soldier').updateByRefId2(resId, quality);
        item.title = `${FW.G_W(place ? '后军' : '前军')} ${DI.Ref.getRefNameById(resId)}`;
        item.tm('text_attack').text = String(attack);
        item.tm('text_defence').text = String(defence);
        item.tm('text_army').text = String(armyNumber);
    });
}

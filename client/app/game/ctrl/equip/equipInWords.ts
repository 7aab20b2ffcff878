/*
 * Turns equipment data into the coloured texts that the screens show. The smaller functions word a
 * single bonus, a refined value, a name or a wearer; `equipLines` combines them into one flat list
 * of headlines and lines. They read the reference tables and the cache but change neither, so a
 * screen calls them again after a change.
 */
import { inColor } from '#app/game/uiBase/inColor';
import { FW } from '#framework/FW';
import type { CmdEquip } from '#protobuf/messages';
import { DI } from '#app/controller/DI';
import { ONLY } from '#app/ref/skillRules';
import { CommonUtils } from '#app/game/ctrl/utils/CommonUtils';
import { suitOf } from '#app/game/model/equip/equipRules';
import type { Bonus } from '#app/game/model/hero/strengthRules';

/** A line of what a piece brings, or the headline over such lines. */
export interface EquipLine {
    text: string;
    isTitle?: boolean;
}

const DIM = '#8d949c';
const dim = (text: string): string => inColor(DIM, text);

/**
 * Written as prefix, name, plus sign and value. `type` picks the prefix from ONLY; a type without
 * an entry gets none.
 */
export function bonusInWords({ attribute, value, type = 0 }: Bonus): string {
    const { RefMgrattribute } = DI.Ref;
    const name = RefMgrattribute.getRef('id', attribute)?.name ?? '';
    return `${FW.G_W(ONLY[type] ?? '')}${name}+${RefMgrattribute.getAttributeValueStr(attribute, value)}`;
}

/** A refined value in the colour of its quality; nothing for an empty line. */
export function refineInWords(refineId: number): string {
    // An id without a row gives an empty string, and callers rely on that: they put their own text
    // after `||`.
    const row = DI.Ref.RefMgrequipRefine.getRef('resId', refineId);
    return row ? CommonUtils.ChangeTxtByQ(row.quality, bonusInWords(row.attribute)) : '';
}

/** The name in its colour, with the level of strength. */
export function equipName(resId: number, level = 0): string {
    const { name, suitQuality } = DI.Ref.RefMgrequip.getRef('resId', resId)!;
    // Level 0 leaves the suffix out, so an unstrengthened piece shows its bare name.
    return CommonUtils.ChangeTxtByQ(suitQuality, level ? `${name}+${level}` : name);
}

export const wearerName = ({ heroId }: Pick<CmdEquip, 'heroId'>): string =>
    DI.Ref.RefMgrhero.getRef('resId', heroId)?.name ?? FW.G_W('无');

/** All that a piece brings to who wears it: stars, strength, refined values and its suit. What isn't reached yet is grey. */
export function equipLines(equip: CmdEquip): EquipLine[] {
    const { RefMgrequip, RefMgrequipLevel, RefMgrsuitDesc } = DI.Ref;
    const { type, commonId, sameType, sameName } = RefMgrequip.getRef('resId', equip.resId)!;
    // The levels reached so far. Base values come from the last of them alone, which relies on the
    // table being in ascending order, while special bonuses are gathered from all. At level 3 that
    // is the base of level 3 and the specials of 1, 2 and 3.
    const levels = (RefMgrequipLevel.getTlRef('type', type) ?? []).filter(({ level }) => level <= equip.level);
    const hero = DI.CacheMgr.getCmdHero(equip.heroId);
    const suit = hero && suitOf(hero, DI.CacheMgr.getTlCmdEquip(), DI.Ref);
    // Pieces count only if the wearer's suit is the one this piece belongs to. With another suit
    // the number is 0, and the bonuses below are grey.
    const worn = suit?.sameType === sameType ? suit.num : 0;
    const sections: [title: string, lines: string[]][] = [
        [
            '星级属性',
            (RefMgrequip.getTlRef('commonId', commonId) ?? []).flatMap(({ quality, skillDesc }) => {
                // An empty array makes `flatMap` drop the row, so stars without a text leave no
                // blank line.
                if (!quality || !skillDesc) return [];
                return quality <= equip.quality ? skillDesc : dim(`${skillDesc}（${quality}${FW.G_W('星')}）`);
            }),
        ],
        ['洗炼属性', equip.tlCmdEquipRefine.flatMap(({ resId }) => refineInWords(resId) || [])],
        ['强化属性', (levels.at(-1)?.attributeBase ?? []).slice(0, 1).map(bonusInWords)],
        ['特殊强化', levels.flatMap(({ attributeHigh }) => attributeHigh).map(bonusInWords)],
        [
            `${sameName ?? ''}套装`,
            (RefMgrsuitDesc.getRef('resId', sameType)?.property ?? []).map(({ type: pieces, desc }) => {
                const text = `${pieces}${FW.G_W('件')}：${desc}`;
                // With 2 pieces worn, the bonus for 2 keeps its colour and the one for 4 is
                // dimmed.
                return worn >= pieces ? text : dim(text);
            }),
        ],
    ];
    // A section without lines loses its headline too. One with two lines becomes three entries,
    // the first marked as title.
    return sections.flatMap(([title, lines]) =>
        lines.length ? [{ text: FW.G_W(title), isTitle: true }, ...lines.map((text) => ({ text }))] : [],
    );
}

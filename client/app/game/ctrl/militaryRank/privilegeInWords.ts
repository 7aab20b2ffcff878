/*
 * Turns one effect of a military privilege into the line the player reads. The effect's type picks
 * a text from a table, and its number, divided by the unit where the table names one, fills the
 * placeholder.
 */
import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumMilitaryType as Type } from '#app/generated/refGen/RefEnum';
import { MORE_DRAWS } from '#app/game/model/hero/recruitRules';

type Effect = RefRows['militaryPrivilege']['effect'][number];

/** Grades of a hero's star, and thousandths of a hundredth. */
const [STAR, PERCENT] = [5, 10];

/** What each effect of a privilege does, and by what its number is to be divided. */
const TEXTS: Record<Type, [text: string, unit?: number]> = {
    [Type.add_building_level_limit]: ['建筑等级上限+{0}'],
    [Type.add_building_star_limit]: ['建筑星级上限+{0}'],
    [Type.add_hero_star_limit]: ['英雄星级上限+{0}星', STAR],
    [Type.add_hero_level_limit]: ['英雄等级上限+{0}'],
    [Type.add_skill_level_limit]: ['技能等级上限+{0}'],
    [Type.add_formation]: ['额外编队+{0}'],
    [Type.achievementRate]: ['击败士兵战功+{0}%', PERCENT],
    [Type.add_soldier_produce]: ['单次练兵数量+{0}'],
    [Type.add_soldier_limit]: ['兵营上限+{0}'],
    [Type.canCastellan]: ['可被任命执政官'],
    [Type.canRetreat]: ['英雄可撤退'],
    [Type.canDash]: ['英雄可突击'],
    [Type.add_weapon_level_limit]: ['机枪等级上限+{0}'],
    [Type.bank_add]: ['银行点击收益+{0}%', PERCENT],
    [Type.canAutoSoldierProduce]: ['自动练兵'],
    [Type.skil_reset]: ['技能遗忘'],
    [Type.military_rank_level_limit]: ['兵阶上限{0}级'],
    [Type.strategy]: ['英雄战术'],
    [Type.soldierTech]: ['兵种科技'],
    [Type.heroExplore]: ['每日探险+{0}次'],
    [Type.drawcard]: [`每日普通招募+${MORE_DRAWS}次`],
    [Type.equip_strengthen]: ['装备强化'],
    [Type.add_heroSecond]: ['任命副将'],
    [Type.add_sixthSkill]: ['前军、后军第六个技能栏位'],
};

/**
 * The row's type is a plain value that is cast, so a type without an entry in the table would make
 * the destructuring throw.
 */
export function effectInWords({ type, number }: Effect): string {
    // A text without a unit shows the number as it stands; with STAR, 10 grades become 2 stars,
    // and with PERCENT, 50 becomes 5%.
    const [text, unit = 1] = TEXTS[type as Type];
    return StringUtil.format(FW.G_W(text), number / unit);
}

import { BigNum } from '#libutil/BigNum';
import type { CmdHero } from '#protobuf/messages';
import { goodsKinds, type GoodsType } from '#app/ref/goodsRules';
import type { MilitaryInfos } from '#app/game/model/militaryRank/rankRules';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';

/** The colours that heroes grow through. */
export const COLORS = ['蓝', '紫', '橙', '红'] as const;
const STEPS_OF_STAR = 5;
const STEPS_OF_COLOR = 30;

/** What `produceType` says of a hero who hunts a beast. */
export const IN_BATTLE = 201;
/** Work of a higher kind keeps a hero from everything else. */
export const LIGHT_WORK = 3;

/** The three numbers that a hero's grade packs: five steps make a star, five full stars lead to the next colour. */
export function readGrade(grade = 0): { color: number; star: number; step: number } {
    const inColor = grade % STEPS_OF_COLOR;
    return {
        color: Math.floor(grade / STEPS_OF_COLOR),
        star: Math.floor(inColor / STEPS_OF_STAR),
        step: inColor % STEPS_OF_STAR,
    };
}

/** The id of a hero's fragments, or of what awakens him. */
export function heroPartId(
    heroId: number,
    part: GoodsType.heroFragment | GoodsType.heroAwake,
    { RefMgridConfig }: Pick<RefBase, 'RefMgridConfig'>,
): number {
    return heroId + RefMgridConfig.getRef('key', goodsKinds[part]!.offset!).fragmentFormula;
}

/** The one order of heroes in lists and choices: march teams first, then by power, then by id. */
export function inDisplayOrder(heroes: readonly CmdHero[], isInTeam: (heroId: number) => boolean): readonly CmdHero[] {
    return heroes.toSorted(
        (a, b) => Number(isInTeam(b.resId)) - Number(isInTeam(a.resId)) || byPower(a, b) || a.resId - b.resId,
    );
}

/** The strongest first. */
export function byPower(a: CmdHero, b: CmdHero): number {
    return Math.sign(Number(BigNum.minus(b.infactPower, a.infactPower)));
}

/** What a hero was born with, and what an awakening adds, as ids and in words. From season 2 on others hold. */
export const talentsIn = (season: number, row: RefRows['hero']) =>
    season > 1
        ? {
              born: { ids: row.tanlent_2, texts: row.tanlentDesc_2 },
              awakened: { ids: row.evoluteTanlent_2, texts: row.evoluteTanlentDesc_2 },
          }
        : {
              born: { ids: row.tanlent, texts: row.tanlentDesc },
              awakened: { ids: row.evoluteTanlent, texts: row.evoluteTanlentDesc },
          };

/** The highest level that a player's rank allows his heroes. */
export const highestLevel = ({ maxHeroLevel }: Pick<MilitaryInfos, 'maxHeroLevel'>, ref: RefBase): number =>
    Math.min(ref.RefMgrheroLevel.getRefAll().at(-1)!.level, maxHeroLevel);

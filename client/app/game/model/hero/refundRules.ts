import { itemType, roleProperty } from '#app/generated/refGen/RefEnum';
import type { RefBase, RefRows } from '#app/generated/refGen/RefBase';
import { GoodsType, times, together, wholeOf, type Goods } from '#app/ref/goodsRules';
import type { CmdHero, CmdHeroSkillInfo } from '#protobuf/messages';
import { heroPartId } from './heroRules';
import { SKILL_TYPES, slotsWith } from './heroSkillRules';

/* What comes back from things that can't be undone: screens show it before, the server pays by it. */

/** The skills that a hero came with; all others he has learned. */
export function bornWith(heroId: number, ref: RefBase): number[] {
    const { skills, firstSkills, secondSkills, assistSkills } = ref.RefMgrhero.getRef('resId', heroId)!;
    const bond = ref.RefMgrheroFetters.getRef('resId', heroId)?.skillId ?? 0;
    return [...skills, ...firstSkills, ...secondSkills, ...assistSkills, bond];
}

/** All that was paid for a skill. What the hero came with cost nothing at first. */
export function skillRefund(heroId: number, { commonId, level }: CmdHeroSkillInfo, ref: RefBase): Goods[] {
    const first = bornWith(heroId, ref).includes(commonId) ? 2 : 1;
    return together(range(first, level).flatMap((at) => ref.RefMgrskill.getRef('resId', commonId + at)?.consume ?? []));
}

/** A rebirth gives back levels as books, stars, the grades of soldiers and skills. */
export function rebirthRefund(hero: CmdHero, ref: RefBase): Goods[] {
    const { resId, grade } = hero;
    const stars = range(1, grade).flatMap((at) => ref.RefMgrheroStar.getRef('grade', at) ?? []);
    const fragments = stars.reduce((sum, { expendHeroNumber }) => sum + expendHeroNumber, 0);
    const power = stars.reduce((sum, { number }) => sum + number, 0);
    return together([
        ...booksFor(experienceOf(hero, ref), ref),
        { resId: heroPartId(resId, GoodsType.heroFragment, ref), number: fragments },
        { resId: roleProperty.power, number: power },
        ...hero.cmdHeroSoldierInfo.flatMap((row) =>
            range(1, row.grade).flatMap(
                (at) => ref.RefMgrsoldierGrade.getRef(['resId', 'grade'], row.resId, at)?.consume ?? [],
            ),
        ),
        ...SKILL_TYPES.flatMap((type) => slotsWith(hero, type).flatMap((slot) => skillRefund(resId, slot, ref))),
    ]);
}

/** Diamonds for a rebirth: each of a player's costs more than the one before, up to the last price. */
export function rebirthPrice(rebirths: number, { RefMgrgameConfig }: RefBase): number {
    const prices: readonly number[] = RefMgrgameConfig.getRef('key', 'heroResetDiamond').value;
    return prices[rebirths] ?? prices.at(-1)!;
}

/** All levels and grades of a hero's tactics. */
export const tacticsRefund = ({ tlCmdHeroStrategyInfo }: CmdHero, ref: RefBase): Goods[] =>
    together(
        tlCmdHeroStrategyInfo.flatMap(({ id, level, grade }) => [
            ...range(1, level).flatMap((at) => ref.RefMgrstrategy.getRef(['id', 'level'], id, at)?.consume ?? []),
            ...range(2, grade).flatMap((at) => ref.RefMgrstrategyGrade.getRef(['id', 'grade'], id, at)?.consume ?? []),
        ]),
    );

/** What fragments of heroes give that are taken apart. */
export function decomposed(fragments: readonly { resId: number; number: number }[], ref: RefBase): Goods[] {
    const { value: power } = ref.RefMgrgameConfig.getRef('key', 'heroDecomposeElectricity');
    return together(
        fragments.flatMap(({ resId, number }) => {
            const each = ref.RefMgrhero.getRef('resId', wholeOf(resId, ref))?.decompose ?? [];
            return times([...each, { resId: roleProperty.power, number: power }], number);
        }),
    );
}

function experienceOf({ level, exp }: CmdHero, ref: RefBase): number {
    return range(2, level).reduce((sum, at) => sum + (ref.RefMgrheroLevel.getRef('level', at)?.exp ?? 0), exp);
}

/** Books that teach as much, the thickest first; the rest of the last one comes on top. */
function booksFor(exp: number, ref: RefBase): Goods[] {
    const worth = ({ effects }: RefRows['item']): number => effects[0]!.number!;
    const books = ref.RefMgritem.getTlRef('type', itemType.heroExp)!.toSorted((a, b) => worth(b) - worth(a));
    let left = exp;
    return books.map((book, i) => {
        const number = i < books.length - 1 ? Math.floor(left / worth(book)) : Math.ceil(left / worth(book));
        left -= number * worth(book);
        return { resId: book.resId, number };
    });
}

const range = (first: number, last: number): number[] =>
    Array.from({ length: Math.max(last - first + 1, 0) }, (_, i) => first + i);

import type { RefBase } from '#app/generated/refGen/RefBase';
import type { CmdBattleWrap } from '#protobuf/messages';
import type { Fighter, FighterRow } from './Fighter';
import { fight, type LineUp } from './fight';
import { writeReport } from './report';

/** Found by trying: with it everything is there, nobody is left when his pair is over, and the first skill that is parried has a name. */
const SEED = 12;

/** A second general with the skills that he brings. */
type Second = readonly [heroId: number, ...skills: number[]];
type Cast = readonly [heroId: number, skills: readonly number[], front: Second, rear: Second];

/** Friends with a skill for all three of them. */
const ATTACKERS: readonly Cast[] = [
    [640001, [801910, 850410, 840210], [610002, 810410, 820225], [610004, 830610, 820325]],
    [620004, [801510, 850410, 801310], [600004, 810410, 820225], [600003, 830310, 820425]],
    [600001, [800410, 850410], [610003, 810310, 820125], [600006, 830410, 820425]],
];
/** Fire, poison and shields, and nothing does them harm for long. */
const DEFENDERS: readonly Cast[] = [
    [600002, [800710, 840410, 801710], [600006, 810310, 820125], [600003, 830410, 820425]],
    [610001, [800210, 840410, 801310], [610002, 810210, 820225], [610004, 830310, 820325]],
];

/** A battle in which all happens that ever can: for whoever draws replays, or changes how they play. */
export function showcase(ref: RefBase, seed = SEED): CmdBattleWrap[] {
    const sides = [lineUp(ref, 1, '守夜人', ATTACKERS), lineUp(ref, 2, '不归人', DEFENDERS)] as const;
    return writeReport(ref, fight(ref, sides, seed), { battleId: 'showcase', startTime: 0 });
}

/** With figures of their own: whatever becomes of the tables of growth, the battle stays the same. */
function lineUp(ref: RefBase, force: number, name: string, cast: readonly Cast[]): LineUp {
    const heroes = cast.map(([heroResId, skills, ...seconds]): Fighter => {
        const hero = ref.RefMgrhero.getRef('resId', heroResId)!;
        const kinds = [hero.firstSoldierType, hero.secondSoldierType];
        const [front, rear] = seconds.map(([assistantResId, ...assistSkills], i): FighterRow => ({
            resId: kinds[i]!,
            level: 3,
            attack: 1400,
            defence: 500,
            speed: 50,
            life: 1500,
            initLife: 1500,
            skills: [],
            assistSkills,
            assistantResId,
        }));
        return {
            roleId: force,
            roleName: name,
            heroResId,
            heroLevel: 60,
            force,
            evolute: false,
            titleId: 0,
            armyId: 0,
            attributes: force === 1 ? [80, 90, 90, 90] : [90, 80, 80, 80],
            rows: [front!, rear!],
            skills,
            bonuses: [],
        };
    });
    return { force, heroes };
}

import { FW } from '#framework/FW';
import type { RefRows } from '#app/generated/refGen/RefBase';
import type { Ref } from '#app/ref/Ref';
import { ONLY } from '#app/ref/skillRules';
import { Against } from './tacticsRules';

type Tactics = RefRows['strategy'];
type Bonus = Tactics['attribute'][number];

/** The part of a tactic's level that is told: what each level adds, what the last one of a grade adds, or what helps against another tactic. */
export type TacticsPart = 1 | 2 | 3;
const COLUMNS = { 1: 'attributeBase', 2: 'attributeHigh', 3: 'attribute' } as const;

export function tacticsInWords(row: Tactics, part: TacticsPart, ref: Ref): string {
    const bonuses = row[COLUMNS[part]];
    if (!bonuses.length) return part === 1 ? FW.G_W('升级增加被动属性') : '';
    const first = part === 3 ? against(ref.RefMgrstrategy.getRef('id', row.strategyId)?.name) : only(bonuses[0]!);
    return first + join(bonuses.map((bonus) => inWords(bonus, ref, bonus.attribute === FIRST)));
}

export function tacticsGradeInWords({ attribute, conditions }: RefRows['strategyGrade'], ref: Ref): string {
    if (!attribute.length) return '';
    const [condition] = conditions;
    const rival =
        condition?.type === Against.job
            ? ref.RefMgrheroJob.getRef('jobId', condition.value)?.name
            : condition && ref.RefMgrstrategy.getRef('id', condition.value)?.name;
    return (condition ? against(rival) : '') + join(attribute.map((bonus) => only(bonus) + inWords(bonus, ref)));
}

/** The attribute of those who always act first: there is nothing to count. */
const FIRST = 1051;

function inWords({ attribute, value }: Bonus, ref: Ref, isPlain = false): string {
    const { RefMgrattribute } = ref;
    const { name } = RefMgrattribute.getRef('id', attribute)!;
    return isPlain ? name : `${name}+${RefMgrattribute.getAttributeValueStr(attribute, value)}`;
}

const against = (name = ''): string => FW.G_W('对战') + name;
const only = ({ type = 0 }: Bonus): string => FW.G_W(ONLY[type] ?? '');
const join = (parts: readonly string[]): string => `${parts.join(' , ')} `;

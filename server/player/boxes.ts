import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { RefBase } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { type Goods, together } from '#app/ref/goodsRules';
import type { CmdGoods } from '#protobuf/messages';
import { pick, roll } from '../chance';
import { count, countOf } from './counts';
import { grant, spend } from './goods';
import { refuse } from '../Refusal';
import { remind } from '../reminders';
import type { Turn } from '../Turn';

/* Boxes that leave it to luck, and the row of rewards for opening them. */

/** Who waits in the first two boxes of every player. */
const FIRST_HEROES = [610001, 620011];
const LUCKY = 1;

/** Whether a box leaves it to luck, or lets the player choose. */
export const isLucky = (boxId: number, ref: RefBase): boolean =>
    ref.RefMgritemBox.getRef('boxResId', boxId)?.type === LUCKY;

/** Opens boxes that the player has; the bag and the screen of boxes both come here, each with a limit of its own. */
export function openBoxes(turn: Turn, boxId: number, number: number, most: number): CmdGoods[] {
    if (!isLucky(boxId, turn.ref)) refuse('notUsable');
    useUp(turn, boxId, number, most);
    finishTask(turn);
    return unpack(turn, boxId, number);
}

/** Opens boxes for the thing in them that the player has chosen. */
export function chooseFromBoxes(turn: Turn, boxId: number, number: number, most: number, chosen = 0): CmdGoods[] {
    const { ref } = turn;
    const content = ref.RefMgritemBoxPro.getRef(['boxResId', 'resId'], boxId, chosen) ?? refuse('chooseReward');
    useUp(turn, boxId, number, most);
    finishTask(turn);
    count(turn, enumCondition.boxes, number, boxId);
    return grant(turn, [{ resId: chosen, number: number * content.minNumber }]);
}

/** Some chapters ask to open a box. It counts wherever that happens: whoever has opened his last one in the bag gets no other. */
function finishTask({ role }: Turn): void {
    for (const { id, tlCmdTaskCondition } of Object.values(role.tasks)) {
        const isIt = tlCmdTaskCondition[0]!.type === enumCondition.openBox;
        if (isIt && !role.doneTasks.includes(id)) role.doneTasks.push(id);
    }
}

export function useUp(turn: Turn, resId: number, number: number, most: number): void {
    if (number < 1) refuse('wrongNumber');
    if (number > most) refuse('tooManyAtOnce');
    spend(turn, [{ resId, number }]);
}

/** What lies in some boxes, wherever they come from. */
export function unpack(turn: Turn, boxId: number, number = 1): CmdGoods[] {
    const { ref, role } = turn;
    const found = new Map<number, number>();
    for (let i = 0; i < number; i++) {
        const { resId, number: more } = contentOf(turn, boxId);
        found.set(resId, (found.get(resId) ?? 0) + Number(more));
        count(turn, enumCondition.boxes, 1, boxId);
    }
    role.boxPoints += number * (ref.RefMgrspecialBox.getRef('resId', boxId)?.point ?? 0);
    remindOfPoints(turn);
    return grant(
        turn,
        [...found].map(([resId, amount]) => ({ resId, number: amount })),
    );
}

function contentOf({ role, ref }: Turn, boxId: number): Goods {
    const hero = FIRST_HEROES[countOf(role, enumCondition.boxes)];
    if (hero && !role.CmdHero[hero]) return { resId: hero, number: 1 };
    const rows = ref.RefMgritemBoxPro.getTlRef('boxResId', boxId)!;
    const { resId, minNumber, maxNumber } = pick(role, rows, ({ probability }) => probability);
    return { resId, number: minNumber + Math.floor(roll(role) * (maxNumber - minNumber + 1)) };
}

/** The points that the next reward uses up. After the last reward the row begins anew. */
export function nextPoint({ role, ref }: Turn): number {
    const rewards = ref.RefMgrspecialBoxReward.getRefAll();
    return rewards[role.boxRewards % rewards.length]!.point;
}

/** Takes whatever the points are enough for. */
export function takePointReward(turn: Turn): CmdGoods[] {
    const { role, ref } = turn;
    const rewards: Goods[] = [];
    for (let point = nextPoint(turn); role.boxPoints >= point; point = nextPoint(turn)) {
        role.boxPoints -= point;
        role.boxRewards++;
        rewards.push(...ref.RefMgrspecialBoxReward.getRef('point', point)!.rewards);
    }
    if (!rewards.length) refuse('pointsShort');
    remindOfPoints(turn);
    return grant(turn, together(rewards));
}

const remindOfPoints = (turn: Turn): void =>
    remind(turn, CmdRemindType.item_box, Number(turn.role.boxPoints >= nextPoint(turn)));

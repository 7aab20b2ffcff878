import { FORCES } from '#app/game/model/world/cityRules';
import { Post } from '#app/game/model/main/postRules';
import { contestEnd, contestReward } from '#app/game/model/main/contestRules';
import { proclaim } from '../player/chat';
import { happen } from '../people/happen';
import { sendRewards } from '../player/mail';
import type { Turn } from '../Turn';
import { membersOf } from './members';
import { appoint, nameOf } from './posts';
import { byPower } from './rankings';

/* In the first days of a world the strongest member of each force becomes its president. */

/** The contest comes to its end by itself; in worlds that are older by now, at once. */
export function holdContest(turn: Turn): void {
    const { state } = turn;
    if (state.world.isContestPlanned) return;
    state.world.isContestPlanned = true;
    turn.as(0).later('contestOver', contestEnd(turn.calendar));
}

/** The first ten are paid, and the first of all leads his force from now on. */
export function endContest(turn: Turn): void {
    for (const force of FORCES) {
        const places = membersOf(turn, force).toSorted(byPower);
        places.forEach(({ script, CmdRole }, i) => {
            const reward = script ? [] : contestReward(i + 1, turn.ref);
            if (!reward.length) return;
            sendRewards(turn.as(CmdRole.id), reward, '领袖争霸奖励', `领袖争霸结算了，你的战力在阵营里排第${i + 1}。`);
        });
        const [first] = places;
        if (!first) continue;
        appoint(turn, first, Post.president);
        const { name } = first.CmdRole;
        proclaim(turn, `${name}赢得领袖争霸，成为${nameOf(turn, force)}的总统`);
        happen(turn, 'president', force, { name, force: nameOf(turn, force) });
    }
}

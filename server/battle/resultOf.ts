/*
 * Sums up a fight by bouts: the soldiers left on both sides, the state of each place from the
 * first side's view, and its wins as stars.
 */
import { BattleFightType } from '#app/game/model/battle/battleRules';
import type { CmdCompeteBattleInfo } from '#protobuf/messages';
import type { Fight } from './fight';

/** Who has won each bout, and what share of his soldiers each side has left. */
export function resultOf({ sides, batches, wins }: Fight): Omit<CmdCompeteBattleInfo, 'upRanking' | 'isMax'> {
    // Lives come from the first pair that knows the hero afterwards; one who never fought keeps
    // all his soldiers. With 500 of 2000 left the share is 0.25, and a side without soldiers gets
    // 0 instead of a division by zero.
    const [percent, enemyPercent] = sides.map(({ heroes }) => {
        let [left, all] = [0, 0];
        for (const hero of heroes) {
            if (!hero) continue;
            const lives = batches.find((batch) => batch.after.has(hero))?.after.get(hero);
            hero.rows.forEach(({ life }, i) => {
                left += lives?.[i] ?? life;
                all += life;
            });
        }
        return all && left / all;
    }) as [number, number];
    // The longer side decides how many places there are.
    const places = Math.max(...sides.map(({ heroes }) => heroes.length));
    const tlCmdWinState = Array.from({ length: places }, (_, i) => {
        const hero = sides[0].heroes[i];
        const bout = batches.find(({ heroes }) => heroes[0][0] === hero);
        // Without a bout the place is won if a hero stands there, and lost if it is empty.
        const isWon = bout ? bout.winner === BattleFightType.atk : !!hero;
        return { Rounds: i + 1, status: Number(isWon) };
    });
    return { percent, enemyPercent, tlCmdWinState, star: wins[0] };
}

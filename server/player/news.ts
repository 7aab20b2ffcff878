import type { Turn } from '../Turn';

/** So many things wait to be read by a player who is away. */
const NEWS = 3;

/** A player reads what has become of something, at once or when he is back. */
export function tell(turn: Turn, roleId: number, tips: string): void {
    if (turn.present.has(roleId)) turn.push('CmdTipsBroMsg', { tips }, roleId);
    else if (!turn.before.roles[roleId]?.script) {
        const { role } = turn.as(roleId);
        role.news = [...role.news, tips].slice(-NEWS);
    }
}

import { FW } from '#framework/FW';
import { StringUtil } from '#framework/utils/StringUtil';
import type { CmdBattleAttack, CmdBattleWrap } from '#protobuf/messages';
import { DI } from '#app/controller/DI';

/** With so much more power nobody asks for other reasons. */
const STRONGER = 1.1;

/** What luck brings, and how many blows it is worth each time. */
const LUCK = [
    { of: 'dodge', worth: 1, text: '多闪避{0}次' },
    { of: 'withstand', worth: 1, text: '多抵挡{0}次' },
    { of: 'crit', worth: 0.5, text: '多暴击{0}次' },
    { of: 'block', worth: 0.5, text: '多格挡{0}次' },
] as const;

/** What the winner of a bout has had more of than the loser, in a few words. `side` is the winner's, `lead` how many times the loser's power he has. */
export function whatDecided({ cmdBattleBatch }: CmdBattleWrap, side: 0 | 1, lead: number): string {
    if (lead >= 2) return StringUtil.format(FW.G_W('战力{0}倍'), Number(lead.toPrecision(2)));
    if (lead >= STRONGER) return StringUtil.format(FW.G_W('战力高{0}%'), Math.round(100 * (lead - 1)));
    const { tlCmdBattleForce, tlCmdBattleRound } = cmdBattleBatch!;
    const winner = tlCmdBattleForce[side]!.tlCmdBattleHero[0]!;
    const isOwn = ({ roleId, heroResId }: CmdBattleAttack): boolean =>
        roleId === winner.roleId && heroResId === winner.heroResId;
    const hits = tlCmdBattleRound
        .flatMap(({ tlCmdBattleCombat }) => tlCmdBattleCombat.flatMap(({ tlCmdBattleAction }) => tlCmdBattleAction))
        .flatMap(({ skillResId, tlCmdBattleAttack }) =>
            tlCmdBattleAttack.map((hit) => ({ ...hit, skillResId, isOwn: isOwn(hit), number: hit.actualNumber ?? 0 })),
        );
    const blows = hits.filter(({ number }) => number < 0);
    const blow = blows.reduce((sum, { number }) => sum - number, 0) / Math.max(blows.length, 1);

    const reasons = LUCK.map(({ of, worth, text }) => {
        // A critical blow is the luck of whoever strikes.
        const lucky = hits.filter((hit) => hit[of]).map((hit) => hit.isOwn !== (of === 'crit'));
        const more = lucky.reduce((sum, isWinners) => sum + (isWinners ? 1 : -1), 0);
        return { worth: worth * more * blow, text: StringUtil.format(FW.G_W(text), more) };
    });
    const healed = hits.reduce((sum, { isOwn, number }) => sum + (isOwn ? 1 : -1) * Math.max(number, 0), 0);
    reasons.push({ worth: healed, text: StringUtil.format(FW.G_W('多治疗{0}'), healed) });
    const [best, theirBest] = [false, true].map((isOwn) => bestSkill(blows.filter((hit) => hit.isOwn === isOwn)));
    // Both have skills: half of what one did more would have been done by blows as well.
    const more = (best!.beaten - theirBest!.beaten) / 2;
    reasons.push({ worth: more, text: StringUtil.format(FW.G_W('凭{0}'), best!.name) });

    const first = reasons.reduce((a, b) => (b.worth > a.worth ? b : a));
    return first.worth > 0 ? first.text : FW.G_W('险胜');
}

/** Of the skills that heroes call out, the one that has beaten most. */
function bestSkill(blows: readonly { skillResId: number; number: number }[]): { name: string; beaten: number } {
    const beaten = new Map<string, number>();
    for (const { skillResId, number } of blows) {
        const { name = '', nameImage } = DI.Ref.RefMgrskill.getRef('resId', skillResId) ?? {};
        if (nameImage) beaten.set(name, (beaten.get(name) ?? 0) - number);
    }
    return [...beaten]
        .map(([name, number]) => ({ name, beaten: number }))
        .reduce((a, b) => (b.beaten > a.beaten ? b : a), { name: '', beaten: 0 });
}

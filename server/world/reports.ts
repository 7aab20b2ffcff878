import { BattleFightType } from '#app/game/model/battle/battleRules';
import { CmdRemindType } from '#app/generated/netProto/CmdInterface';
import type { CmdForceMailBattle, CmdForceMailBattleHero } from '#protobuf/messages';
import { type Fight, heroKills, heroLosses } from '../battle/fight';
import type { Fighter } from '../battle/Fighter';
import { tellOnce } from '../player/news';
import { remind } from '../reminders';
import type { Turn } from '../Turn';

/* What a player reads of the battles in which his heroes were. */

/** A battle against the zombies in a city; others are for the city itself. */
export const CLEARING = 1;

/** Writes to everybody who plays and had heroes in a battle of the world. `paid`: the merit for one against zombies. */
export function reportBattle(turn: Turn, cityId: number, fight: Fight, type = 0, paid = 0): void {
    const { sides, winner } = fight;
    const merits = turn.state.world.liveBattles[cityId]?.rewards ?? {};
    sides.forEach(({ heroes }, side) => {
        const own = heroes.filter((hero) => hero !== undefined);
        for (const roleId of new Set(own.map((hero) => hero.roleId))) {
            const role = turn.before.roles[roleId];
            if (!role || role.script) continue;
            writeReport(turn.as(roleId), {
                ...sumUp(
                    own.filter((hero) => hero.roleId === roleId),
                    fight,
                    type ? paid : Number(merits[roleId]?.[0]?.number ?? 0),
                ),
                isAtk: side === 0,
                targetForce: sides[1 - side]!.force,
                cityId,
                sendTime: turn.now,
                isWin: winner === (side === 0 ? BattleFightType.atk : BattleFightType.def),
                type,
            });
        }
    });
}

type Sums = Omit<CmdForceMailBattleHero, 'resId'> & Pick<CmdForceMailBattle, 'tlCmdForceMailBattleHero'>;

/** What each of a player's heroes has done, and all together. Their merit is shared by what each has beaten. */
function sumUp(heroes: readonly Fighter[], { batches }: Fight, merit: number): Sums {
    const [beaten, lost] = [heroKills(batches), heroLosses(batches)];
    const all = heroes.reduce((sum, hero) => sum + (beaten.get(hero) ?? 0), 0);
    const tlCmdForceMailBattleHero = heroes.map((hero) => {
        const [killNumber, dieNumber] = [beaten.get(hero) ?? 0, lost.get(hero) ?? 0];
        const totalSoldier = hero.rows[0].life + hero.rows[1].life;
        return {
            resId: hero.heroResId,
            totalSoldier,
            killNumber,
            dieNumber,
            dieHeroNumber: Number(dieNumber >= totalSoldier),
            achievement: all ? Math.round((merit * killNumber) / all) : 0,
        };
    });
    const sum = (key: Exclude<keyof CmdForceMailBattleHero, 'resId'>): number =>
        tlCmdForceMailBattleHero.reduce((total, hero) => total + hero[key], 0);
    return {
        totalSoldier: sum('totalSoldier'),
        killNumber: sum('killNumber'),
        dieNumber: sum('dieNumber'),
        dieHeroNumber: sum('dieHeroNumber'),
        achievement: merit,
        tlCmdForceMailBattleHero,
    };
}

const hasTaken = ({ isAtk, isWin, type }: CmdForceMailBattle): boolean => isAtk && isWin && type !== CLEARING;

export function writeReport(turn: Turn, report: CmdForceMailBattle): void {
    const { role, ref } = turn;
    const { value: most } = ref.RefMgrgameConfig.getRef('key', 'mailBattleMaxNum');
    const isFirstCity = hasTaken(report) && !role.reports.some(hasTaken);
    role.reports = [...role.reports, report].slice(-most);
    role.newReports++;
    tellOnce(turn, { name: 'CmdNewScoutInfoBroMsg', message: { cmdForceMailBattle: report, isFirstCity } });
}

/** The newest first. The player has seen them then. */
export function readReports({ role, ref }: Turn): CmdForceMailBattle[] {
    if (role.newReports) role.newReports = 0;
    const { value: most } = ref.RefMgrgameConfig.getRef('key', 'mailBattleMaxShowNum');
    return role.reports.slice(-most).toReversed();
}

export const remindOfReports = (turn: Turn): void =>
    remind(turn, CmdRemindType.mail_battle, Math.min(turn.role.newReports, turn.role.reports.length));

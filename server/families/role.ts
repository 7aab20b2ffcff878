/*
 * Answers a player's requests about himself, from signing in to military ranks, and lets him look
 * at others. A session starts with RoleLogin, which finds the account; an account without a role
 * goes on to RoleRegister, and both tie the session to the role. RoleEnter then sends the whole
 * state that the client starts from. Registering and renaming share checkName, which compares a
 * name with the roles in `before`. The handlers change turn.role directly, and a broken rule ends
 * in refuse.
 */
import { listActivities } from '../trade/activityList';
import type { Family } from '.';
import { readAutoTrain, writeAutoTrain } from '#app/game/model/mainCity/autoTrainRules';
import { LONGEST_NAME } from '#app/game/model/player/roleRules';
import { FORCES } from '#app/game/model/world/cityRules';
import { hasUnseen } from '#app/utils/textRules';
import { roleProperty } from '#app/generated/refGen/RefEnum';
import { fieldsOf } from '#framework/net/codec';
import type { CmdHeroWorld } from '#protobuf/messages';
import { accountOf } from '../accounts';
import { forgetAnswers } from '../answers';
import { pick } from '../chance';
import { whole } from '../changes';
import { renameCastellan } from '../force/castellans';
import { happen } from '../people/happen';
import { grant, spend } from '../player/goods';
import { sendRewards } from '../player/mail';
import { tellNews } from '../player/news';
import { startRole } from '../profiles';
import { refuse } from '../Refusal';
import type { Role, Synced } from '../state';
import { militaryTasks } from '../player/tasks';
import { triggerGift } from '../trade/triggerGifts';
import type { Turn } from '../Turn';
import { joinForce } from '../world/worldCities';
import { startTraining } from './building';
import { skipTutorial } from './guide';
import { recommendedForce } from './force';

/** Of the names drawn for a new player, most are free. */
const DRAWS = 20;

export const role: Family = {
    RoleLogin(turn, { platform, code, token }) {
        const { roleId } = accountOf(turn.state, platform, code, token);
        const role = turn.state.roles[roleId];
        if (role) forgetAnswers(role, turn.session!.clientIndex);
        turn.session!.play(roleId);
        // An account without a role has a falsy roleId: the client gets status 1 and firstLogin
        // true, and has to register. Otherwise the status is 0.
        return { status: roleId ? 0 : 1, firstLogin: !roleId };
    },

    RoleRandomName(turn, { gender }) {
        const { ref, state } = turn;
        // Only 2 selects the second gender; whatever else the client sends counts as 1, as it does
        // for `sex` in RoleRegister.
        const second = ref.RefMgrnameSecond.getRefAll().filter((row) => row.gender === (gender === 2 ? 2 : 1));
        const any = <Row>(rows: readonly Row[]): Row => pick(state.world, rows, () => 1);
        let name = '';
        // Draws again while the name is taken, DRAWS times at most. The last draw is returned even
        // if it is taken, which does no harm because RoleRegister checks the name once more.
        for (let i = 0; i < DRAWS && (!name || isTaken(turn, name)); i++) {
            name = any(ref.RefMgrnameFirst.getRefAll()).firstName + any(second).name;
        }
        return { name };
    },

    RoleRegister(turn, { platform, code, token, name: typed = '', sex, force, cgReward }) {
        const account = accountOf(turn.state, platform, code, token);
        if (account.roleId) refuse('hasRole');
        const name = checkName(turn, typed);
        // Asked before startRole, so that the new role cannot sway which force is the recommended
        // one.
        const isRecommended = force === recommendedForce(turn.before);
        // checkForce runs while the arguments are evaluated, so a wrong force is refused before a
        // role is made. From here on, goods, mail and events go through `own`, the turn of the new
        // role, and not through `turn`.
        const own = startRole(turn, 'new', name, checkForce(force));
        own.role.CmdRole.sex = sex === 2 ? 2 : 1;
        // Without this mark RoleEnter would skip the tutorial for the new player.
        own.role.isGuided = true;
        if (isRecommended) grant(own, turn.ref.RefMgrforce.getRef('id', force)!.reward);
        if (cgReward) thankForWatching(own);
        // Links the account to the role: the next RoleLogin answers status 0, and a second
        // RoleRegister is refused with hasRole.
        account.roleId = own.roleId;
        happen(own, 'newcomer', force, { name });
        turn.session!.play(own.roleId);
        return { status: 0, registerTime: turn.now };
    },

    RoleEnter(turn) {
        const { role, state, roleId, now } = turn;
        listActivities(turn);
        if (!role.isGuided) skipTutorial(turn);
        // The message definition decides what is sent. A field whose type were CmdHeroCacheAppMsg
        // would lose the suffix and be filled with the player's whole CmdHero records, so a new
        // field of this kind needs no code here.
        const lists = fieldsOf('CmdRoleEnterRspMsg')
            .filter(({ type }) => type.endsWith('CacheAppMsg'))
            .map(({ name, type }) => [name, whole(state, roleId, type.slice(0, -'CacheAppMsg'.length) as Synced)]);
        turn.session!.known = turn.before;
        role.lastSeen = now;
        tellNews(turn);
        return {
            ...(Object.fromEntries(lists) as object),
            tlLot: role.lots,
            serverTime: now,
            startDate: turn.calendar.startDate,
            registerTime: role.registerTime,
            season: state.season,
            tlCmdHeroWorld: inTeamOrder(role),
            sevenDayHide: false,
            autoProduce: role.autoProduce,
            goldTips: 0,
            val: 0,
            fabulouslyVal: 0,
            castTreasurePostponeTime: [],
        };
    },

    RoleChangeName(turn, { name: typed }) {
        // Comes before checkName, because isTaken looks through all roles, the player's own
        // included, and would report his unchanged name as taken.
        if (typed.trim() === turn.role.CmdRole.name) refuse('enterName');
        const name = checkName(turn, typed);
        const { value: number } = turn.ref.RefMgrgameConfig.getRef('key', 'changeNameConsume');
        // The name has passed its checks by now, so a refused name costs no diamonds.
        spend(turn, [{ resId: roleProperty.diamond, number }]);
        turn.role.CmdRole.name = name;
        renameCastellan(turn);
        return { name };
    },

    /** Heads are those of the player's heroes; 0 is the one that everybody has. */
    RoleChangeAvatar(turn, { avatar }) {
        // Text that is not a number becomes NaN and then 0, the head for everybody.
        const heroId = Number(avatar) || 0;
        // The result is not used; the call is there to make sure that the hero is the player's
        // own.
        if (heroId) turn.own('CmdHero', heroId);
        turn.role.CmdRole.avatar = String(heroId);
        return { avatar: turn.role.CmdRole.avatar };
    },

    RoleSelectForce(turn, { force }) {
        const { CmdRole } = turn.role;
        // Choosing works only while `force` is still 0; a later change of force is not possible
        // through this request.
        if (CmdRole.force) refuse('hasForce');
        CmdRole.force = checkForce(force);
        joinForce(turn);
    },

    RoleAutoProduce(turn, { autoProduce }) {
        const { role } = turn;
        // No plan means that automatic training is switched off. That needs no right, so a player
        // who has lost the right can still switch it off.
        const plan = readAutoTrain(autoProduce);
        if (plan && !turn.rights.autoTrain) refuse('autoTrainClosed');
        // The plan is stored as writeAutoTrain encodes it, not as the client sent it; 0 stands for
        // none.
        role.autoProduce = plan ? writeAutoTrain(plan) : 0;
        // Has to follow the new setting, since training is to start under the plan just stored.
        startTraining(turn);
        turn.push('CmdRoleAutoProduceBroMsg', { autoProduce: role.autoProduce });
    },

    /** There are no such tips. */
    RoleGoldTips: () => ({ goldTips: 0 }),

    // ---- military ranks

    /** The next rank, with the rewards of the tasks that lead to it. */
    RoleActiveMilitary(turn) {
        const { CmdRole } = turn.role;
        const { RefMgrmilitaryRank, RefMgrmilitaryTask } = turn.ref;
        // Ranks are numbered without gaps as far as this goes: no row for the current rank plus
        // one means the top is reached.
        if (!RefMgrmilitaryRank.getRef('id', CmdRole.militaryRank + 1)) refuse('atTopRank');
        // Read before the rank goes up. The tasks belong to the rank being left, and after the
        // increment the same call would give those of the next one, with the wrong rewards.
        const tasks = militaryTasks(turn, CmdRole.militaryRank);
        // A done task has status 1 and need not be taken first, as the promotion itself pays for
        // all of them.
        if (!tasks.every(({ cmdTaskStatusEnum }) => cmdTaskStatusEnum)) refuse('rankTasksNotDone');
        CmdRole.militaryRank++;
        triggerGift(turn, 'rank', CmdRole.militaryRank);
        return {
            tlCmdGoods: grant(
                turn,
                tasks.flatMap(({ id }) => RefMgrmilitaryTask.getRef('id', id)!.rewards),
            ),
        };
    },

    RoleActiveMilitaryPrivilege(turn, { id }) {
        const { role, ref, state } = turn;
        const row = ref.RefMgrmilitaryPrivilege.getRef('id', id) ?? refuse('notFound');
        if (row.military > role.CmdRole.militaryRank) refuse('rankNotReached');
        // A privilege can have several effects, and it opens when the latest of them does: with
        // seasons 1 and 3 it is refused until season 3.
        const opens = row.effect.map(({ type }) => ref.RefMgrmilitaryType.getRef('type', type)!.openSeason);
        if (Math.max(...opens) > state.season) refuse('privilegeOfLaterSeason');
        if (role.privileges.includes(id)) refuse('hasPrivilege');
        // Paid after all the checks above, so neither a privilege already held nor one still
        // closed costs gold.
        spend(turn, [{ resId: roleProperty.gold, number: row.consume }]);
        role.privileges.push(id);
        return { tlPrivilege: role.privileges };
    },

    // ---- other players

    RoleInfo({ before }, { roleId }) {
        // Only these few fields and the heroes leave the other player's role. An unknown roleId is
        // refused by `other`.
        const { CmdRole, CmdHero } = other(before.roles[roleId]);
        const { name, infactPower, avatar, force } = CmdRole;
        return { roleId, roleName: name, infactPower, avatar, force, tlCmdHero: Object.values(CmdHero) };
    },

    RoleBuilding({ before }, { roleId }) {
        const { CmdRole, CmdBuilding } = other(before.roles[roleId]);
        return { force: CmdRole.force, tlCmdBuilding: Object.values(CmdBuilding) };
    },
};

/** March teams first, as the player has arranged them. */
function inTeamOrder({ heroesInWorld, teams }: Role): CmdHeroWorld[] {
    // The ids in `teams` must be keys of heroesInWorld; a missing one would put undefined into the
    // list.
    const leaders = teams.map((id) => heroesInWorld[id]!);
    // The others follow without the leaders, so nobody appears twice. With heroes 1 to 4 and teams
    // [3, 1] the order is 3, 1, 2, 4.
    return [...leaders, ...Object.values(heroesInWorld).filter(({ resId }) => !teams.includes(resId))];
}

const other = (role: Role | undefined): Role => role ?? refuse('noSuchPlayer');

const checkForce = (force: number): number => (FORCES.includes(force) ? force : refuse('chooseForce'));

/** Names that read the same count as the same. */
const normal = (name: string): string => name.normalize('NFKC').toLowerCase();

function isTaken({ before }: Turn, name: string): boolean {
    // Full-width letters and capitals are folded: "ＡＢＣ" and "Abc" both become "abc", so the second
    // of them is refused.
    const wanted = normal(name);
    return Object.values(before.roles).some(({ CmdRole }) => normal(CmdRole.name) === wanted);
}

/**
 * Gives back the trimmed name, which callers must store instead of what was typed. The length is
 * measured after trimming, in UTF-16 units, and a name of exactly LONGEST_NAME passes.
 */
function checkName(turn: Turn, typed: string): string {
    const name = typed.trim();
    if (!name) refuse('nameEmpty');
    // Two names would look alike.
    if (hasUnseen(name)) refuse('nameInvisible');
    if (name.length > LONGEST_NAME) refuse('nameTooLong', LONGEST_NAME);
    if (isTaken(turn, name)) refuse('nameTaken');
    return name;
}

/** The opening film was watched to its end. */
function thankForWatching(turn: Turn): void {
    // Sent by mail with a title and a letter from the projectionist, unlike the reward for the
    // recommended force, which is granted at once.
    sendRewards(
        turn,
        turn.ref.RefMgrgameConfig.getRef('key', 'cgReward').value,
        '你看到了最后',
        ['片头你一秒都没跳。', '', '放映员守着那台机器三十年，头一回有人陪他坐到灯亮。这点东西，他说一定要给你。'].join(
            '\n',
        ),
    );
}

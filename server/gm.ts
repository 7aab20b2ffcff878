import { hourOfServerDay, nextTimeAt } from '#app/utils/eventRules';
import { Post } from '#app/game/model/main/postRules';
import { CLEARED } from '#app/game/model/duplicate/relicRules';
import { endOfLadder } from '#app/game/model/duplicateArena/ladderRules';
import { finishBattle } from './battle/liveBattles';
import { beginTestBattle } from './battle/testBattles';
import { appoint } from './force/posts';
import { setAside } from './player/city';
import { grant, held, spend } from './player/goods';
import { changePlaces, placeOf } from './modes/ladder';
import { restartLine } from './modes/line';
import { pay } from './trade/pay';
import { triggerGift } from './trade/triggerGifts';
import { Refusal, refuse } from './Refusal';
import { rowsOf } from './player/taskLists';
import { skipTutorial } from './families/guide';
import { militaryTasks } from './player/tasks';
import { enrol } from './modes/tournament';
import type { Turn } from './Turn';
import { cityOf, clearCity, conquer } from './world/worldCities';

/** Refuses a line that makes no sense; only developers read it. */
function wrong(text: string): never {
    throw new Refusal(text);
}

/** What the GM panel and tests may do to a world. The first word is the command, the others are what it takes. */
const commands: Record<string, (turn: Turn, ...words: string[]) => void> = {
    /** add ID NUMBER: gives goods. */
    add(turn, id, number) {
        grant(turn, [{ resId: whole(id), number: whole(number) }]);
    },

    /** set ID NUMBER: gives or takes goods until the player has that many. */
    set(turn, id, number) {
        const resId = whole(id);
        const more = BigInt(whole(number)) - held(turn, resId);
        if (more > 0n) grant(turn, [{ resId, number: String(more) }]);
        else spend(turn, [{ resId, number: String(-more) }]);
    },

    /** superRole: gives plenty of every item. */
    superRole(turn) {
        const items = turn.ref.RefMgritem.getRefAll();
        grant(
            turn,
            items.map(({ resId }) => ({ resId, number: 100_000 })),
        );
    },

    /** recharge PRODUCT EXTRA: buys for no money; EXTRA says which screen sells. */
    recharge(turn, key = '', ...extra) {
        pay(turn, key, extra.join(' '));
    },

    /** bountyActive: the season's pass is paid for. */
    bountyActive(turn) {
        const { id, payChannelKey } = turn.ref.RefMgrrechargePayGift.getRefAll()[0]!;
        pay(turn, payChannelKey, JSON.stringify({ fromType: 'bounty', id }));
    },

    /** gift OCCASION AT: offers the short gift that follows a section won (section 50), a rank (rank 4) or defeats (defeats). */
    gift(turn, occasion, at = '0') {
        triggerGift(turn, occasion as Parameters<typeof triggerGift>[1], whole(at));
    },

    /** completeTask LIST: all tasks of the day (0), the seven days (1), the week (2), the season (3), the military rank (4) or the chapter (5) count as done. */
    completeTask(turn, list) {
        const { role } = turn;
        const name = (['daily', 'sevenDays', 'week', 'season'] as const)[Number(list)];
        if (name) role.doneTasks.push(...rowsOf(turn, name).map(({ id }) => id));
        else if (list === '4')
            role.doneTasks.push(...militaryTasks(turn, role.CmdRole.militaryRank).map(({ id }) => id));
        else if (list === '5') role.doneTasks.push(...Object.keys(role.tasks).map(Number));
        else wrong('GM命令需要0到5');
    },

    /** piece PLACE: one task of the chapter counts as done. */
    piece({ role, ref }, place) {
        const tasks = ref.RefMgrpieceTask.getTlRef('chapterId', role.pieceId) ?? [];
        role.doneTasks.push(tasks[whole(place) - 1]?.id ?? refuse('noSuchTask'));
    },

    /** jumpPiece CHAPTER: begins a chapter. */
    jumpPiece({ role }, chapter) {
        role.pieceId = whole(chapter);
        role.tasks = {};
    },

    /** heroLevel HERO LEVEL: the hero has that level. */
    heroLevel(turn, id, level) {
        const most = turn.ref.RefMgrheroLevel.getRefAll().at(-1)!.level;
        turn.own('CmdHero', whole(id)).level = Math.min(Math.max(whole(level), 1), most);
    },

    /** heroGrade HERO STARS: the hero has that many stars, counted from the first blue one. */
    heroGrade(turn, id, stars) {
        const most = turn.ref.RefMgrheroStar.getRefAll().at(-1)!.grade;
        turn.own('CmdHero', whole(id)).grade = Math.min(5 * whole(stars), most);
    },

    /** heroEvolute HERO: the hero is awakened. */
    heroEvolute(turn, id) {
        turn.own('CmdHero', whole(id)).evolute = true;
    },

    /** heroSuper: all heroes are at the top of everything. */
    heroSuper({ role, ref }) {
        const { level } = ref.RefMgrheroLevel.getRefAll().at(-1)!;
        const { grade } = ref.RefMgrheroStar.getRefAll().at(-1)!;
        for (const hero of Object.values(role.CmdHero)) {
            Object.assign(hero, { level, grade, exp: 0 });
            for (const row of hero.cmdHeroSoldierInfo) {
                row.grade = ref.RefMgrsoldierGrade.getTlRef('resId', row.resId)!.at(-1)!.grade;
            }
        }
    },

    /** techComplete: all research is done. */
    techComplete(turn) {
        setAside(turn);
        for (const { resId } of turn.ref.RefMgrtech.getRefAll()) {
            const level = turn.ref.RefMgrtechLevel.getTlRef('resId', resId)!.length;
            turn.role.CmdTech[resId] = { resId, level, levelUpStartTime: 0, levelUpEndTime: 0, canTake: false, ask: 0 };
        }
    },

    /** guidePass: the player has seen all of the tutorial. */
    guidePass(turn) {
        turn.role.isGuided = false;
        skipTutorial(turn);
    },

    /** relic STAGE: the hero relics are cleared up to that stage. */
    relic({ role, ref }, stage) {
        for (const { resId } of ref.RefMgrduplicateSection.getRefAll()) {
            if (resId <= whole(stage)) role.relic.stars[resId] ??= CLEARED;
        }
    },

    /** ladder PLACE: the player stands there, and whoever did so has the player's place. */
    ladder(turn, place) {
        const to = Math.min(Math.max(whole(place), 1), endOfLadder(turn.ref) - 1);
        if (to !== placeOf(turn)) changePlaces(turn, placeOf(turn), to);
        turn.role.ladder.rivals = {};
    },

    /** pve SECTION: the defence line is at that section. */
    pve(turn, section) {
        const { resId } = turn.ref.RefMgrpveSection.getRef('resId', whole(section)) ?? refuse('notFound');
        turn.role.line.sectionId = resId;
        restartLine(turn);
    },

    /** battlecity CITY NUMBER: begins a battle for a city, with so many heroes on each side. */
    battlecity(turn, cityId, number = '3') {
        beginTestBattle(turn, whole(cityId), whole(number));
    },

    /** battleFinish CITY: the battle for a city comes to its end. */
    battleFinish(turn, cityId) {
        finishBattle(turn, whole(cityId));
    },

    /** officer ID: the player has that post in his force, in place of whoever had it; 0: none. */
    officer(turn, id) {
        const post = whole(id);
        if (post && !turn.ref.RefMgrofficer.getRef('id', post)) refuse('notFound');
        appoint(turn, turn.roleNow, post);
    },

    /** becomeLeader: the player is the president of his force. */
    becomeLeader(turn) {
        appoint(turn, turn.roleNow, Post.president);
    },

    /** refreshForceBuff: other buildings are favoured; players see it when they enter. */
    refreshForceBuff({ state, role }) {
        state.world.forces[role.CmdRole.force]!.buffDraws++;
    },

    /** take CITY FORCE: the city falls to that force; 4: to nobody's. */
    take(turn, cityId, force) {
        if (!turn.ref.RefMgrforce.getRef('id', whole(force))) refuse('chooseForce');
        conquer(turn, whole(cityId), whole(force));
    },

    /** clear CITY: no zombies are left there for the player. */
    clear(turn, cityId) {
        clearCity(turn, cityOf(turn, whole(cityId)).id);
    },

    /** refreshCache: sends the player's device all cities and marches anew. */
    refreshCache({ session }) {
        const { world } = session?.known ?? refuse('loginFirst');
        session!.known = { ...session!.known!, world: { ...world, CmdWorldCity: {}, CmdMarch: {} } };
    },

    /** tournamentSignUp: the player takes part in the next tournament, whatever his rank and the hour. */
    tournamentSignUp(turn) {
        enrol(turn);
    },

    /** skip SECONDS: moves the clock on. */
    skip({ state }, seconds) {
        state.skipped += whole(seconds) * 1000;
    },

    /** hour HH:MM: moves the clock on until it is so late. */
    hour({ state, now }, time = '') {
        const [, hours, minutes] = /^([01]?\d|2[0-3]):([0-5]\d)$/.exec(time) ?? wrong(`GM命令需要时间: ${time}`);
        state.skipped += nextTimeAt(now, Number(hours) + Number(minutes) / 60, state.timeZone) - now;
    },

    /** serverDay NUMBER: moves the clock on to the morning of that day of the season; without a number it says which day it is. */
    serverDay({ state, now, calendar, seasonDay }, day) {
        const { startDate, timeZone } = calendar;
        if (!day) wrong(`本赛季第${seasonDay}天`);
        const at = hourOfServerDay(whole(day), 0, startDate, timeZone);
        if (at <= now) wrong('时间不能倒退');
        state.skipped += at - now;
    },

    /** season NUMBER: moves the clock on to the next midnight, and that season begins. */
    season(turn, number) {
        const { state, now } = turn;
        const midnight = nextTimeAt(now, 0, state.timeZone);
        state.skipped += midnight - now;
        turn.as(0).later('newSeason', midnight, whole(number) || 1);
    },

    /** seed NUMBER: fixes the player's next luck. */
    seed({ role }, seed) {
        role.chance = whole(seed);
    },
};

export function runGm(turn: Turn, line: string): void {
    const [name = '', ...words] = line.trim().split(/\s+/);
    const command = Object.hasOwn(commands, name) ? commands[name]! : wrong(`没有GM命令: ${name}`);
    command(turn, ...words);
}

function whole(word = ''): number {
    return /^\d{1,15}$/.test(word) ? Number(word) : wrong(`GM命令需要整数: ${word}`);
}

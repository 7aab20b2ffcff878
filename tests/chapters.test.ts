import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { heroPartId } from '#app/game/model/hero/heroRules';
import { cityIncome } from '#app/game/model/mainCity/buildingRules';
import { GoodsType } from '#app/ref/goodsRules';
import { chapters, taskId } from '#content/ref/_chapters';
import militaryTask from '#content/ref/militaryTask';
import { runGm } from '#server/gm';
import { cityOf } from '#server/player/city';
import { grant } from '#server/player/goods';
import type { Turn } from '#server/Turn';
import { equip, follow, isFree } from './follow';
import { TestGame } from './TestGame';

const { TaskStatus_reward } = CmdTaskStatusEnum;
/** The first chapter in which nobody is led all the way from the beginning. */
const FIRST = 6;
/** Minutes after which whatever goes on without the player has ended. */
const LONGEST_JOB = 60;
/** How often the chapter may send a player for the same task. */
const MOST_WAYS = 3;

type Condition = RefRows['pieceTask']['completeCondition'][number];

/** How each thing that tasks ask for stands when one is missing. The rest is counted. */
const MISSING: { [Kind in enumCondition]?: (turn: Turn, condition: Required<Condition>) => void } = {
    [enumCondition.lotOpen]({ role }, { subType }) {
        role.lots = role.lots.filter((lot) => lot !== subType);
        for (const { resId, lot } of Object.values(role.CmdBuilding))
            if (lot === subType) delete role.CmdBuilding[resId];
    },
    [enumCondition.built]({ role, ref }, { subType, number }) {
        const built = Object.values(role.CmdBuilding).filter(
            ({ lot, resId }) => lot && ref.RefMgrbuilding.getRef('resId', resId)!.type === subType,
        );
        for (const building of built.slice(number - 1)) building.lot = 0;
    },
    [enumCondition.buildingsAtLevel]({ role }, { subType, number }) {
        for (const [i, one] of Object.values(role.CmdBuilding).entries())
            one.level = i < number - 1 ? subType : subType - 2;
    },
    [enumCondition.goldRate](turn, { number }) {
        const buildings = Object.values(turn.role.CmdBuilding);
        while (cityIncome(cityOf(turn), turn.ref) >= number) for (const one of buildings) one.level -= 5;
    },
    [enumCondition.buildingsAtStar]({ role }, { subType, number }) {
        for (const [i, one] of Object.values(role.CmdBuilding).entries())
            one.star = i < number - 1 ? subType : subType - 1;
    },
    [enumCondition.heroes]({ role }, { number }) {
        for (const id of Object.keys(role.CmdHero).slice(number - 1)) delete role.CmdHero[Number(id)];
    },
    [enumCondition.heroesAtLevel]({ role }, { subType, number }) {
        for (const [i, one] of Object.values(role.CmdHero).entries())
            one.level = i < number - 1 ? subType : subType - 2;
    },
    [enumCondition.heroesAtGrade]({ role }, { subType }) {
        for (const one of Object.values(role.CmdHero)) one.grade = subType - 1;
    },
    [enumCondition.soldiersAtGrade]({ role }, { subType }) {
        for (const { cmdHeroSoldierInfo } of Object.values(role.CmdHero)) {
            for (const row of cmdHeroSoldierInfo) row.grade = subType - 1;
        }
    },
    [enumCondition.researched]({ role }, { number }) {
        const [first] = Object.values(role.CmdTech);
        role.CmdTech = number > 1 ? { [first!.resId]: { ...first!, level: number - 1 } } : {};
    },
    [enumCondition.militaryRank](turn, { number }) {
        turn.role.CmdRole.militaryRank = number - 1;
        runGm(turn, 'completeTask 4');
    },
    [enumCondition.privileges]: ({ role }, { number }) => void (role.privileges = role.privileges.slice(0, number)),
    [enumCondition.gunLevel]: ({ role }, { number }) => void (role.gun.level = number - 1),
    [enumCondition.trained](turn) {
        for (const id of Object.keys(turn.role.CmdSoldier)) runGm(turn, `set ${id} 0`);
    },
    [enumCondition.lineSection]: (turn, { number }) => runGm(turn, `pve ${number - 1}`),
    [enumCondition.relicStage]({ role }, { number }) {
        for (const id of Object.keys(role.relic.stars).map(Number)) if (id >= number) delete role.relic.stars[id];
    },
};

type Task = Pick<RefRows['pieceTask'], 'id' | 'completeCondition'>;

/** A player who has all he needs, and lacks one thing for one task. */
function lackOne(turn: Turn, task: Task, chapter: number): void {
    const { role, ref } = turn;
    equip(turn, chapter);
    for (const { id } of ref.RefMgrpieceTask.getTlRef('chapterId', chapter) ?? []) {
        if (id !== task.id) role.tasks[id] = { id, tlCmdTaskCondition: [], cmdTaskStatusEnum: TaskStatus_reward };
    }
    for (const hero of Object.keys(role.CmdHero)) {
        grant(turn, [{ resId: heroPartId(Number(hero), GoodsType.heroFragment, ref), number: 1000 }]);
    }
    for (const { star, consume } of ref.RefMgrbuildingStar.getRefAll()) if (star < 3) grant(turn, consume);
    const { type, subType, number = 1 } = task.completeCondition[0]!;
    const kind = type as enumCondition;
    role.counts[`${kind} ${subType}`] = number - 1;
    MISSING[kind]?.(turn, { type, subType, number });
}

/** Taps what leads to a task, and then only what is pointed at, until it is done and the player is back. */
async function goAndDo(game: TestGame, screen: string, way: string, isDone: () => Promise<boolean>): Promise<void> {
    for (let ways = 0; !(await isDone()); ways++) {
        expect(ways).toBeLessThan(MOST_WAYS);
        (await game.open(screen)).tap(way);
        await game.run(1000);
        await follow(game, () => isFree(game));
        // Marches arrive, and soldiers are trained.
        for (let minute = 0; minute < LONGEST_JOB && !(await isDone()); minute++) {
            await game.sleep(60_000);
            await game.run(500);
        }
    }
    await follow(game, () => isFree(game));
}

const tasks = chapters.flatMap(({ tasks: all }, i) =>
    all.map(({ number, detail }) => [i + 1, detail, taskId(i + 1, number)] as const),
);
test.each(tasks.filter(([chapter]) => chapter >= FIRST))(
    'chapter %i leads to the last tap of "%s", and out again',
    async (chapter, _, id) => {
        const game = await TestGame.enter('late', (turn) =>
            lackOne(turn, turn.ref.RefMgrpieceTask.getRef('id', id)!, chapter),
        );
        const { ModelChapterTask } = DI.ModelMgr;
        // The others are done with.
        await goAndDo(game, 'ChapterTask', 'task_list.1.btn_goto', async () => ModelChapterTask.isFinished(id));
    },
);

test('whoever has too few buildings to raise is led to build another', async () => {
    const [chapter, , id] = tasks.find(([, detail]) => detail === '5座建筑达到60级')!;
    const game = await TestGame.enter('late', (turn) => {
        lackOne(turn, turn.ref.RefMgrpieceTask.getRef('id', id)!, chapter);
        const buildings = Object.values(turn.role.CmdBuilding);
        for (const one of buildings) one.level = 58;
        const earning = buildings.filter(({ lot }) => lot > 0 && lot < 10);
        for (const [i, one] of earning.entries()) Object.assign(one, i < 4 ? { level: 60 } : { lot: 0 });
    });
    const { ModelChapterTask } = DI.ModelMgr;
    await goAndDo(game, 'ChapterTask', 'task_list.1.btn_goto', async () => ModelChapterTask.isFinished(id));
});

const conditions = militaryTask.rows.map(
    ({ id, name, completeCondition }) => [name, id, completeCondition[0]!.type] as const,
);
test.each(conditions.filter(([, , kind], i) => conditions.findIndex((one) => one[2] === kind) === i))(
    'a rank that asks for "%s" leads there, and out again',
    async (_, id) => {
        const rank = Math.floor((id % 10_000) / 100) - 40;
        const game = await TestGame.enter('late', (turn) => {
            lackOne(turn, turn.ref.RefMgrmilitaryTask.getRef('id', id)!, chapters.length + 1);
            turn.role.CmdRole.militaryRank = rank;
        });
        await goAndDo(game, 'MilitaryRankMain', `list_condition.${id % 100}.btn_goto`, async () => {
            const info = await DI.ModelMgr.ModelBounty.requestMilitaryTaskInfo(rank, 'quietly');
            return !!info!.tlCmdTask.find((task) => task.id === id)!.cmdTaskStatusEnum;
        });
    },
);

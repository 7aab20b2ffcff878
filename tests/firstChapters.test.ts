/*
 * Plays a new player through the first three chapters, from the defence line to the way back into
 * the city. Each round opens the chapter's page, looks at its first task and either does it or
 * takes a reward. `deeds` holds what to do for each kind of condition, once the task's button has
 * led there. `closeAll` then clears the screens, so that the next round begins at the defence line
 * again.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { CmdTaskStatusEnum } from '#app/generated/netProto/CmdInterface';
import type { RefRows } from '#app/generated/refGen/RefBase';
import { enumCondition } from '#app/generated/refGen/RefEnum';
import { UIMgr } from '#framework/layer/UIMgr';
import { TestGame } from './TestGame';

const FIELD = 'stageCom.moveCom.rootCom';
/** Between two taps of a busy thumb. */
const PAUSE = 200;
/** The page of a hero's stars. */
const STARS = 3;
/** Ways that a player takes before he gives up. */
const PATIENCE = 100;

type Condition = RefRows['pieceTask']['completeCondition'][number];

const isOpen = (name: string): boolean => UIMgr.instance.checkProxyByName(name);

/** What a player does at the place to which a task has led him. */
const deeds: { [Kind in enumCondition]?: (game: TestGame, condition: Condition) => Promise<void> } = {
    async [enumCondition.gunHits](game) {
        const field = await game.screen('BattlePVE');
        // Fifty taps with 200 ms between them are ten seconds of fire. If that isn't enough, the
        // task stays open and a later round shoots again.
        for (let shots = 0; shots < 50; shots++) {
            field.tap(FIELD);
            await game.run(PAUSE);
        }
    },
    // Looked up when it is called, since `deeds` doesn't exist yet while its own entries are being
    // written.
    [enumCondition.lineSection]: (...task) => deeds[enumCondition.gunHits]!(...task),
    async [enumCondition.openBox](game) {
        const boxes = await game.screen('PveBox');
        await game.run(500);
        boxes.tap('按钮_打开');
        await game.run(500);
        // The button isn't there after every opening, so it is tapped only when it shows.
        if (boxes.at('btn_pass').shown) boxes.tap('btn_pass');
        await game.run(500);
    },
    async [enumCondition.lineIncome](game) {
        const income = await game.screen('PveHangReward');
        await game.run(500);
        income.tap('按钮_领取');
    },
    /** The first hero gets all there is; the others what the task asks for. */
    async [enumCondition.heroesAtLevel](game, { number = 1, subType }) {
        for (let place = 1; place <= number; place++) {
            (await game.screen('HeroList')).tap(`list.${place}`);
            const hero = await game.screen('HeroMain');
            // The list gives only a place, so the hero's id is taken from what his screen was
            // opened with. The level is looked up by it.
            const { heroId } = hero.proxy.initParams as { heroId: number };
            await game.run(500);
            hero.tab.tap('btn_upgrade');
            const books = await game.screen('HeroUpgradeLevel');
            // With `number` 1 this is never true, and the hero rises until the button turns gray.
            // With 3 heroes and level 10, each one stops at 10 and leaves books for the next.
            const isEnough = (): boolean => number > 1 && DI.CacheMgr.getCmdHero(heroId)!.level >= subType;
            // Half a second passes before the first check and after each tap, so that level and
            // button are up to date when they are read.
            for (await game.run(500); !isEnough() && !books.at('btn_upgrade').grayed; await game.run(500)) {
                books.tap('btn_upgrade');
            }
            UIMgr.instance.unLoadAll();
            await game.run(500);
            // All screens were just unloaded, so the list has to be opened anew for the next hero,
            // but not after the last.
            if (place < number) DI.CtrlMgr.CtrlGoto.gotoFunction('hero');
        }
    },
    async [enumCondition.heroesAtGrade](game) {
        (await game.screen('HeroList')).tap('list.1');
        const hero = await game.screen('HeroMain');
        await game.run(500);
        // The stars have to be chosen first, because the button tapped next belongs to the tab
        // that this opens.
        hero.tap(`list.${STARS}`);
        await game.run(500);
        hero.tab.tap('按钮_升星');
        await game.run(1000);
    },
};

/** Goes back to the defence line, past whatever is shown on the way. */
async function closeAll(game: TestGame): Promise<void> {
    await game.run(1000);
    UIMgr.instance.unLoadAll();
    await game.run(500);
}

test(
    'the first three chapters are played at the defence line, by what their tasks lead to',
    { timeout: 300_000 },
    async () => {
        const game = await TestGame.enter('new');
        await game.screen('BattlePVE');
        const { ModelChapterTask } = DI.ModelMgr;
        for (let ways = 0; ModelChapterTask.curPieceId < 4; ways++) {
            // A task that its deed can't finish would come up forever. A hundred rounds are the
            // bound for all three chapters together.
            expect(ways).toBeLessThan(PATIENCE);
            (await game.screen('BattleUITask')).tap('组件_篇章.btn_Chapter');
            const chapter = await game.screen('ChapterTask');
            await game.run(300);
            // Without a task left `first` is 0.
            const [first = 0] = ModelChapterTask.getChapterTaskInfo();
            const status = ModelChapterTask.getCmdTask(first)?.cmdTaskStatusEnum;
            if (status === CmdTaskStatusEnum.TaskStatus_uncomplete) {
                chapter.tap('task_list.1.btn_goto');
                await game.run(500);
                const [condition] = DI.Ref.RefMgrpieceTask.getRef('id', first)!.completeCondition;
                // A kind of condition without an entry in `deeds` throws here, which tells that
                // the first chapters ask for something new.
                await deeds[condition!.type as enumCondition]!(game, condition!);
            } else {
                // A completed task has its own reward button. In the remaining case, such as no
                // task left, the chapter's reward is taken.
                chapter.tap(
                    status === CmdTaskStatusEnum.TaskStatus_complete ? 'task_list.1.btn_receive' : 'btn_receive',
                );
            }
            await closeAll(game);
        }
        // He is shown his first building.
        await game.until(() => !isOpen('ProxyBuildGetTip'));
        const battle = await game.screen('BattlePVE');
        battle.tap('stageCom.uiCom.战斗PVE.组件_菜单.按钮_回城');
        // The way back has worked once the battle's screen is gone.
        await game.until(() => !isOpen('BattlePVE'));
    },
);

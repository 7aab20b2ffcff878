/*
 * Fights a battle in the browser from what stands in a form, and plays its report in the game's
 * own battle view. The game's modules are loaded first and given bare settings; then `begin` takes
 * the place of their usual startup. It loads the tables, fills the form from the content and the
 * address, and shows a first battle; each submit goes through `show` again. There `lineUp` makes
 * fighters of the names on a side, `fight` decides the battle, and `writeReport` turns the outcome
 * into the messages that the view plays.
 */
import { DI } from '#app/controller/DI';
import { ServerBackstageData, type ServerGameConfig } from '#app/game/model/public/ServerBackstageData';
import { enumBattleType } from '#app/generated/refGen/RefEnum';
import { armyOf } from '#content/ref/_army';
import { heroes } from '#content/ref/_heroes';
import { leaders } from '#content/ref/_leaders';
import { Stage } from '#platform/stage/Stage';
import type { CmdBattleWrap } from '#protobuf/messages';
import { fight, type LineUp } from '#server/battle/fight';
import { npcFighter } from '#server/battle/npcFighter';
import { writeReport } from '#server/battle/report';
import { showcase } from '#server/battle/showcase';

/* Any armies against each other, without a player and without a server. What stands in the form may stand in the address. */

const form = document.querySelector('form')!;
const field = (name: string): HTMLInputElement => form.elements.namedItem(name) as HTMLInputElement;
const asked = new URLSearchParams(location.search);
document.documentElement.classList.toggle('bare', asked.has('bare'));

await import('#main/start');
await import('#app/game/index');
const settings = new ServerBackstageData();
settings.serverGameConfig = { centerUrl: '' } as ServerGameConfig;
DI.ModelMgr.ModelPublicData.serverBackstageData = settings;
DI.GameStateMgr.startup = () => void begin();

async function begin(): Promise<void> {
    await Promise.all([DI.CtrlMgr.CtrlLoading.enter(), DI.Ref.loadAll(), import('#battle/index')]);
    globalThis.removeFirstLoading?.();
    const names = [...Object.keys(heroes), ...leaders.map(({ name }) => name)];
    document.querySelector('#heroes')!.append(...names.map((name) => new Option(name)));
    // A numeric enum also has its numbers as keys, with names as values; only the pairs from name
    // to number become options.
    const kinds = Object.entries(enumBattleType).filter(([, id]) => typeof id === 'number');
    field('kind').append(...kinds.map(([name, id]) => new Option(name, String(id))));
    // Comes after the options are there, since a list can't take a value that it doesn't offer.
    // What has no field, such as "bare", is passed over.
    for (const [name, value] of asked) if (field(name)) field(name).value = value;
    form.addEventListener('submit', (event) => {
        event.preventDefault();
        void show(event.submitter?.id === 'showcase');
    });
    await show(asked.has('showcase'));
    Object.assign(window, { stage: Stage.current, DI });
    // Set only when the first `show` is through and the globals are there.
    document.body.dataset.ready = 'yes';
}

/** What the form says, or one battle in which everything happens. */
async function show(isShowcase: boolean): Promise<void> {
    const ctrl = await DI.CtrlMgr.getCtrlBattle();
    ctrl.battle.unload();
    ctrl.showBattle(Number(field('kind').value), isShowcase ? showcase(DI.Ref) : report());
}

/** Everybody has a role of his own: equal ones would be taken for one. */
function lineUp(side: 'atk' | 'def', force: number): LineUp {
    const level = Number(field(`${side}Level`).value);
    const armies = field(side)
        .value.trim()
        .split(/\s+/)
        .map((name, i) => {
            const army = armyOf(i + 1, name, name as keyof typeof heroes, level);
            // The negative number sets the roles apart: the attackers get -11, -12 and so on, the
            // defenders -21, -22. That holds for up to ten names on a side; an eleventh attacker
            // would get -21 too.
            const fighter = npcFighter(DI.Ref, army, -(10 * force + i + 1), force);
            // Whoever isn't dead is dressed like a player's soldiers.
            return name in heroes ? { ...fighter, roleName: name, armyId: 0 } : fighter;
        });
    return { force, heroes: armies };
}

function report(): CmdBattleWrap[] {
    const done = fight(DI.Ref, [lineUp('atk', 1), lineUp('def', 2)], Number(field('seed').value));
    return writeReport(DI.Ref, done, { battleId: '', startTime: Date.now() });
}

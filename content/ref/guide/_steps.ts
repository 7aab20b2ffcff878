import { int, list, optional, ref, table, text, type Kind } from '#tools/ref/table';
import { chapters, taskId } from '../_chapters';
import { said } from './_talks';

/** One thing that a step does: the name of the step kind and its settings. */
export interface Item {
    readonly type: string;
    readonly params: object;
}
/** What it says of screens, and of a part in one of them, is there; and so is the step itself. */
export const item: Kind<Item> = ({ type, params }, { client }) => {
    const { cname, tabName, except, tlTlName } = params as Partial<Names>;
    const wrong = [cname, tabName, except].flatMap((name) => (name && client?.missingScreen(name)) ?? []);
    if (cname && tlTlName) wrong.push(client?.missingPart(tabName ?? cname, tlTlName[0]!) ?? '');
    return client?.missingStep(type) ?? wrong.find(Boolean);
};
interface Names {
    cname: string;
    tabName: string;
    except: string;
    tlTlName: readonly (readonly string[])[];
}

/** The name of the rewards in the section's `stepRewards` that a step shows. */
type Step = readonly Item[] | { readonly script: readonly Item[]; readonly rewards?: string; readonly id?: number };

/** The steps of a section of the tutorial, in the order in which they play. They count from 1, unless one says otherwise. */
export const steps = (section: number, rows: readonly Step[]) =>
    table({
        key: ['id'],
        columns: { guideSectionResId: ref('guideSection'), id: int, script: list(item), rewards: optional(text) },
        standsFor: 'nothing',
        rows: rows.map((row, i) => ({
            guideSectionResId: section,
            id: i + 1,
            ...('script' in row ? row : { script: row }),
        })),
        plain: true,
    });

export const act = (type: string, params: object = {}): Item => ({ type, params });

/** The player finds the section behind him, or only this step. */
export const finish = act('finishGuide');
export const save = act('saveGuide');
export const delay = (time: number) => act('delay', { time });
export const finger = { showFinger: 1 };

/** What the characters say in one talk of a section. */
export const talk = (section: number, number: number) =>
    act('talk', { tlTalk: said(section, number), canClose: 1, chuantou: 0 });

/** The task whose button leads to a section. */
export function taskOf(section: number): number {
    for (const [i, { tasks }] of chapters.entries()) {
        const task = tasks.find(
            ({ gotoParam }) => 'guideSectionResId' in gotoParam && gotoParam.guideSectionResId === section,
        );
        if (task) return taskId(i + 1, task.number);
    }
    throw new Error(`no task leads to section ${section}`);
}

/** The player takes the reward of the section's task, and goes on to the next. */
export const handIn = (section: number, nextTask = 1) => [
    act('receiveChapterTask', { taskId: taskOf(section), finishGuide: 1, nextTask }),
];

/** A button of a screen, unless the player closes that first. */
export const press = (cname: string, ...path: string[]) => act('click', { cname, tlTlName: [path], skip: true });
export const leaveSecretary = press('CureSecretary', '按钮_关闭');

/** A visit to the secretary, with a dose for her. Two talks frame it, and one comes before. */
export const visit = (section: number) =>
    steps(section, [
        [talk(section, 1), save],
        [act('openClub', finger), talk(section, 2), act('cureSecretary'), talk(section, 3), leaveSecretary],
    ]);

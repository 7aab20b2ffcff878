/*
 * Follows a role's tutorial progress and reminder times through ModelGuide, with stubbed tables,
 * records and network. `saved` plays the server's records: saveGuide doesn't write to it, so a
 * test decides what the server knows by filling it. Everything is built anew before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Clock } from '#framework/base/Clock';
import { Log } from '#framework/log/Log';
import { DI } from '#app/controller/DI';
import { TestNet } from '#app/game/testing/TestNet';
import { FINISHED } from './guideRules';
import { ModelGuide } from './ModelGuide';

/** By section, what the server has saved. */
let saved: Record<number, number>;
let net: TestNet;
let guide: ModelGuide;
let sections: object[];

beforeEach(() => {
    Log.inst.log = () => {};
    saved = {};
    sections = [{}];
    net = new TestNet({ GuideSave: {} });
    guide = new ModelGuide();
    DI.CacheMgr = { getCmdGuide: (id: number) => ({ stepResId: saved[id] }) } as never;
    DI.ModelMgr = { ModelPublicData: { isCanSkipGuide: () => false } } as never;
    const getRef = (_: string, id: number): object => ({ noSaveGuild: id === 1800 ? 1 : 0 });
    // `sections` is read at each call, so a test can empty the table later on.
    DI.Ref = { RefMgrguideSection: { getRef, getRefAll: () => sections } } as never;
});

test('a finish counts at once, and only for the role that has it', () => {
    guide.saveGuide(1300, 2);
    guide.saveGuide(1400, FINISHED);
    guide.saveGuide(150, FINISHED);
    guide.saveGuide(1800, FINISHED);
    // 1300 only reached step 2. 1800 has noSaveGuild set, so section 100000 answers for it, which
    // isn't finished yet.
    expect([1300, 1400, 150, 1800].map((id) => guide.getIsFinish(id))).toEqual([false, true, true, false]);
    // 150 is missing here because sections up to 200 aren't sent.
    expect(net.asked.map(([, fields]) => fields)).toEqual(
        [
            [1300, 2],
            [1400, FINISHED],
            [1800, FINISHED],
        ].map(([sectionResId, stepResId]) => ({ tlCmdGuide: [{ sectionResId, stepResId }] })),
    );

    guide.exit();
    // Leaving drops the finishes kept in memory, so 1400 counts again only once the server's
    // record has it.
    expect(guide.getIsFinish(1400)).toBe(false);
    saved[1400] = FINISHED;
    expect(guide.getIsFinish(1400)).toBe(true);
    // Nothing is ever told to those who aren't led.
    saved[100000] = FINISHED;
    expect([guide.isLed, guide.getIsFinish(1800)]).toEqual([false, true]);
    // Without a tutorial there is nothing to wait for.
    sections = [];
    expect(guide.getIsFinish(1300)).toBe(true);
});

test('a reminder waits until the player has been idle', () => {
    let now = 0;
    const clock = vi.spyOn(Clock, 'now').mockImplementation(() => now);
    guide.saveLoopGuideTimeByKey('task');
    now = 1500;
    expect(guide.getLoopGuideTimeByKey('task')).toBe(1500);
    // An empty key restarts all reminders already known, so 'task' falls from 1500 to 0.
    guide.saveLoopGuideTimeByKey('');
    expect(guide.getLoopGuideTimeByKey('task')).toBe(0);
    clock.mockRestore();
});

/*
 * Walks through the training dialog with the switch off, on and off again, and compares the plan
 * that the model holds with what the dialog shows.
 */
import { expect, test } from 'vitest';
import { DI } from '#app/controller/DI';
import { readAutoTrain } from '#app/game/model/mainCity/autoTrainRules';
import { TestGame } from '#tests/TestGame';

test('what is set while it is off holds once it is switched on', async () => {
    const game = await TestGame.enter('city');
    const plan = () => readAutoTrain(DI.ModelMgr.ModelBuilding.subBuildingTrain.autoProduce);
    const dialog = await game.open('AutoSoldierEdit');
    dialog.tap('list.2.btn_kind');
    dialog.tap('btn_sub_filled');
    // Nothing has been sent yet: the model has no plan, while the dialog already shows the second
    // step, 75%.
    expect([plan(), dialog.text('text_filled')]).toEqual([undefined, '75%']);
    dialog.tap('btn_switch');
    await game.run(200);
    expect(plan()).toEqual({ without: [1], filled: 1, kept: 0 });
    dialog.tap('btn_add_kept');
    await game.run(200);
    expect([plan()!.kept, dialog.page('开启')]).toEqual([1, '是']);
    dialog.tap('btn_switch');
    await game.run(200);
    // Switched off, the model forgets the plan, but the dialog keeps its last values.
    expect([plan(), dialog.text('text_kept')]).toEqual([undefined, '10K']);
});

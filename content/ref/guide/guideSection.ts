import { flag, goodsList, int, list, mapOf, table, tableName, text } from '#tools/ref/table';
import { sections } from './_sections';
import { item } from './_steps';

/** Conditions are tests of the tutorial, with their settings. */
const conditions = list(item);

/** The sections of the tutorial, in the order in which they are tried. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        /** For the log. */
        name: text,
        order: int,
        /** 1 covers the whole screen and waits for the player, 2 only points. */
        force: int,
        /** 0 starts by its conditions, 1 when somebody asks for it. */
        triggerType: int,
        taskType: int,
        /** 1: plays whenever its conditions hold. */
        noSaveGuild: flag,
        /** The table of its steps. */
        stepJsonName: tableName,
        /** All have to hold for it to start. */
        condition: conditions,
        /** When all of these hold, or one of the others, it isn't needed any more. */
        finishCondition: conditions,
        finishOrCondition: conditions,
        /** Rewards that its steps show, by name. */
        stepRewards: mapOf(goodsList),
    },
    standsFor: ['stepJsonName'],
    rows: sections,
    plain: true,
});

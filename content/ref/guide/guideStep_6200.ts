/*
 * Uses the object form of a step to name the achievement rewards, which have to be in the
 * section's stepRewards.
 */
import { NEIGHBOURS } from './_things';
import { act, finger, finish, steps, talk } from './_steps';

export default steps(6200, [
    {
        script: [talk(6200, 1), act('worldControllerScript', { tlCityId: NEIGHBOURS, ...finger }), finish],
        rewards: 'achievement',
    },
]);

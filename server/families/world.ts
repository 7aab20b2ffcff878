import type { Family } from '.';
import { whole } from '../changes';

export const world: Family = {
    WorldCityList({ state, roleId }) {
        return { cmdWorldCityCacheAppMsg: whole(state, roleId, 'CmdWorldCity') };
    },
};

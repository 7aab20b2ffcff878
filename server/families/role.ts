import type { Family } from '.';
import { fieldsOf } from '#framework/net/codec';
import { accountOf } from '../accounts';
import { roll } from '../chance';
import { whole } from '../changes';
import { startRole } from '../profiles';
import { refuse } from '../Refusal';
import type { Synced } from '../state';

const LONGEST_NAME = 12;

export const role: Family = {
    RoleLogin(turn, { code, token }) {
        const { roleId } = accountOf(turn.state, code, token);
        turn.session!.play(roleId);
        return { status: roleId ? 0 : 1, firstLogin: !roleId };
    },

    RoleRandomName: ({ state }) => ({ name: `幸存者${Math.floor(roll(state.world) * 9000) + 1000}` }),

    RoleRegister(turn, { code, token, name: typed = '', sex, force }) {
        const account = accountOf(turn.state, code, token);
        const name = typed.trim();
        if (account.roleId) refuse('该账号已有角色');
        if (!name) refuse('名字不能为空');
        if (name.length > LONGEST_NAME) refuse(`名字不能超过${LONGEST_NAME}个字`);
        if (Object.values(turn.before.roles).some((other) => other.CmdRole.name === name)) refuse('名字已被使用');
        if (![1, 2, 3].includes(force)) refuse('请选择势力');
        const own = startRole(turn, 'city', name, force);
        own.role.CmdRole.sex = sex === 2 ? 2 : 1;
        account.roleId = own.roleId;
        turn.session!.play(own.roleId);
        return { status: 0, registerTime: turn.now };
    },

    RoleEnter(turn) {
        const { role, state, roleId, now } = turn;
        const lists = fieldsOf('CmdRoleEnterRspMsg')
            .filter(({ type }) => type.endsWith('CacheAppMsg'))
            .map(({ name, type }) => [name, whole(state, roleId, type.slice(0, -'CacheAppMsg'.length) as Synced)]);
        turn.session!.known = turn.before;
        return {
            ...(Object.fromEntries(lists) as object),
            tlLot: role.lots,
            serverTime: now,
            startDate: state.startDate,
            registerTime: role.registerTime,
            season: 1,
            tlCmdHeroWorld: [],
            sevenDayHide: false,
            autoProduce: 0,
            goldTips: 0,
            val: 0,
            fabulouslyVal: 0,
            castTreasurePostponeTime: [],
        };
    },
};

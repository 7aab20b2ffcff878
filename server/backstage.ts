import { accountOf, login, register } from './accounts';
import type { GameServer } from './GameServer';
import { notices } from './notices';
import { pay } from './pay';
import { Refusal, refuse } from './Refusal';

type Form = Record<string, string>;

/** Answers a form by the path of its service; undefined where there is none. */
export type Backstage = (path: string, form: Form) => Promise<object | undefined>;

/** Servers count as new for so long. */
const FRESH = 7 * 86_400_000;

/** The web services around the game. A refusal is answered with a `code` other than 0 and the player's text as `content`. */
export function backstage(game: GameServer): Backstage {
    /** By their paths; what a path holds in brackets follows the form. */
    const services: [path: RegExp, answer: (form: Form, ...parts: string[]) => object | Promise<object>][] = [
        [/^channel\/([\w-]+)\.json$/, (_, channel) => settings(game, channel!)],
        [/^register$/, ({ userName = '', password = '' }) => register(game, userName, password)],
        [/^login$/, ({ userName = '', password = '' }) => login(game, userName, password)],
        [/^center\/login$/, (form) => ({ roles: rolesOf(game, form) })],
        [/^notice\/(server|channel|login)\/[\w-]+\/zh-CN$/, (_, kind) => ({ noticeList: notices[kind!] })],
        [/^pay\/[\w-]+_0\.json$/, () => products(game)],
        [/^pay$/, (form) => order(game, form)],
    ];
    return async (path, form) => {
        for (const [pattern, answer] of services) {
            const [found, ...parts] = pattern.exec(path.replace('/backstage/', '')) ?? [];
            if (found === undefined) continue;
            try {
                return await answer(form, ...parts);
            } catch (error) {
                if (error instanceof Refusal) return { code: 1, content: error.message };
                throw error;
            }
        }
        return undefined;
    };
}

/** What a channel's clients are told before anything else. Addresses count from the page. */
function settings({ state, now }: GameServer, channelCode: string): object {
    const [rootChannelName, smallChannelSimpleName] = channelCode.split('-');
    return {
        channelCode,
        rootChannelName,
        smallChannelSimpleName,
        serverList: [
            {
                id: 1,
                name: '长夜一区',
                parentId: 0,
                season: state.season,
                state: now - state.startDate < FRESH ? 1 : 2,
                url: 'game',
                timeZone: state.timeZone,
            },
        ],
        loginUrl: 'backstage/login',
        registerUrl: 'backstage/register',
        centerUrl: 'backstage/center/login',
        payUrl: 'backstage/pay',
        iapProduceIdsUrl: 'backstage/pay',
        noticeUrl: 'backstage/notice/',
        verName: '1.2.6',
        verCode: 5,
        notice: 'true',
        switchAccount: 'true',
        showAgeAppropriate: 'true',
        PrivacyAgreement: 'agreement1',
        UserAgreement: 'agreement2',
        ageAppropriateName: 'ageAppropriate_kelmi',
        operatingUnit: '本机服务器：只供试玩与开发',
    };
}

function rolesOf({ state }: GameServer, { openId = '', token = '' }: Form): object[] {
    const role = state.roles[accountOf(state, openId, token).roleId]?.CmdRole;
    return role ? [{ serverId: 1, name: role.name, militaryRank: role.militaryRank }] : [];
}

/** What the game sells, by its own names. */
function products({ ref }: GameServer): object {
    return Object.fromEntries(
        ref.RefMgrpayChannel.getRefAll().map(({ key, diamond, rmb }) => [
            key,
            { id: key, name: `${diamond}钻石`, payConfig: { price: rmb } },
        ]),
    );
}

/** Orders are paid at once: "OK" tells the client that no publisher has to be asked for money. */
function order(game: GameServer, { openId = '', token = '', roleId, payChannel = '', payExtra }: Form): object {
    try {
        const account = accountOf(game.state, openId, token);
        if (!account.roleId || account.roleId !== Number(roleId)) refuse('该角色不属于此账号');
        game.change((turn) => pay(turn, payChannel, payExtra), account.roleId);
        return { content: 'OK' };
    } catch (error) {
        if (error instanceof Refusal) return { result: false, error: error.message };
        throw error;
    }
}

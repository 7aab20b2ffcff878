/*
 * Turns the mini-game's launch options into storage entries and hands some of them back in the
 * form that requests need. keepLaunch clears the old entries, merges the launch query with the ids
 * found in its scene text and writes the result. The small readers at the end look into storage
 * anew at each call, so they tell of this start only once keepLaunch has run.
 */
import { host } from '#platform/host/host';
import { miniStorage } from '#platform/storage/miniStorage';

/** Kept from each start until the next one. */
const KEYS = [
    'init_wx_scene',
    'init_wx_env',
    'init_sdk_query',
    'init_sdk_appid',
    'init_wx_appid',
    'init_sdk_adid',
    'init_sdk_gameid',
    'init_sdk_gamekey',
    'init_wx_device_type',
    'init_is_fromshare',
    'init_fromshare_id',
    'init_fromshare_appid',
    'init_fromshare_adid',
    'init_fromshare_uid',
    'init_promot_callback',
    'init_referrer_appid',
    'init_referrer_data',
    'init_sdk_openid',
    'init_sdk_ext',
    'init_sdk_isprint',
];
/**
 * Fills init_sdk_adid when neither the query nor the scene text names an adid.
 */
const USUAL_AD = 1000;

/** Notes how the player has come: by whose link, from which advertisement. */
export function keepLaunch(settings: Record<string, string>): void {
    const { envVersion, launch, system } = host.miniGame!;
    // Three of the keys (init_sdk_openid, init_sdk_ext, init_sdk_isprint) get no value below, so
    // without this loop they would carry over from the previous start.
    for (const key of KEYS) miniStorage.remove(key);
    // The scene's ids are spread last and win over query fields of the same name.
    const query = { ...launch.query, ...readScene(launch.query.scene) };
    const { referrer } = launch;
    const facts = {
        init_wx_env: envVersion,
        init_wx_scene: launch.scene,
        init_sdk_query: JSON.stringify(query),
        init_sdk_appid: query.aid || settings.aid,
        init_wx_appid: settings.wx_appid,
        init_sdk_adid: query.adid || USUAL_AD,
        init_sdk_gameid: settings.game_id,
        init_sdk_gamekey: settings.game_key,
        init_wx_device_type: system,
        init_is_fromshare: query.ifs || 0,
        init_fromshare_id: query.fsid || 0,
        init_fromshare_appid: query.fsaid || 0,
        init_fromshare_adid: query.fsadid || 0,
        init_fromshare_uid: query.fsuid || 0,
        init_promot_callback: query.cp_callback_url || '',
        init_referrer_appid: referrer?.appId || 0,
        init_referrer_data: referrer?.extraData || '',
    };
    for (const [key, value] of Object.entries(facts)) miniStorage.write(key, value);
}

/** Codes that a camera reads hold the ids in one text. */
function readScene(scene = ''): Record<string, string> {
    let text = scene;
    try {
        text = decodeURIComponent(scene);
    } catch {
        // It counts as it stands.
    }
    // 'aid=7&adid=9&x=1' gives { aid: '7', adid: '9' }; other names are passed over, and of a
    // repeated name the last pair stands.
    const pairs = [...text.matchAll(/(?:^|&)(aid|adid)=([^&]+)/g)];
    return Object.fromEntries(pairs.map(([, name, value]) => [name, value]));
}

/** Where a log or a payment says that the player came from. */
export const device = (): object => ({ wx_device_type: miniStorage.read('init_wx_device_type') });
export const scene = (): object => ({ wx_scene: miniStorage.read('init_wx_scene') });
export const referrer = (): object => ({
    wx_refer_appid: miniStorage.read('init_referrer_appid'),
    wx_refer_data: miniStorage.read('init_referrer_data'),
});
export const isFromShare = (): object => ({ is_fromshare: miniStorage.read('init_is_fromshare') });

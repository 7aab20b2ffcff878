import type { Edition, VersionTable } from '#app/game/model/public/LocalVersionData';

/** Of the game's files. Phone applications load a build whose version is above their own. */
export const version = '1.2.6.5';

/** The channel that an edition belongs to, and what it has of its own. */
const edition = (name: string, channel: string, own: Partial<Edition> = {}): Edition => ({
    name,
    url: `backstage/channel/${channel}.json`,
    channel,
    version,
    versionCode: 2060,
    playCG: '1',
    ...own,
});

const usual = { logoUrl: 'img_game_logo_dovi_def.png', bgUrl: '登录_背景.jpg' };
/** These publishers' pictures have titles of their own. */
const second = { bgUrl: '登录_背景2.jpg', login_bg: '1' };
const kelmi = { ...usual, logoUrl: 'img_game_logo_kelmi.png' };
const tolva = { ...second, logoUrl: 'img_game_logo_tolva.png' };

/** The editions in which the game is published. A build that doesn't say which one it is runs the one called `index`. */
export default {
    index: 'ceshineiwang',
    tl: {
        androidkelmi: edition('安卓 kelmi', 'kelmi-kelmi-01', { sdkType: 'KelmiSDKAndroid', ...kelmi }),
        androidkelmikavo: edition('安卓 kelmi kavo', 'kelmi-kavo-01', { sdkType: 'KelmiSDKAndroid', ...kelmi }),
        androidtolva: edition('安卓 tolva', 'tolva-tolva-01', { sdkType: 'TolvaSdkAndroid', ...tolva }),
        androidbrastova: edition('安卓 brastova', 'brastova-brastova-01', {
            sdkType: 'BrastovaSDKAndroid',
            logoUrl: 'img_game_logo_brastova.png',
            bgUrl: '登录_背景__Brastova.jpg',
            login_bg: '1',
        }),
        androidmerun: edition('安卓 merun', 'merun-merun-01', { sdkType: 'MerunSDKAndroid', ...usual }),
        androidsarnika: edition('安卓 sarnika', 'sarnika-sarnika-01', { sdkType: 'SarnikaSDK', ...usual, ...second }),
        ceshineiwang: edition('内网测试', 'neiwang1-neiwang1-1', {
            sdkType: 'DremoSDK',
            ...usual,
            edit: '1',
            trackType: 'yes',
        }),
        ceshiwaiwang: edition('外网测试', 'waiwangtest-waiwangtest-01', { logoUrl: 'img_game_logo_null.png' }),
        ceshiwaiwangqudao: edition('外网渠道测试', 'qudaoceshi-qudaoceshi-01', { logoUrl: 'img_game_logo_null.png' }),
        iosdkelmikavo: edition('苹果 kelmi kavo', 'kelmi-kavo-01', { sdkType: 'KelmiSDKIOS', ...kelmi }),
        iostolvayueyu: edition('苹果 tolva', 'tolvaios-tolvaios-01', { sdkType: 'TolvaSDKIOS', ...tolva }),
        iostolvayulvek: edition('苹果 tolva varrowin', 'tolvavarrowinios-varrowin-01', {
            sdkType: 'TolvaSDKIOS',
            ...tolva,
        }),
        iosbrastova: edition('苹果 brastova', 'brastovaios-tesk-01', {
            sdkType: 'BrastovaSDKIOS',
            logoUrl: 'img_game_logo_null.png',
            bgUrl: '登录_背景.jpg',
        }),
        miniWeixinKelmiKavo: edition('小游戏 kelmi kavo', 'kelmiwx-kavo-01', {
            sdkType: 'miniWeixinKelmiKavo',
            ...usual,
            playCG: undefined,
            sdk: {
                game_id: '1001',
                game_key: 'LONGCITY',
                packet_id: '1000000001',
                api: 'https://sdk.kelmi.example',
                cardPicture: 'https://sdk.kelmi.example/card.png',
            },
        }),
        miniWeixinBrastovaDovi: edition('小游戏 brastova dovi', 'brastovawx-dovi-01', {
            sdkType: 'miniWeixinBrastovaDovi',
            ...usual,
            playCG: undefined,
            sdk: {
                game_id: '1000001',
                game_key: '0123456789abcdef',
                wx_appid: 'wx0000000000000001',
                aid: '1000002',
                api: 'https://sdk.brastova.example/h5sdk/wxminigame/',
                log: 'https://sdk.brastova.example/log/',
                preparepay: 'https://sdk.brastova.example/userOrder/preparepay',
                cardPicture: 'https://sdk.brastova.example/card.png',
            },
        }),
    },
} satisfies VersionTable;

/*
 * Fills the login screen from two records of the public data model: the server's backstage data
 * gives the legal lines and buttons, the version data gives the pictures and most of the version
 * text. Both must be loaded before it runs. Everything is written once; nothing here listens for
 * later changes.
 */
import { EngineMain } from '#engine/EngineMain';
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { HotUpdateUtil } from '#app/game/model/hotUpdate/HotUpdateUtil';
import type { ServerGameConfig } from '#app/game/model/public/ServerBackstageData';

/** Who stands behind the game, in the order in which the login says so. */
const OPERATORS = [
    'copyrightOwner',
    'publishingUnit',
    'approvalNumber',
    'publicationNumber',
    'operatingUnit',
    'softwareRegistrationNumber',
] satisfies (keyof ServerGameConfig)[];

/** Shows on the login screen what differs between the game's editions. */
export function drawEdition(com: Com): void {
    const { serverBackstageData: settings, versionData } = DI.ModelMgr.ModelPublicData;
    const { serverGameConfig: config } = settings!;
    const { version, versionCode, loginBg } = versionData!;
    const background = versionData!.getBgPath();
    com.setSelectedPage('背景类型', loginBg === '1' ? 'other' : 'def');
    com.tm('bg').url = background;
    com.tm('logo_2').url = versionData!.getLogoPath();
    // The program's next start shows it at once.
    EngineMain.saveLocalStorage('last_login_bg', background);
    const text = `${version},${versionCode}_${config!.verName ?? ''},${config!.verCode ?? ''}`;
    const { remoteVersion } = HotUpdateUtil.inst;
    // The remote version is added only where it differs: with a text of "1.0,5_1.0,5" and an equal
    // remoteVersion the line stays as it is.
    com.tm('textVersion').text = remoteVersion && remoteVersion !== text ? `${text},${remoteVersion}` : text;
    com.tm('textQudao').text = settings!.getChannelCode() ?? '';
    com.tm('按钮_适龄提示').visible = settings!.isShowAgeAppropriate();
    com.tm('按钮_客服').visible = settings!.getShowServer() === 'true' && DI.SDKMgr.getSDK().hasServer;
    // Empty and absent entries vanish here and the rest close up: with two of the six filled, page
    // '2' is chosen and operationInformation_1 and _2 are written.
    const lines = OPERATORS.flatMap((key) => config![key] || []);
    com.setSelectedPage('说明', String(lines.length));
    lines.forEach((text, i) => (com.tm(`operationInformation_${i + 1}`).text = text));
}

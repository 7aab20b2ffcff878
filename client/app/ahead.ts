import { resources } from '#platform/assets/Resources';
import { EngineMain } from '#engine/EngineMain';
import { ResourceMgr } from '#engine/ResourceMgr';
import { DI } from './controller/DI';
import type { RefRows } from './generated/refGen/RefBase';
import { NAME_KEY } from './game/ctrl/login/LayerLoginAccount';
import { filmPictures } from './game/ctrl/login/OpeningFilm';
import { groundOf } from './game/battle/showGround';
import { cityPictures } from './game/model/mainCity/buildingLooks';
import { cityPackages, worldFiles } from './game/model/world/worldFiles';
import { loadTextLetters } from './letters';

const ui = (...packages: string[]): string[] => packages.map((name) => `fgui/${name}`);

/** What each scene shows first, and the part of the program that it belongs to. */
export const SCENES = {
    city: {
        files: [
            ...ui('创建角色', '主城地图', '主界面', '建筑系统', '功能建筑', '城市动静', '新手引导', '新建筑弹窗'),
            'res/fgui/主城_地面',
            'res/fgui/主城_夜色',
        ],
    },
    line: {
        module: 'battlePVE',
        files: [
            ...ui('战斗PVE', '战斗', '战斗特效', '战场地图', '战场', 'soldier_战场站位', '合体技', '图标_技能名_蓝'),
            'res/uiIcon/战场_野外_远景',
            ...ui('战场气氛', '图标_丧尸', '英雄称号_特效'),
            ...ui('图标_道具_资源', '图标_道具_英雄经验', '图标_道具_宝箱', '图标_头像'),
        ],
    },
    world: {
        module: 'mainWorld',
        files: [
            'res/world',
            'res/world_decorate',
            ...ui('世界', '世界城池', '主城世界', '世界弹窗', '世界小地图', '行军队列', '世界城池着火', '国战令'),
            'res/fgui/世界_全图',
        ],
    },
};

/** What comes to the city after the main screen: the gun and those whom it meets, and who is on his way in the streets. */
const AFTER_CITY = ui(
    '加特林PVE',
    'soldierAni_刀锋_背面',
    'soldierAni_利爪_背面',
    'soldierAni_感染者_背面',
    '城市往来',
);

/** The files of all sounds of some kinds. */
const sounds = (...kinds: RefRows['audio']['kind'][]): string[] =>
    DI.Ref.RefMgraudio.getRefAll()
        .filter(({ kind }) => kinds.includes(kind))
        .map(({ path }) => ResourceMgr.handlePath(path));

/** What is played there begins with the scene. */
const music = (...keys: RefRows['audio']['key'][]): string[] =>
    keys.map((key) => ResourceMgr.handlePath(DI.Ref.RefMgraudio.getRef('key', key).path));

/** What the world shows in a season. */
export const landFiles = (season: number): string[] => [...ui(...cityPackages(season)), ...worldFiles(season)];

/** Small things for which each way in would wait, one after the other. */
const BEFORE = ['subproto/protoCache'];
const MODULES = ['tournament', 'earlyActivity'];

/** While the player reads and types: the program, then the first thing that he will see of it. */
export async function fetchCity(): Promise<void> {
    const { moduleMgr } = DI.mainccCom;
    // A click that comes late is none.
    DI.CtrlMgr.CtrlAudio.prepare(['dianji2', 'close']);
    await Promise.all([moduleMgr.loadModule('game'), moduleMgr.loadModuleProto(), loadTextLetters(), DI.Ref.loadAll()]);
    const film = filmPictures().map(([, path]) => path);
    const isNew = !EngineMain.readLocalStorage(NAME_KEY);
    const buildings = isNew ? cityPictures().map((name) => ResourceMgr.handlePath(name)) : [];
    const files = resources.ahead([...film, ...BEFORE, ...buildings, ...SCENES.city.files]);
    await Promise.all([files, ...MODULES.map((name) => moduleMgr.loadModule(name))]);
}

/** While a newcomer chooses his side. */
export const fetchTutorial = (): Promise<void> => resources.ahead([...SCENES.city.files, ...AFTER_CITY]);

/** As soon as the records tell what stands there: each building asks for its picture only when its turn comes. */
export function loadBuildings(): void {
    for (const name of cityPictures()) void ResourceMgr.load(name);
}

/** While he is in the city: where he can go from there. */
export async function fetchRest(): Promise<void> {
    // He is there: what is left of it comes when it shows.
    void resources.ahead([]);
    const heard = { module: 'game', files: [...sounds('news'), ...sounds('blow')] };
    const isWorldOpen = DI.ModelMgr.ModelFunctionLimit.checkFunctionLimit('toWorld', false);
    const world = {
        module: SCENES.world.module,
        files: [
            // The largest first: what is on its way when he leaves has to begin anew.
            ...landFiles(DI.ModelMgr.ModelTime.getSeasonIdx()),
            ...SCENES.world.files,
            ...music('bgm_world', 'bgm_worldbattle'),
        ],
    };
    const line = {
        module: SCENES.line.module,
        files: [
            ...SCENES.line.files,
            ...groundOf('防线').map((name) => `res/uiIcon/${name}`),
            ...music('bgm_pvebattle'),
        ],
    };
    // The tutorial leads a newcomer to the line within half a minute.
    const places = isWorldOpen ? [world, heard, line] : [line, heard];
    // Battles show what the line shows.
    for (const place of [...places, { module: 'battle', files: [] }]) {
        await resources.rest();
        await DI.mainccCom.moduleMgr.loadModule(place.module);
        await resources.ahead(place.files);
    }
}

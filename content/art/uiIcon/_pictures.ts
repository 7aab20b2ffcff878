import { EYES } from '#app/game/fguiExtend/heroes/eyes';
import { heroes } from '#content/ref/_heroes';
import { RED } from '#content/ref/_quality';
import type { Drawing, Pictures } from '#tools/ui/drawing';
import { fields } from '../battle/fields';
import { building, buildingIds, GROWN, honours } from '../building/building';
import { goods } from '../goods';
import { insignia } from '../insignia';
import { lettering } from '../lettering';
import { logo, wordmark } from '../logo';
import { deadPeople, people, townspeople, type PersonName } from '../portrait/people';
import { deadHome, home as heroHome, portrait } from '../portrait/portrait';
import { signOfRank } from '../portrait/rank';
import { resized } from '../resized';
import { banner, LINE } from '../scene/banner';
import { home } from '../scene/homes';
import * as chapters from '../scene/chapters';
import { awakening, champion, firstCity, parade } from '../scene/moments';
import { relic } from '../scene/relic';
import { defeat, victory } from '../scene/results';
import { BESIDE, type Frame, WINDOW } from '../scene/frame';
import { heroesAtNight, horde, nightCity, nightRoad, wasteland } from '../scene/scenes';
import { lastWatch } from '../scene/watch';

/** A large picture of everyone, such as "英雄_mechanic". */
const portraits = (kind: string, looks: object) =>
    Object.keys(looks).map((name) => [`${kind}_${name}`, () => portrait(name as PersonName)] as const);
/** Where heroes are at home, such as "英雄_mechanic_家". */
const homes = (Object.keys(people) as (keyof typeof people)[]).map(
    (name) => [`英雄_${name}_家`, () => heroHome(name)] as const,
);
/** What stands behind heroes of the rarer qualities, "位阶_3" to "位阶_6". */
const signs = [3, 4, 5, 6].map(
    (quality) => [`位阶_${quality}`, () => ({ width: 600, height: 720, body: signOfRank(quality) })] as const,
);

/** The rarest blink: how their eyes look then, such as "英雄_commander_闭眼". */
const closedEyes = Object.values(heroes)
    .filter(({ quality }) => quality >= RED)
    .map(({ look }) => [`英雄_${look}_闭眼`, (): Drawing => ({ ...portrait(look, true), rows: [...EYES] })] as const);

/** Portraits that the game asks for by number; 0 stands for a hero nobody knows. */
const half = Object.entries({
    0: 'sergeant',
    29: 'watchman',
    30: 'wanderer',
    39: 'bride',
    46: 'king',
} as const).map(([number, name]) => [`img_icon_hero_half_${number}`, () => resized(portrait(name), 300)] as const);

/** Sharp where the city's map is looked at closely. */
const MAP_SIZE = 600;

/** Buildings on their lots, "建筑_300001_0" to "_3" as they grow, and what their stars add, "建筑_星级_1" to "_5". */
const buildings = buildingIds.flatMap((id) =>
    Array.from(
        { length: GROWN + 1 },
        (_, grown) => [`建筑_${id}_${grown}`, () => resized(building(id, grown, false), MAP_SIZE)] as const,
    ),
);
const stars = [1, 2, 3, 4, 5].map((star) => [`建筑_星级_${star}`, () => resized(honours(star), MAP_SIZE)] as const);

/** The game's name as each edition writes it. */
const names = {
    img_game_logo_dovi_def: () => wordmark(),
    img_game_logo_kelmi: () => wordmark('#86cf77'),
    img_game_logo_tolva: () => wordmark('#74b4f0'),
    img_game_logo_brastova: () => wordmark('#f0705c'),
    img_game_logo_null: { width: 4, height: 4, body: '' },
};

const thing = (icon: string, color: string) => (): Drawing => resized(goods({ kind: 'thing', icon, color }), 88);
const words = (text: string) => (): Drawing => lettering(text, { size: 36 });

/** What the button of activities shows while they are about something. */
const activities = {
    '20220704-180042': thing('party-popper', '#e8705c'),
    img_icon_dwhz_s: thing('ionic-column', '#f0b43c'),
    img_icon_ldzhz_s: thing('wheat', '#8fd16a'),
    img_icon_zfzas_s: thing('spartan-helmet', '#e0763c'),
    主界面_图标_活动_强化: thing('gear-hammer', '#ffa34f'),
    主界面_图标_活动_技能: thing('bullseye', '#5c9dff'),
    主界面_图标_活动_文字_帝王套装: words('帝王套装'),
    主界面_图标_活动_文字_掠夺套装: words('掠夺套装'),
    主界面_图标_活动_文字_精品强化: words('精品强化'),
};

/** What a battle or a chapter ends with, and what the game makes much of: for phones, and with room beside it for words. */
const great: Record<string, (frame?: Frame) => Drawing> = {
    战果_胜利: victory,
    战果_失败: defeat,
    时刻_首城: firstCity,
    时刻_觉醒: awakening,
    时刻_晋升: parade,
    时刻_冠军: champion,
    时刻_清晨: (frame) => chapters.morning(0, frame),
    时刻_薄雾: (frame) => chapters.morning(1, frame),
    时刻_朝霞: (frame) => chapters.morning(2, frame),
    时刻_锁着的门: (frame) => chapters.institute(false, frame),
    时刻_开着的门: (frame) => chapters.institute(true, frame),
    时刻_城门: chapters.openGate,
    时刻_路灯: chapters.firstLamp,
    时刻_面馆: chapters.noodles,
    时刻_梯子: chapters.ladders,
    时刻_炉子: chapters.forge,
};
const greatPictures = Object.entries(great).flatMap(([name, draw]) => [
    [name, () => draw()] as const,
    [`${name}_宽`, () => draw(BESIDE)] as const,
]);

/** The new badge of whoever is promoted, seen closely. */
const badges = Array.from({ length: 11 }, (_, i) => [`军衔_${i + 1}`, () => resized(insignia(i + 1), 280)] as const);

export default {
    ...names,
    ...activities,
    登录_背景: () => lastWatch(),
    登录_背景2: () => nightRoad(),
    登录_背景__Brastova: heroesAtNight,
    登录_标志: logo,
    城市_背景: () => nightCity(),
    开场_断电: () => nightCity(false),
    开场_荒野: () => wasteland(),
    开场_尸群: horde,
    开场_归途: () => nightRoad(),
    // The same for windows that are wider than high.
    登录_背景_宽: () => lastWatch(WINDOW),
    登录_背景2_宽: () => nightRoad(WINDOW),
    城市_背景_宽: () => nightCity(true, WINDOW),
    开场_断电_宽: () => nightCity(false, WINDOW),
    开场_荒野_宽: () => wasteland(WINDOW),
    开场_归途_宽: () => nightRoad(WINDOW),
    征战_背景_防线: () => banner('machine-gun', '#e0763c', 1),
    征战_背景_竞技场: () => banner('crossed-swords', '#e0b04a', 2),
    征战_背景_尸潮入侵: () => banner('shambling-zombie', '#7fae52', 3),
    征战_背景_遗迹: () => banner('ancient-ruins', '#4fa3b8', 4),
    征战_背景_王者争霸: () => banner('trophy-cup', '#b565c9', 5),
    征战_背景_王者争霸_宽: () => banner('trophy-cup', '#b565c9', 5, LINE),
    英雄遗迹_背景关卡1: () => relic('martini', '#b565c9', 1),
    英雄遗迹_背景关卡2: () => relic('hospital-cross', '#4fa3b8', 2),
    英雄遗迹_背景关卡3: () => relic('bookshelf', '#e0b04a', 3),
    英雄遗迹_背景关卡4: () => relic('factory', '#e0763c', 4),
    英雄遗迹_背景关卡5: () => relic('radio-tower', '#7fae52', 5),
    英雄遗迹_背景关卡6: () => relic('steam-locomotive', '#c9616a', 6),
    阵营_家园_1: () => home(1),
    阵营_家园_2: () => home(2),
    阵营_家园_3: () => home(3),
    ...fields,
    丧尸_家: deadHome,
    ...Object.fromEntries([
        ...greatPictures,
        ...badges,
        ...portraits('英雄', people),
        ...closedEyes,
        ...homes,
        ...signs,
        ...portraits('丧尸', deadPeople),
        ...portraits('人物', townspeople),
        ...half,
        ...buildings,
        ...stars,
    ]),
} satisfies Pictures;

import { type AniStepType, timeOfSteps } from '#app/ref/skillAniRules';
import { At, SkillType } from '#app/ref/skillRules';
import type { BattleEffect } from '../ui/战斗特效';
import type { Attribute } from './_bonus';
import type { Effect } from './_effects';
import { effectsAt, skills, type Family } from './_skills';
import { soldiers } from './_soldiers';

/* How skills look in battle: what everyone does who uses one, put together from what the skill does. */

interface Placed {
    x?: number;
    y?: number;
    scale?: number;
    ground?: 1;
    delay?: number;
    spread?: number;
    placeType?: 'left' | 'right';
}

interface Step {
    type: AniStepType;
    target: 'atk' | 'own' | 'def';
    param: {
        time?: number;
        action?: string;
        distance?: number;
        easeType?: string;
        flyTime?: number;
        height?: number;
        tlPlaceIdx?: number[];
        skillEffectResIdAdd?: number;
        strength?: number;
        sound?: string;
    };
    tlParam?: (Placed & { url: string; light?: 1 })[];
}

/** An effect; what is called a light is added to what lies below it. */
const show = (effect: BattleEffect, placed: Placed = {}) => ({
    url: `ui://战斗特效/${effect}`,
    ...(effect.endsWith('_光') && { light: 1 as const }),
    ...placed,
});
type Shown = ReturnType<typeof show>;

const attack: Step = { type: 'action', target: 'atk', param: { action: 'attack' } };
/** Those whom a skill couldn't harm. */
const immune: Step = { type: 'immune', target: 'def', param: { tlPlaceIdx: [5] }, tlParam: [show('护盾_光')] };
const hit: Step = { type: 'hit', target: 'def', param: {} };
const wait = (time: number): Step => ({ type: 'wait', target: 'atk', param: { time } });
const sound = (key: string): Step => ({ type: 'sound', target: 'atk', param: { sound: key } });
const shake = (strength: number): Step => ({ type: 'shake', target: 'atk', param: { strength } });
/** Steps forward while striking. */
const lunge = (time: number, distance: number): Step => ({
    type: 'advance',
    target: 'atk',
    param: { time, distance, action: 'attack', easeType: 'cubicOut' },
});
const back = (time: number): Step => ({ type: 'back', target: 'atk', param: { time } });
const on = (target: Step['target'], effects: Shown[], param: Step['param'] = {}): Step => ({
    type: 'place',
    target,
    param,
    tlParam: effects,
});
const fly = (effects: Shown[], param: Step['param']): Step => ({ type: 'fly', target: 'def', param, tlParam: effects });

/** The middle of a group, its corners, and a line through it. */
const MIDDLE = [5];
const CORNERS = [1, 3, 7, 9];
const LINE = [2, 5, 8];

/** Up to the moment at which it is felt. */
const strikes = {
    /** Rifles: everyone fires once. */
    shots: [
        attack,
        wait(220),
        on('atk', [show('枪火_光', { spread: 130, x: 20 })]),
        fly([show('弹道_光', { y: -34, spread: 130 })], { flyTime: 130, time: 150 }),
        on('def', [show('弹着_光', { spread: 120 }), show('弹着', { spread: 120 })]),
    ],
    bolts: [
        attack,
        wait(260),
        fly([show('弩箭_光', { y: -34, spread: 140 })], { flyTime: 240, height: 46, time: 260 }),
        on('def', [show('弹着_光', { spread: 120 }), show('弹着', { spread: 120 })]),
    ],
    firebolts: [
        attack,
        wait(260),
        fly([show('火箭_光', { y: -34, spread: 140 })], { flyTime: 240, height: 56, time: 260 }),
        on('def', [show('小爆炸_光', { scale: 0.7, spread: 160 })], { tlPlaceIdx: [1, 3, 5, 7, 9] }),
        shake(5),
    ],
    shells: [
        attack,
        wait(180),
        on('atk', [show('枪火_光', { scale: 1.8, x: 30, y: 10 }), show('弹着')]),
        fly([show('火箭_光', { y: -30 })], { flyTime: 260, height: 60, time: 250 }),
        on('def', [show('小爆炸_光', { spread: 120 }), show('小爆炸', { spread: 120 })], { tlPlaceIdx: LINE }),
        shake(9),
    ],
    /** With what the dead have. */
    claws: [
        lunge(240, 120),
        wait(120),
        on('def', [show('爪击_光', { spread: 120 })], { tlPlaceIdx: CORNERS }),
        shake(4),
    ],
    ride: [
        on('atk', [show('冲锋', { ground: 1, spread: 160 })]),
        lunge(300, 150),
        on('def', [show('刀光_光', { scale: 0.8, spread: 100 }), show('弹着')], { tlPlaceIdx: LINE }),
        shake(7),
    ],
    cut: [
        on('atk', [show('冲锋', { ground: 1 })], { tlPlaceIdx: MIDDLE }),
        lunge(320, 130),
        on('def', [show('重斩_光')], { tlPlaceIdx: MIDDLE }),
        shake(14),
    ],
    snipe: [
        attack,
        wait(330),
        on('atk', [show('枪火_光', { scale: 2, x: 20 })], { tlPlaceIdx: MIDDLE }),
        on('def', [show('重击_光')], { tlPlaceIdx: MIDDLE }),
        shake(10),
    ],
    barrage: [
        attack,
        wait(150),
        ...[0, 1, 2].flatMap(() => [
            on('atk', [show('枪火_光', { spread: 110, x: 20 })]),
            fly([show('弹道_光', { y: -34, spread: 90 })], { flyTime: 120, time: 120 }),
            on('def', [show('弹着_光', { spread: 100 })]),
        ]),
        on('def', [show('弹着', { spread: 60 })]),
        shake(6),
    ],
    mortar: [
        attack,
        wait(420),
        on('def', [show('爆炸_光', { spread: 260 }), show('爆炸', { spread: 260 })], { tlPlaceIdx: CORNERS }),
        shake(18),
        wait(120),
    ],
    blast: [
        attack,
        wait(360),
        on('def', [show('爆炸_光', { scale: 1.25 }), show('爆炸', { scale: 1.25 })], { tlPlaceIdx: MIDDLE }),
        shake(20),
    ],
    firebomb: [
        attack,
        wait(200),
        fly([show('火箭_光', { y: -40 })], { flyTime: 260, height: 90, time: 260, tlPlaceIdx: MIDDLE }),
        on('def', [show('燃起_光', { scale: 1.3 }), show('小爆炸')], { tlPlaceIdx: MIDDLE }),
        shake(10),
    ],
    lightning: [attack, wait(300), on('def', [show('雷击_光', { spread: 150 })], { tlPlaceIdx: LINE }), shake(12)],
    gas: [attack, wait(260), on('def', [show('毒云')], { tlPlaceIdx: MIDDLE }), wait(120)],
    wave: [
        on('atk', [show('号令_光')], { tlPlaceIdx: MIDDLE }),
        attack,
        wait(320),
        on('def', [show('重击_光', { scale: 1.2 }), show('弹着')], { tlPlaceIdx: MIDDLE }),
        shake(12),
    ],
    /** Nobody is harmed. */
    none: [attack, wait(200)],
} satisfies Record<string, Step[]>;

type Strike = keyof typeof strikes;

const SOUNDS: Record<Strike, string> = {
    shots: 'skill_danyu',
    bolts: 'skill_sheshou',
    firebolts: 'skill_ranshaodan',
    shells: 'skill_zhanche',
    claws: 'skill_qixi',
    ride: 'skill_qibing',
    cut: 'skill_zhanshou',
    snipe: 'skill_zhimingdaji',
    barrage: 'skill_huoliyazhi',
    mortar: 'skill_pojipao',
    blast: 'skill_baozha',
    firebomb: 'skill_ranshaodan',
    lightning: 'skill_leiji',
    gas: 'skill_duwu',
    wave: 'skill_zhanchangzhangkong',
    none: 'skill_zhiliao',
};
/** Drills that sound like nothing else. */
const SOUNDS_OF_DRILLS: Record<string, string> = {
    突击: 'skill_tuji',
    奇袭: 'skill_qixi',
    装甲部队: 'skill_zhuangjiabudui',
    斩首: 'skill_zhanshou',
    闪电战: 'skill_shandianzhan',
    弹雨: 'skill_danyu',
    穿甲弹: 'skill_chuanjiadan',
    鼓舞: 'skill_guwu',
    干扰: 'skill_ganrao',
    战场掌控: 'skill_zhanchangzhangkong',
    举盾: 'skill_bubing',
};

/** By the names of skills; all others harm nobody. */
const STRIKES: Record<string, Strike> = {
    天亮之前: 'wave',
    最后一轮: 'firebomb',
    提前两分钟: 'cut',
    合闸: 'lightning',
    末班车: 'blast',
    连环套: 'mortar',
    上门消杀: 'gas',
    拔牙: 'cut',
    万能钥匙: 'snipe',
    留一手: 'snipe',
    逆行: 'cut',
    听风: 'snipe',
    午夜点歌: 'wave',
    不出第二刀: 'cut',
    货在人在: 'blast',
    对向来车: 'mortar',
    请回: 'wave',
    今日日程: 'barrage',

    突击: 'shots',
    奇袭: 'ride',
    斩首: 'cut',
    闪电战: 'barrage',
    弹雨: 'barrage',
    穿甲弹: 'snipe',
    火力压制: 'barrage',
    燃烧弹: 'firebomb',
    迫击炮: 'mortar',
    致命打击: 'snipe',

    冲撞: 'ride',
    齐射: 'bolts',
    碾压: 'shells',

    开道: 'blast',
    越帮越旺: 'firebomb',
    此路不通: 'wave',
    夜间频道: 'lightning',
    靠山吃山: 'mortar',
    准时下班: 'barrage',
    手起刀落: 'cut',
};

/** What soldiers do without any skill, in the order of `soldier`; the dead have only their claws. */
const BLOWS: Strike[] = ['shots', 'ride', 'bolts', 'shells'];
const BLOWS_OF_THE_DEAD: Strike[] = ['claws', 'ride', 'claws', 'claws'];
/** From this level on, archers put fire to their bolts. */
const FIRE_LEVEL = 3;
const FIRE_BLOW: Strike = 'firebolts';

/** Milliseconds that an action takes, whatever is in it. */
const TIMES = { blow: 750, soldier: 900, drill: 1000, hero: 1400 };

/** Ends the steps so that they last as long as they should. */
function lasting(time: number, steps: readonly Step[]): Step[] {
    const rest = time - timeOfSteps(steps);
    if (rest < 0) throw new Error(`steps of ${time} ms last ${-rest} ms longer`);
    return [...steps, wait(rest)];
}

const SHOWN: Partial<Record<Attribute, BattleEffect>> = {
    burning: '燃起_光',
    poisoned: '毒云',
    stunned: '雷击_光',
    shield: '护盾_光',
    immune: '护盾_光',
};
const OWN: readonly At[] = [At.front, At.rear, At.own, At.weakOwn, At.self];

/** What helps or hinders shows on whoever it is meant for. */
function marksOf(effects: readonly Effect[]): Step[] {
    return effects.flatMap(({ at, harm, heal, gives }, i) => {
        if (harm) return [];
        const isOwn = OWN.includes(at);
        const effect = heal ? '治疗_光' : (SHOWN[gives!] ?? (isOwn ? '鼓舞_光' : '削弱_光'));
        return on(isOwn ? 'own' : 'def', [show(effect)], { tlPlaceIdx: MIDDLE, skillEffectResIdAdd: i + 1 });
    });
}

const withSkill = ({ type }: Family): number =>
    type === SkillType.soldier
        ? TIMES.soldier
        : type === SkillType.hero || type === SkillType.bond
          ? TIMES.hero
          : TIMES.drill;

/** How long battles show a skill at a level. */
export const skillTime = (family: Family, level: number): number => (level ? withSkill(family) : TIMES.blow);

/** A strike with all that follows from it: whoever has stepped forward goes back. */
function strikeOf(name: Strike, marks: readonly Step[] = [], heard = SOUNDS[name]): Step[] {
    const strike: readonly Step[] = strikes[name];
    return [
        sound(heard),
        ...strike,
        immune,
        hit,
        ...marks,
        ...(strike.some(({ type }) => type === 'advance') ? [back(220)] : []),
    ];
}

const stepsOf = (family: Family): Step[] =>
    lasting(
        withSkill(family),
        strikeOf(STRIKES[family.name] ?? 'none', marksOf(effectsAt(family, family.top)), SOUNDS_OF_DRILLS[family.name]),
    );

const state = (effect: BattleEffect, tlPlaceIdx: number[], placed?: Placed): Step[] => [
    { type: 'state', target: 'def', param: { tlPlaceIdx }, tlParam: [show(effect, placed)] },
];

/** By the names that `skillEffectAni` and `skillBuff` have for them. */
export const skillAnis: Readonly<Record<string, readonly Step[]>> = {
    ...Object.fromEntries(skills.map((family) => [family.name, stepsOf(family)])),
    ...Object.fromEntries(
        [...new Set([...BLOWS, ...BLOWS_OF_THE_DEAD, FIRE_BLOW])].map((name) => [
            `blow_${name}`,
            lasting(TIMES.blow, strikeOf(name)),
        ]),
    ),
    /** Fire or poison goes on. */
    lasting: lasting(TIMES.blow, [on('def', [show('弹着_光', { spread: 200 })]), wait(120), hit]),
    state_burning: state('灼烧_光', CORNERS),
    state_poisoned: state('中毒', CORNERS),
    state_stunned: state('瘫痪_光', [1, 5, 9]),
    state_confused: state('混乱_光', [1, 5, 9]),
    state_shield: state('护盾_持续_光', MIDDLE),
};

/** The animations of a skill at a level. */
export function aniOf({ name, type, id }: Family, level: number) {
    if (level) return { ani: name };
    if (type !== SkillType.soldier) return { ani: 'lasting' };
    const kind = soldiers.findIndex((_, i) => id === skills.filter((one) => one.type === type)[i]!.id);
    const soldierType = soldiers[kind]!.resId;
    const blow = (strike: Strike, levels: [number, number], npc: 0 | 1) => ({
        ani: `blow_${strike}`,
        soldierType,
        soldierLevel: levels,
        npc,
    });
    const isArcher = BLOWS[kind] === 'bolts';
    return {
        ani: 'lasting',
        ani2: [
            blow(BLOWS_OF_THE_DEAD[kind]!, [0, -1], 1),
            ...(isArcher ? [blow('bolts', [0, FIRE_LEVEL - 1], 0), blow(FIRE_BLOW, [FIRE_LEVEL, -1], 0)] : []),
            ...(isArcher ? [] : [blow(BLOWS[kind]!, [0, -1], 0)]),
        ],
    };
}

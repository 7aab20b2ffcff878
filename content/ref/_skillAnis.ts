import { timeOfSteps } from '#app/ref/skillAniRules';
import { At, SkillType } from '#app/ref/skillRules';
import type { SoundKey } from '#tools/ref/table';
import { ContentError } from '#tools/content/ContentError';
import { blowOf } from '#tools/sound/notes';
import scores from '../sound/skills';
import type { BattleEffect } from '../ui/战斗特效';
import type { Attribute } from './_bonus';
import type { Effect } from './_effects';
import { effectsAt, skills, type Family } from './_skills';
import { soldiers } from './_soldiers';
import { back, hit, immune, MIDDLE, on, show, strikes, wait, type Step, type Strike } from './_strikes';

/* How skills look in battle: what everyone does who uses one, put together from what the skill does. */

const SOUNDS: Record<Strike, SoundKey> = {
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
const SOUNDS_OF_DRILLS: Record<string, SoundKey> = {
    强攻: 'skill_tuji',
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

/** By the names of skills: each that harms somebody has one. */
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
    逾期未还: 'snipe',
    见墙就拆: 'blast',
    第三十三战: 'cut',
    别动我的蜂: 'gas',
    将军: 'barrage',
    亮相: 'wave',
    全城最快: 'ride',
    腰不好: 'blast',
    开笼: 'claws',
    流星雨: 'firebomb',

    强攻: 'shots',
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
    武打戏: 'cut',
    动物世界: 'claws',
    老街坊: 'blast',
    星罗棋布: 'lightning',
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
    const steps = [
        ...strike,
        immune,
        hit,
        ...marks,
        ...(strike.some(({ type }) => type === 'advance') ? [back(220)] : []),
    ];
    return [sound(heard, steps), ...steps];
}

/** Its blow is heard when others feel the first of the steps. */
function sound(key: SoundKey, steps: readonly Step[]): Step {
    const felt = steps.findIndex(({ type, target }) => type === 'hit' || (type === 'place' && target !== 'atk'));
    const delay = timeOfSteps(steps.slice(0, felt)) - Math.round(1000 * blowIn(key as keyof typeof scores));
    if (delay < 0) throw new Error(`the blow of ${key} comes ${-delay} ms late`);
    return { type: 'sound', target: 'atk', param: { sound: key, delay } };
}

/** A wrong note is the fault of the sound, not of the skill that is heard with it. */
function blowIn(key: keyof typeof scores): number {
    try {
        return blowOf(scores[key]);
    } catch (error) {
        throw new ContentError([`content/sound/skills.ts, ${key}: ${(error as Error).message}`]);
    }
}

function stepsOf(family: Family): Step[] {
    const { name, effects, top } = family;
    const strike = STRIKES[name];
    const heard = SOUNDS_OF_DRILLS[name];
    // It would look and sound as if it healed somebody.
    if (!strike && effects.some(({ harm }) => harm)) throw new Error(`STRIKES doesn't say how "${name}" strikes`);
    if (!strike && !heard && !effects.some(({ heal }) => heal)) throw new Error(`SOUNDS_OF_DRILLS lacks "${name}"`);
    return lasting(withSkill(family), strikeOf(strike ?? 'none', marksOf(effectsAt(family, top)), heard));
}

/** Lasts as long as the state: on some soldiers, or in the places that are named. */
const state = (effect: BattleEffect, param: Step['param'] = {}): Step[] => [
    { type: 'state', target: 'def', param, tlParam: [show(effect)] },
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
    state_burning: state('灼烧_光'),
    state_poisoned: state('中毒'),
    state_stunned: state('瘫痪_光'),
    state_confused: state('混乱_光'),
    state_shield: state('护盾_持续_光', { tlPlaceIdx: MIDDLE }),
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

import type { Sounds } from '#tools/sound/score';
import { drum, horn, pulse, strings } from './_instruments';
import { blast, boot, engine, fire, glass, metal, radio, rush, shot, thud, wood } from './_noises';

/**
 * The skills of battle, each by what happens in it. They sound over one another, so none lasts long. The blow ("!") is
 * heard at the moment at which the skill is felt: what comes before it has to be shorter than the way there.
 */
export default {
    /** 步兵: boots, and shields on the ground. */
    skill_bubing: {
        bar: 0.9,
        room: 0.6,
        parts: [
            { instrument: boot, notes: 'x - x - - -', level: -6, place: -0.2 },
            { instrument: thud, notes: '- x! - - - -' },
            { instrument: metal, notes: '- G4! . . . .', level: -5, place: 0.2 },
        ],
    },
    /** 穿甲弹: a shot, and the plate that didn't hold. */
    skill_chuanjiadan: {
        bar: 0.7,
        room: 0.8,
        parts: [
            { instrument: shot, notes: 'x! - - - -' },
            { instrument: metal, notes: '- E4 . . .', level: -6, place: 0.3 },
        ],
    },
    /** 弹雨: more shots than anyone counts. */
    skill_danyu: {
        bar: 1,
        room: 0.6,
        level: -2,
        parts: [
            { instrument: shot, notes: 'x x! - x x x - x x - x -', place: -0.3 },
            { instrument: shot, notes: '- x! x - x - x x - x x x', level: -2, place: 0.3 },
        ],
    },
    /** 干扰: nobody hears the orders. */
    skill_ganrao: {
        bar: 0.9,
        room: 0.4,
        level: -4,
        parts: [
            { instrument: radio, notes: 'E4 A4 . E4 . F4', level: -3 },
            { instrument: metal, notes: '- A4! - - - -', level: 2 },
        ],
    },
    /** 鼓舞: drums and a call. */
    skill_guwu: {
        bar: 1.2,
        room: 1.2,
        parts: [
            { instrument: drum, notes: 'x x! - - x - x -', level: -6 },
            { instrument: metal, notes: '- D5! - - - - - -' },
            { instrument: horn, notes: '- D4+A4 . . A4+D5 . . .', level: -8 },
        ],
    },
    /** 火力压制: steady bursts that keep heads down. */
    skill_huoliyazhi: {
        bar: 1.1,
        room: 0.7,
        level: -1,
        parts: [
            { instrument: shot, notes: 'x x! x - x x x - x x x -' },
            { instrument: thud, notes: '- x! - - x - - - x - - -', level: -5 },
        ],
    },
    /** 迫击炮: out of the tube, and down. */
    skill_pojipao: {
        bar: 1.2,
        room: 1,
        parts: [
            { instrument: thud, notes: 'C3 - - - - - - - - - - -', level: -7, place: -0.4 },
            { instrument: rush, notes: '- x . . - - - - - - - -', level: -12 },
            { instrument: blast, notes: '- - - - x! . . . . . . .', place: 0.3 },
        ],
    },
    /** 骑兵: motorcycles, and who stood in their way. */
    skill_qibing: {
        bar: 1.1,
        room: 0.7,
        parts: [
            {
                instrument: { ...engine, slide: { semitones: -9, seconds: 0.4 } },
                notes: 'C3 . . . . . - - - - - -',
                level: -7,
                place: -0.4,
            },
            { instrument: thud, notes: '- - - x! - - - - - - - -' },
            { instrument: metal, notes: '- - - A4! . . . - - - - -', level: -4, place: 0.2 },
            {
                instrument: { ...engine, slide: { semitones: 7, seconds: 0.7 } },
                notes: '- - - - - A2 . . . . - -',
                level: -10,
                place: 0.4,
            },
        ],
    },
    /** 奇袭: out of the dark. */
    skill_qixi: {
        bar: 0.7,
        room: 0.8,
        parts: [
            { instrument: rush, notes: 'x . . . - - - - - -', level: -6, place: -0.4 },
            { instrument: thud, notes: '- - - - x! - - - - -', place: 0.2 },
            { instrument: metal, notes: '- - - - B4! . . . - -', level: -6, place: 0.3 },
        ],
    },
    /** 燃烧弹: a bottle breaks, and it burns. */
    skill_ranshaodan: {
        bar: 1.1,
        room: 0.6,
        parts: [
            { instrument: glass, notes: 'E6+G#5! - - - - -', level: -4 },
            { instrument: thud, notes: 'x! - - - - -', level: 1 },
            { instrument: fire, notes: 'x . . . . .', level: -7 },
        ],
    },
    /** 闪电战: engines and guns at once. */
    skill_shandianzhan: {
        bar: 1,
        room: 0.9,
        parts: [
            {
                instrument: { ...engine, slide: { semitones: -12, seconds: 0.6 } },
                notes: 'E3 . . . . . . . - - - -',
                level: -8,
            },
            { instrument: drum, notes: 'x x x! - x - x x - x - -' },
            { instrument: shot, notes: '- - x! - x x - x x - x -', level: -1 },
        ],
    },
    /** 射手: a string lets go, and the bolt is there. */
    skill_sheshou: {
        bar: 0.78,
        room: 0.9,
        parts: [
            { instrument: wood, notes: 'D5 - - - - -', level: -6, place: -0.3 },
            { instrument: rush, notes: 'x . - - - -', level: -12 },
            { instrument: thud, notes: '- - x! - - -', place: 0.3 },
            { instrument: wood, notes: '- - A4! - - -', level: -3, place: 0.3 },
        ],
    },
    /** 强攻: everybody runs, and fires. */
    skill_tuji: {
        bar: 0.9,
        room: 0.8,
        parts: [
            { instrument: boot, notes: 'x x x x - - - - - -', level: -6 },
            { instrument: shot, notes: '- - - - x! x - x x -' },
            { instrument: drum, notes: '- - - - x! - - - - -', level: -2 },
        ],
    },
    /** 战场掌控: somebody sees the whole field. */
    skill_zhanchangzhangkong: {
        bar: 1.4,
        room: 1.4,
        parts: [
            { instrument: glass, notes: 'A5 D6! - - A5 - - -', level: -3, far: 0.3 },
            { instrument: drum, notes: '- x! - - - - - -' },
            { instrument: { ...strings, attack: 0.3 }, notes: '- D4+A4+E5 . . . . . .', level: -8 },
        ],
    },
    /** 战车: a gun, and where it was pointed. */
    skill_zhanche: {
        bar: 1.2,
        room: 1,
        parts: [
            { instrument: shot, notes: 'x - - - - - - - - -', level: -6, place: -0.3 },
            { instrument: engine, notes: 'F2 . . . . . - - - -', level: -12 },
            { instrument: blast, notes: '- - x! . . . . . . .', place: 0.2 },
        ],
    },
    /** 斩首: one cut. */
    skill_zhanshou: {
        bar: 0.7,
        room: 1,
        parts: [
            { instrument: rush, notes: 'x . . . - - - - - -', level: -5, place: -0.3 },
            { instrument: metal, notes: '- - - - E5! . . . . .', level: -4, place: 0.3 },
            { instrument: thud, notes: '- - - - x! - - - - -' },
        ],
    },
    /** 致命打击: a heartbeat, and then the blow. */
    skill_zhimingdaji: {
        bar: 1.2,
        room: 1.2,
        parts: [
            { instrument: pulse, notes: 'A2 A2 - - - - - - - - - -', level: -6 },
            { instrument: blast, notes: '- - - x! . . . . . . . .' },
            { instrument: metal, notes: '- - - D4! . . . . . - - -', level: -6 },
        ],
    },
    /** 装甲部队: plates close, one after the other. */
    skill_zhuangjiabudui: {
        bar: 1.1,
        room: 0.9,
        parts: [
            { instrument: metal, notes: 'D5 A5! - F5 - D5 .' },
            { instrument: thud, notes: 'x x! - x - x -', level: -6 },
            { instrument: engine, notes: '- D2 . . . . -', level: -12 },
        ],
    },
    /** Something goes up. */
    skill_baozha: {
        bar: 1.1,
        room: 1.4,
        parts: [
            { instrument: rush, notes: 'x . - - - -', level: -8 },
            { instrument: blast, notes: '- x! . . . .' },
            { instrument: thud, notes: '- x! - - - -' },
            { instrument: glass, notes: '- - - E6 - D6', level: -14, place: 0.4 },
        ],
    },
    /** Gas out of a bottle. */
    skill_duwu: {
        bar: 1.1,
        room: 0.7,
        level: -3,
        parts: [
            { instrument: glass, notes: 'A5! - - - - -', level: -4 },
            { instrument: thud, notes: 'x! - - - - -' },
            { instrument: fire, notes: 'x . . . . .', level: -7 },
        ],
    },
    /** Current finds its way to the ground. */
    skill_leiji: {
        bar: 0.9,
        room: 1.3,
        parts: [
            { instrument: radio, notes: 'A5 E5 A5 . - -', level: -8 },
            { instrument: shot, notes: '- x! - x - -' },
            { instrument: blast, notes: '- x! . . . .', level: -3, far: 0.4 },
        ],
    },
    /** Somebody is helped. */
    skill_zhiliao: {
        bar: 1.1,
        room: 1.6,
        level: -3,
        parts: [
            { instrument: glass, notes: 'D5 A5! D6 F#6 . .', level: -1 },
            { instrument: { ...strings, attack: 0.2 }, notes: '- D4+A4 . . . .', level: -9 },
        ],
    },
} satisfies Sounds;

import { flag, goodsList, gotoId, int, list, optional, picture, ref, rowOf, table, text } from '#tools/ref/table';
import { Person } from '#app/ref/skillRules';
import { soulGold } from './_goods';
import { gotoIds, type GotoKey } from './_goto';
import { heroes, type Hero, type HeroName } from './_heroes';
import { leaders } from './_leaders';
import { skillNamed } from './_skills';
import { qualities, RED } from './_quality';
import { soldiers, steps } from './_soldiers';
import { tacticsOf } from './_tactics';
import { talentInWords, talentsOf } from './_talents';
import heroJob from './heroJob';
import idConfig from './idConfig';

const skills = list(ref('skill'));
/** Ids of `heroTalent`. */
const talents = list(int);
const soldier = ref('soldier');

/** What differs by quality: the sum of the four attributes, steps of growth that soldiers gain, medals for a fragment, and where to find such a hero. */
const RANKS: [talent: number, leadership: number, medals: number, ...ways: GotoKey[]][] = [
    [0, 0, 0],
    [230, 12, 1, 'zhaomu', 'exploration'],
    [245, 14, 1, 'zhaomu', 'exploration'],
    [265, 16, 2, 'zhaomu', 'exploration', 'shopSpirit'],
    [290, 19, 4, 'zhaomu', 'exploration', 'shopSpirit'],
    [320, 22, 10, 'zhaomu', 'exploration', 'shopSpirit'],
    [355, 26, 30, 'blackGlodHero'],
];

const { fragmentFormula } = rowOf(idConfig, 'skillFragment');

function heroRow([name, hero]: [HeroName, Hero]) {
    const { resId, trade, story, look, isWoman, quality, job } = hero;
    const [talent, leadership, medals, ...ways] = RANKS[quality]!;
    const [troops, strength, intelligence, charm] = hero.tenths.map((tenth) => Math.round((talent * tenth) / 10));
    const [front, rear] = hero.soldiers.map((kind) => soldiers.find((one) => one.name === kind)!.resId);
    const led = soldiers.map((one) => steps(one, one.resId === front || one.resId === rear ? leadership : 0));
    const [own, first, second, assist] = hero.skills.map((skill) => [skillNamed(skill!).id]);
    const { born, bornLater, awakened, awakenedLater } = talentsOf(hero);

    return {
        resId,
        name,
        desc: `${trade}。${story}`,
        type: heroJob.rows.find((row) => row.name === job)!.jobId,
        quality,
        gender: isWoman ? Person.woman : Person.man,
        gotokey: gotoIds(...ways),
        isPayRedHero: 0,
        ignore: 0,
        decompose: [{ resId: own![0]! + fragmentFormula, number: 1 }, soulGold(medals)],

        strength: strength!,
        intelligence: intelligence!,
        charm: charm!,
        power: talent,
        troops: troops!,

        firstSoldierType: front!,
        secondSoldierType: rear!,
        attack: led.map((one) => one.attack),
        defence: led.map((one) => one.defence),
        armyNumber: led.map((one) => one.armyNumber),

        skills: own!,
        firstSkills: first!,
        secondSkills: second!,
        assistSkills: assist ?? [],
        interiorSkills: [],
        strategys: tacticsOf(job),

        tanlent: [born.id],
        tanlentDesc: [talentInWords(born)],
        tanlent_2: [bornLater.id],
        tanlentDesc_2: [talentInWords(bornLater)],
        evoluteTanlent: awakened ? [awakened.id] : [],
        evoluteTanlent_2: awakenedLater ? [awakenedLater.id] : [],
        evoluteTanlentDesc: awakened ? [talentInWords(awakened)] : [],
        evoluteTanlentDesc_2: awakenedLater ? [talentInWords(awakenedLater)] : [],

        icon: `ui://图标_头像/${look}`,
        smallIcon: `ui://图标_头像/${look}`,
        iconKapai: `ui://图标_卡牌_${qualities[quality]!.name}/${look}`,
        image: `英雄_${look}.png`,
        closedEyes: quality >= RED ? `英雄_${look}_闭眼.png` : undefined,
        home: `英雄_${look}_家.png`,
        atkAniUrl: `heroAni_${look}_背面`,
        defAniUrl: `heroAni_${look}_正面`,
    };
}

/** A leader whom no player can have: `ignore` keeps him out of lists, boxes and recruiting. */
function leaderRow({ name, resId, quality, like, icon, image, figure }: (typeof leaders)[number]) {
    const none = { decompose: [], gotokey: [], strategys: [], tanlent: [], tanlentDesc: [], tanlent_2: [] };
    const never = { tanlentDesc_2: [], evoluteTanlent: [], evoluteTanlent_2: [] };
    const awake = { evoluteTanlentDesc: [], evoluteTanlentDesc_2: [] };
    return {
        ...heroRow([
            like,
            {
                ...heroes[like],
                resId,
                quality,
            },
        ]),
        ...none,
        ...never,
        ...awake,
        name,
        desc: undefined,
        ignore: 1,
        icon: `${icon}_大`,
        smallIcon: icon,
        iconKapai: `${icon}_大`,
        image,
        closedEyes: undefined,
        home: '丧尸_家.png',
        atkAniUrl: `heroAni_${figure}_背面`,
        defAniUrl: `heroAni_${figure}_正面`,
    };
}

/** The heroes that players can lead, and at the end those whom nobody plays. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        desc: optional(text),
        type: ref('heroJob'),
        quality: ref('resheroquality'),
        /** 1 a man, 2 a woman. */
        gender: int,
        /** Where the hero can be had. */
        gotokey: optional(list(gotoId)),
        /** 1: a limited hero. */
        isPayRedHero: flag,
        /** 1: nobody can have him. */
        ignore: flag,
        /** What a fragment gives that is taken apart. */
        decompose: goodsList,

        /** The four attributes, and in `power` their sum, which nothing reads. */
        strength: int,
        intelligence: int,
        charm: int,
        power: int,
        troops: int,

        /** The soldiers in front, and those behind. */
        firstSoldierType: soldier,
        secondSoldierType: soldier,
        /** What the hero adds to them: one value for each row of `soldier`. */
        attack: list(int),
        defence: list(int),
        armyNumber: list(int),

        /** Skills of the hero, of the front, of the rear, for others, and at home. */
        skills,
        firstSkills: skills,
        secondSkills: skills,
        assistSkills: skills,
        interiorSkills: skills,
        /** Tactics that the hero can use. */
        strategys: list(ref('strategy')),

        /** Talents and their texts; those that end in 2 hold from season 2 on. */
        tanlent: talents,
        tanlentDesc: list(text),
        tanlent_2: talents,
        tanlentDesc_2: list(text),
        /** Once awakened. Without a text the hero can't be. */
        evoluteTanlent: talents,
        evoluteTanlent_2: talents,
        evoluteTanlentDesc: list(text),
        evoluteTanlentDesc_2: list(text),
        /** The first season in which the hero can be awakened. */
        evoluteOpenSeason: optional(int),

        icon: picture,
        smallIcon: picture,
        /** On a card, and full-length. */
        iconKapai: picture,
        image: picture,
        /** Of those who breathe and blink: the rows of that picture with the eyes, closed. */
        closedEyes: optional(picture),
        /** Where he is at home: stands behind that picture. */
        home: picture,
        /** The animation packages of an attacker and of a defender. */
        atkAniUrl: text,
        defAniUrl: text,
    },
    standsFor: ['name'],
    rows: [...(Object.entries(heroes) as [HeroName, Hero][]).map(heroRow), ...leaders.map(leaderRow)],
});

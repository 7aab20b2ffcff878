import { flag, goodsList, gotoId, int, list, optional, picture, ref, table, text } from '#tools/ref/table';

const skills = list(ref('skill'));
/** Ids of `heroTalent`. */
const talents = list(int);
const soldier = ref('soldier');

/** The heroes that players can lead. */
export default table({
    key: ['resId'],
    columns: {
        resId: int,
        name: text,
        desc: optional(text),
        type: ref('heroJob'),
        quality: ref('resheroquality'),
        gender: int,
        /** Where the hero can be had. */
        gotokey: optional(list(gotoId)),
        /** 1: a limited hero. */
        isPayRedHero: flag,
        /** 1: can't be made from fragments. */
        ignore: flag,
        /** What a fragment gives that is taken apart. */
        decompose: goodsList,

        /** The four attributes, and the power and troops that go with them. */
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
        /** The first season in which the hero can be awakened. */
        evoluteOpenSeason: optional(int),

        icon: picture,
        smallIcon: picture,
        /** On a card, and full-length. */
        iconKapai: picture,
        image: picture,
        /** The animation packages of an attacker and of a defender. */
        atkAniUrl: text,
        defAniUrl: text,
    },
    rows: [],
});

import { flag, int, table, text } from '#tools/ref/table';

const amount = (id: number, name: string, fightPower: number) => ({ id, name, fightPower, isRate: 0 });
const rate = (id: number, name: string, fightPower: number) => ({ id, name, fightPower, isRate: 1 });

/** What bonuses can raise, and the states that skills leave behind. */
export default table({
    key: ['id'],
    columns: {
        id: int,
        key: text,
        name: text,
        /**
         * How much more all that a hero leads is worth in a fight for a point of it, in millionths. 0 for attack,
         * defence and soldiers: what a row has of them counts by itself.
         */
        fightPower: int,
        /** 1: the value is in thousandths. */
        isRate: flag,
    },
    standsFor: ['key'],
    rows: {
        // Of heroes.
        strength: amount(1, '武力', 150),
        intelligence: amount(2, '智力', 150),
        charm: amount(3, '魅力', 150),
        troops: amount(4, '统帅', 150),

        // Of their soldiers.
        attack: amount(1001, '攻击', 0),
        defence: amount(1002, '防御', 0),
        armyNumber: amount(1003, '兵力', 0),
        speed: amount(1004, '速度', 200),
        marchSpeed: rate(1005, '行军速度', 0),
        attackRate: rate(1011, '攻击', 0),
        defenceRate: rate(1012, '防御', 0),
        armyRate: rate(1013, '兵力', 0),
        harm: rate(1021, '伤害', 470),
        resistance: rate(1022, '减伤', 560),
        crit: rate(1031, '暴击', 220),
        critHarm: rate(1032, '暴击伤害', 90),
        block: rate(1033, '格挡', 280),
        dodge: rate(1034, '闪避', 620),
        healing: rate(1035, '治疗', 30),

        /** Acts before everyone else; has no value. */
        first: amount(1051, '抢先出手', 15000),
        /** Lose soldiers in each round; the value is the harm, in thousandths of the attack that caused it. */
        burning: rate(1061, '灼烧', 0),
        poisoned: rate(1062, '中毒', 0),
        /** Skips its turns. */
        stunned: amount(1063, '瘫痪', 0),
        /** Strikes its own side. */
        confused: amount(1064, '混乱', 0),
        /** Takes harm in place of the soldiers, up to thousandths of those whom the row began with. */
        shield: rate(1065, '护盾', 0),
        /** Every other time, what would leave a bad state on its bearer comes to nothing. */
        immune: amount(1066, '免疫', 0),
    },
});

/*
 * Holds the story chapters with their tasks and rewards, and the rules for their gold and ids.
 * Each task joins a condition from asks, a way that leads the player there, and goods; task()
 * merges them into one flat object. Gold is kept out of the lists and comes from taskGold and
 * chapterGold, which follow one curve over the chapter number. That number is the place in the
 * array, counted from one, and it also goes into taskId. Other tables should refer to a task
 * through taskNamed, which fails loudly when the text or chapter no longer matches.
 */
import { BuildingType } from '#app/ref/buildingTypes';
import { rowOf, type Goods } from '#tools/ref/table';
import { fragments, wholeBuilding } from './_buildings';
import { through } from './_curves';
import { diamond, gold, item, power, supplies } from './_goods';
import { heroes, type HeroName } from './_heroes';
import { asks, goTo, learn, lookAt } from './_tasks';
import idConfig from './idConfig';

/**
 * Where a tap on the task leads. Taken from the return types of the three helpers, so it follows
 * them when they change. lookAt gets the same lot number as the condition beside it:
 * asks('lotOpen', 1, 14) goes with lookAt(14).
 */
type Way = ReturnType<typeof goTo> | ReturnType<typeof learn> | ReturnType<typeof lookAt>;

/**
 * The fields of the way lie directly on the task, not under a key of their own.
 */
type Task = Way & {
    /** Its own within the chapter, wherever it stands there. */
    number: number;
    /**
     * Shown text and lookup key at once: taskNamed compares it letter by letter, so rewording a
     * task breaks the tables that name it. The figures in it are typed by hand and must be changed
     * together with those in the condition.
     */
    detail: string;
    /**
     * A list, though each task here makes it with a single call of asks. Its arguments are the
     * kind, then how many, then the level, grade, type or lot: asks('heroesAtLevel', 2, 10) means
     * two heroes at level 10.
     */
    completeCondition: ReturnType<typeof asks>;
    /** Beside gold. */
    rewards: Goods[];
};

/**
 * Has no id of its own. Putting a chapter anywhere but at the end shifts the task ids of all that
 * follow, their gold, and the chapter_ sentence each is paired with.
 */
interface Chapter {
    name: string;
    story: string;
    /** Beside gold. */
    reward: Goods[];
    /**
     * Order is the order of play, and rewards count on it: the goods of one task help to pay for
     * the next ones. It is free of the numbers: chapter 2 begins with task 8.
     */
    tasks: Task[];
}

/**
 * Goods come last as loose arguments, so a task without any simply gets an empty list. Since way
 * is spread after number, detail and completeCondition, a field of the same name in it would win
 * over them; rewards is set after it and cannot be replaced.
 */
const task = (
    number: number,
    detail: string,
    completeCondition: Task['completeCondition'],
    way: Way,
    ...rewards: Goods[]
): Task => ({
    number,
    detail,
    completeCondition,
    ...way,
    rewards,
});

/** Gold for a task of each chapter: a few minutes of what the city earns by then. */
const pay = through([1, 500], [3, 600], [4, 6000], [5, 30_000], [6, 100_000], [8, 1_000_000], [14, 15_000_000]);
/**
 * Keeps two significant digits, so that players see round sums. toPrecision returns text, for
 * larger values with an exponent, and Number turns it back: a pay of 1234 becomes "1.2e+3" and
 * then 1200.
 */
export const taskGold = (chapter: number) => gold(Number(pay(chapter).toPrecision(2)));
/**
 * Five times the pay of a task, rounded only after multiplying: 1234 gives 6170 and then 6200,
 * while five times the rounded 1200 would be 6000.
 */
export const chapterGold = (chapter: number) => gold(Number((5 * pay(chapter)).toPrecision(2)));

/* Sections of the tutorial that lead through one step, whenever a task asks for it. */
const FIGHT = learn(3000);
/**
 * For the later task of five boxes. The first box tasks, in chapters 1 to 3, each have a section
 * of their own instead.
 */
const OPEN_BOX = learn(10001);
const TAP_BANK = learn(10002);
/**
 * One section for each type of building. The way must match the type in asks('built', …), or the
 * player is led to build something that does not count.
 */
const BUILD_HOUSE = learn(10004);
const BUILD_INDUSTRY = learn(10005);
const BUILD_BUSINESS = learn(10006);
/**
 * Also serves the task for total income, since collecting is what moves it on.
 */
const COLLECT = learn(10007);
const RISE = learn(10008);
const PRIVILEGE = learn(10009);
/**
 * Only for the first level task, one building at level 10; the later ones use RAISE_BUILDING.
 */
const RAISE_HOUSE = learn(10010);
const RAISE_SKILL = learn(10011);
/**
 * For the task about two kinds of soldiers; those about four kinds use RAISE_ALL_SOLDIERS.
 */
const RAISE_SOLDIERS = learn(10012);
const TRAIN = learn(10013);
/**
 * For the very first research; the tasks that count further levels use RESEARCH_MORE.
 */
const RESEARCH = learn(10014);
/**
 * Shared by a row of tasks whose targets only rise, from 2 buildings at level 20 to 9 at level
 * 465. A changed target should stay between its neighbours, or the task is done before it appears.
 */
const RAISE_BUILDING = learn(10015);
const RAISE_INCOME = learn(10022);
/**
 * Leads to a first star; tasks for buildings at two stars take TWO_STARS.
 */
const STAR_BUILDING = learn(10016);
const TWO_STARS = learn(10017);
/**
 * A hero's star is made of steps: the task that speaks of one star asks for grade 5. The single
 * step in chapter 3 has its own section, learn(2700).
 */
const STAR_HERO = learn(10023);
/**
 * From chapter 5 on. Before that, each hero level task has its own section, as the player is still
 * being led by the hand.
 */
const RAISE_HEROES = learn(4700);
const RECRUIT = learn(4800);
const RAISE_GUN = learn(4900);
const CHALLENGE = learn(5000);
const DECOMPOSE = learn(5400);
/**
 * Serves marches, sieges and merit alike, because all three are won by sending heroes out.
 */
const BESIEGE = learn(6300);
const EXPLORE = learn(6500);
const RAISE_ALL_SOLDIERS = learn(6700);
const CLEAR_RELIC = learn(6800);
const RESEARCH_MORE = learn(6900);
const FORGE = learn(7000);

/**
 * Given as the last argument of asks('built', …) to say which type counts.
 */
const { industry: INDUSTRY, business: BUSINESS, house: HOUSE } = BuildingType;

/**
 * Each of the first twelve chapters ends with one, and the tasks for cures keep step: 5 in chapter
 * 6, 11 in chapter 12, 12 in chapter 13, just as many as the chapters before have given. Dropping
 * one from a reward upsets that count. The same object stands in all those rewards, so it must not
 * be changed in place.
 */
const dose = item('抗体药剂', 1);
/**
 * The hero's resId plus the offset for hero fragments; the chapter test builds its fragment id by
 * the same sum, so the two must agree for the prices to be met.
 */
const heroFragments = (name: HeroName, number: number): Goods => ({
    resId: heroes[name].resId + rowOf(idConfig, 'heroFragment').fragmentFormula,
    number,
});

/** The first days of the night, from one gun to a city that others fear. */
export const chapters: Chapter[] = [
    {
        name: '天黑以后',
        story: '秘书把自己锁进了研究所。钥匙只有一把，在她那一面。',
        reward: [dose, diamond(50), item('新兵手册', 10)],
        tasks: [
            task(1, '用机枪击中丧尸40次', asks('gunHits', 40), learn(1300), item('破旧宝箱', 1)),
            task(2, '打开1个宝箱', asks('openBox'), learn(1400), item('新兵手册', 10)),
            task(3, '用机枪累计击中丧尸90次', asks('gunHits', 90), learn(1500), supplies(1000)),
            task(4, '领取1次挂机收益', asks('lineIncome'), learn(1600), item('新兵手册', 5)),
            task(5, '1名英雄达到5级', asks('heroesAtLevel', 1, 5), learn(1700), power(1000)),
        ],
    },
    {
        name: '后半夜',
        story: '后半夜最难熬。丧尸不换班，所以我们也别换了。',
        reward: [dose, diamond(50), heroFragments('石守桥', 5), item('青铜宝箱', 1)],
        tasks: [
            task(8, '防线推进到第6关', asks('lineSection', 6), learn(1900), item('破旧宝箱', 2)),
            task(2, '打开1个宝箱', asks('openBox'), learn(1950), item('新兵手册', 10)),
            task(3, '1名英雄达到10级', asks('heroesAtLevel', 1, 10), learn(2000), supplies(2000)),
            // Enough for the second hero, whatever the first one has had.
            task(9, '防线推进到第7关', asks('lineSection', 7), learn(2100), item('新兵手册', 15)),
            task(5, '累计领取2次挂机收益', asks('lineIncome', 2), learn(2200), item('新兵手册', 10)),
            task(6, '2名英雄达到10级', asks('heroesAtLevel', 2, 10), learn(2300), power(2000)),
            task(7, '防线推进到第8关', asks('lineSection', 8), FIGHT, item('破旧宝箱', 1)),
        ],
    },
    {
        name: '有人敲门',
        story: '城门被敲了三下，很有礼貌。丧尸不会数数，开门。',
        reward: [dose, diamond(100), wholeBuilding('小木屋')],
        tasks: [
            task(1, '打开1个宝箱', asks('openBox'), learn(3001), item('新兵手册', 10)),
            task(4, '防线推进到第9关', asks('lineSection', 9), learn(2600), item('青铜宝箱', 1), supplies(3000)),
            task(3, '1名英雄完成1次升星', asks('heroesAtGrade', 1, 1), learn(2700), item('招募令', 1)),
            task(5, '累计领取3次挂机收益', asks('lineIncome', 3), learn(2800), item('新兵手册', 10)),
            task(7, '防线推进到第10关', asks('lineSection', 10), FIGHT, item('青铜宝箱', 1)),
        ],
    },
    {
        name: '第一盏灯',
        story: '街上亮起第一盏灯。没人说话，都怕它是借来的。',
        reward: [dose, diamond(100), wholeBuilding('集装箱屋'), item('战术笔记', 5)],
        tasks: [
            task(1, '解锁银行', asks('lotOpen', 1, 17), learn(3200)),
            task(2, '在银行取款20次', asks('bankTaps', 20), TAP_BANK),
            task(3, '建造1座住宅建筑', asks('built', 1, HOUSE), BUILD_HOUSE, item('新兵手册', 10)),
            task(4, '收取1次建筑收益', asks('collections'), COLLECT, wholeBuilding('废品站')),
            task(5, '1座建筑达到10级', asks('buildingsAtLevel', 1, 10), RAISE_HOUSE, item('青铜宝箱', 1)),
            task(6, '建造1座工业建筑', asks('built', 1, INDUSTRY), BUILD_INDUSTRY, wholeBuilding('露天集市')),
            task(7, '2座建筑达到20级', asks('buildingsAtLevel', 2, 20), RAISE_BUILDING, item('零钱袋', 1)),
        ],
    },
    {
        name: '开张',
        story: '有人支起了第一口面锅。老蔡在墙上守着枪，闻了一整天。',
        reward: [dose, diamond(150), wholeBuilding('锯木场'), item('自动扳机', 2)],
        tasks: [
            task(1, '建造1座商业建筑', asks('built', 1, BUSINESS), BUILD_BUSINESS, item('青铜宝箱', 1)),
            task(2, '累计收取10次建筑收益', asks('collections', 10), COLLECT, item('战术笔记', 3)),
            task(3, '3座建筑达到25级', asks('buildingsAtLevel', 3, 25), RAISE_BUILDING, diamond(30)),
            task(4, '累计在银行取款50次', asks('bankTaps', 50), TAP_BANK, item('零钱袋', 1)),
            task(5, '累计打开5个宝箱', asks('boxes', 5), OPEN_BOX, item('青铜宝箱', 1)),
            task(6, '军衔达到中尉', asks('militaryRank', 2), RISE, item('招募令', 1)),
            task(7, '解锁1项军衔特权', asks('privileges', 1), PRIVILEGE, diamond(30)),
            task(8, '2名英雄达到15级', asks('heroesAtLevel', 2, 15), RAISE_HEROES, heroFragments('葛净', 20)),
            task(9, '建造2座住宅建筑', asks('built', 2, HOUSE), BUILD_HOUSE, item('青铜宝箱', 1)),
            // From here on the gun can fire by itself.
            task(10, '防线推进到第12关', asks('lineSection', 12), FIGHT, item('自动扳机', 1)),
            task(11, '防线推进到第15关', asks('lineSection', 15), FIGHT, item('青铜宝箱', 1)),
        ],
    },
    {
        name: '欠费通知',
        story: '市政厅门上贴着一张欠费通知，落款是七年前。交清了，就算正式接任。',
        reward: [dose, diamond(150), wholeBuilding('杂货铺'), item('招募令', 5)],
        tasks: [
            task(1, '解锁市政厅', asks('lotOpen', 1, 14), lookAt(14), item('招募令', 2)),
            // With him everybody has four, whatever the draws have brought.
            task(2, '累计招募3次', asks('recruits', 3), RECRUIT, heroFragments('祝拔萃', 20)),
            task(3, '拥有4名英雄', asks('heroes', 4), RECRUIT, power(10_000), item('战术笔记', 10)),
            task(4, '建造2座工业建筑', asks('built', 2, INDUSTRY), BUILD_INDUSTRY, fragments('小木屋', 50)),
            task(5, '1座建筑达到1星', asks('buildingsAtStar', 1, 1), STAR_BUILDING, item('青铜宝箱', 2)),
            task(6, '5座建筑达到60级', asks('buildingsAtLevel', 5, 60), RAISE_BUILDING, item('现金箱', 1)),
            task(7, '累计收入达到1M钞票', asks('goldEarned', 1_000_000), COLLECT, item('招募令', 1)),
            task(8, '累计救治秘书5次', asks('cures', 5), goTo('cureSecretary'), diamond(50)),
        ],
    },
    {
        name: '按规矩打',
        story: '各城区都说自己最能打。食堂的碗不够摔了，于是有了竞技场。',
        reward: [dose, diamond(200), wholeBuilding('拖车营地'), item('白银宝箱', 1)],
        tasks: [
            task(1, '在竞技场挑战1次', asks('competes'), CHALLENGE, item('战术笔记', 10)),
            task(2, '建造2座商业建筑', asks('built', 2, BUSINESS), BUILD_BUSINESS, item('青铜宝箱', 2)),
            task(3, '3名英雄达到20级', asks('heroesAtLevel', 3, 20), RAISE_HEROES, item('招募令', 2)),
            // Before the city costs all there is: the next rank asks for thirty sections.
            task(8, '机枪达到5级', asks('gunLevel', 5), RAISE_GUN, item('伺服炮架', 1)),
            task(4, '6座建筑达到90级', asks('buildingsAtLevel', 6, 90), RAISE_BUILDING, diamond(50)),
            task(5, '累计在竞技场挑战5次', asks('competes', 5), CHALLENGE, item('战术笔记', 10)),
            task(6, '军衔达到上尉', asks('militaryRank', 3), RISE, item('现金箱', 2)),
            task(7, '技能累计提升3级', asks('skillLevels', 3), RAISE_SKILL, power(20_000)),
        ],
    },
    {
        name: '拆东墙',
        story: '河对岸来信，一共两行：“你们有墙，没人。我们有人，没墙。”',
        reward: [dose, diamond(200), wholeBuilding('净水厂'), item('白银宝箱', 1)],
        tasks: [
            task(1, '分解1次英雄碎片', asks('decomposed'), DECOMPOSE, power(20_000)),
            task(2, '建造3座住宅建筑', asks('built', 3, HOUSE), BUILD_HOUSE, fragments('废品站', 50)),
            task(3, '2座建筑达到1星', asks('buildingsAtStar', 2, 1), STAR_BUILDING, item('青铜宝箱', 3)),
            task(4, '7座建筑达到120级', asks('buildingsAtLevel', 7, 120), RAISE_BUILDING, item('现金箱', 3)),
            task(5, '1名英雄达到1星', asks('heroesAtGrade', 1, 5), STAR_HERO, item('招募令', 3)),
            task(6, '累计解锁5项军衔特权', asks('privileges', 5), PRIVILEGE, diamond(50)),
            task(7, '防线推进到第50关', asks('lineSection', 50), FIGHT, item('战术笔记', 20)),
        ],
    },
    {
        name: '城门开了',
        story: '河对岸的人在墙外扎了营。新兵第一次站岗，看的是活人。',
        reward: [dose, diamond(200), wholeBuilding('面馆'), heroFragments('岳满山', 20)],
        tasks: [
            task(1, '解锁步兵营', asks('lotOpen', 1, 10), lookAt(10), supplies(10_000)),
            task(2, '解锁射手营', asks('lotOpen', 1, 12), lookAt(12), supplies(10_000), item('5分钟加速', 4)),
            task(3, '累计训练500名士兵', asks('trained', 500), TRAIN, item('5分钟加速', 5)),
            task(4, '派英雄出征1次', asks('marches'), BESIEGE, item('步兵徽章', 5)),
            task(5, '建造3座工业建筑', asks('built', 3, INDUSTRY), BUILD_INDUSTRY, item('现金箱', 5)),
            task(6, '8座建筑达到160级', asks('buildingsAtLevel', 8, 160), RAISE_BUILDING, diamond(50)),
            task(7, '2种士兵达到5级兵阶', asks('soldiersAtGrade', 2, 5), RAISE_SOLDIERS, item('射手徽章', 5)),
            task(8, '累计训练3000名士兵', asks('trained', 3000), TRAIN, item('将军回忆录', 5)),
        ],
    },
    {
        name: '别人的城',
        story: '队伍出城，去打别人的城。墙外的营地里，有人在扎梯子。',
        reward: [dose, diamond(300), wholeBuilding('炼油厂'), item('白银宝箱', 2)],
        tasks: [
            task(1, '参加1次攻城', asks('cityBattles'), BESIEGE, item('骑兵徽章', 5), item('伺服炮架', 1)),
            task(2, '累计获得1000战功', asks('merit', 1000), BESIEGE, item('战车徽章', 5)),
            task(3, '建造3座商业建筑', asks('built', 3, BUSINESS), BUILD_BUSINESS, fragments('露天集市', 50)),
            task(4, '全城每秒收入达到20K钞票', asks('goldRate', 20_000), RAISE_INCOME, diamond(50)),
            task(5, '军衔达到少校', asks('militaryRank', 4), RISE, item('运钞箱', 1)),
            task(6, '4名英雄达到25级', asks('heroesAtLevel', 4, 25), RAISE_HEROES, item('招募令', 5)),
            task(7, '9座建筑达到330级', asks('buildingsAtLevel', 9, 330), RAISE_BUILDING, diamond(50)),
            task(8, '累计参加5次攻城', asks('cityBattles', 5), BESIEGE, item('将军回忆录', 5)),
        ],
    },
    {
        name: '夜行货车',
        story: '那天夜里，尸群比梯子先到。老蔡开了东门，放墙外的三百人进来。门关上时，他在外面。',
        reward: [dose, diamond(300), wholeBuilding('修车行'), item('白银宝箱', 3)],
        tasks: [
            task(1, '完成1次荒野探险', asks('explorations'), EXPLORE, item('将军回忆录', 3)),
            task(2, '3座建筑达到1星', asks('buildingsAtStar', 3, 1), STAR_BUILDING, fragments('小木屋', 50)),
            task(3, '4种士兵达到10级兵阶', asks('soldiersAtGrade', 4, 10), RAISE_ALL_SOLDIERS, item('步兵徽章', 10)),
            task(4, '9座建筑达到370级', asks('buildingsAtLevel', 9, 370), RAISE_BUILDING, item('运钞箱', 2)),
            task(5, '累计训练10000名士兵', asks('trained', 10_000), TRAIN, item('1小时加速', 1)),
            task(6, '累计解锁10项军衔特权', asks('privileges', 10), PRIVILEGE, diamond(80), item('伺服炮架', 1)),
            task(7, '防线推进到第100关', asks('lineSection', 100), FIGHT, item('将军回忆录', 5)),
        ],
    },
    {
        name: '旧照片',
        story: '韩川在东墙上站了一夜，站的是老蔡的位置。没人请他，也没人赶他。',
        reward: [dose, diamond(400), wholeBuilding('公寓楼'), item('黄金宝箱', 1)],
        tasks: [
            task(1, '通过英雄遗迹第1关', asks('relicStage', 1), CLEAR_RELIC, fragments('小木屋', 50)),
            task(2, '累计救治秘书11次', asks('cures', 11), goTo('cureSecretary'), diamond(100)),
            task(3, '1座建筑达到2星', asks('buildingsAtStar', 1, 2), TWO_STARS, fragments('废品站', 50)),
            task(4, '军衔达到中校', asks('militaryRank', 5), RISE, item('运钞箱', 3)),
            task(5, '5名英雄达到30级', asks('heroesAtLevel', 5, 30), RAISE_HEROES, item('招募令', 5)),
            task(6, '9座建筑达到400级', asks('buildingsAtLevel', 9, 400), RAISE_BUILDING, diamond(80)),
            task(7, '通过英雄遗迹第3关', asks('relicStage', 3), CLEAR_RELIC, item('高级招募令', 1)),
        ],
    },
    {
        name: '她上班了',
        story: '最后一支药，是韩川带人从河对岸找回来的。他说，欠你们一个人。',
        reward: [diamond(400), wholeBuilding('军工厂'), item('黄金宝箱', 1), item('突破石', 10)],
        tasks: [
            task(1, '治好秘书', asks('cures', 12), goTo('cureSecretary'), heroFragments('叶秘书', 10)),
            task(2, '完成1次科技研究', asks('researched'), RESEARCH, item('5分钟加速', 10)),
            task(3, '科技累计提升10级', asks('researched', 10), RESEARCH_MORE, item('1小时加速', 3)),
            task(4, '9座建筑达到425级', asks('buildingsAtLevel', 9, 425), RAISE_BUILDING, item('运钞箱', 3)),
            task(5, '4种士兵达到20级兵阶', asks('soldiersAtGrade', 4, 20), RAISE_ALL_SOLDIERS, item('射手徽章', 10)),
            task(6, '累计参加20次攻城', asks('cityBattles', 20), BESIEGE, item('将军回忆录', 3)),
            task(7, '累计获得5000战功', asks('merit', 5000), BESIEGE, fragments('废品站', 50)),
        ],
    },
    {
        name: '好铁',
        story: '韩川在东墙根下砌了座炉子。第一炉，打的是一根门闩。',
        reward: [diamond(500), wholeBuilding('发电厂'), heroFragments('叶秘书', 10), item('黄金宝箱', 2)],
        tasks: [
            task(1, '解锁锻造所', asks('lotOpen', 1, 19), lookAt(19), item('突破石', 10)),
            task(2, '打造1件装备', asks('equipsMade'), FORGE, item('突破石', 30)),
            task(3, '科技累计提升25级', asks('researched', 25), RESEARCH_MORE, item('8小时加速', 1)),
            task(4, '军衔达到上校', asks('militaryRank', 6), RISE, item('运钞箱', 5)),
            task(5, '9座建筑达到465级', asks('buildingsAtLevel', 9, 465), RAISE_BUILDING, diamond(100)),
            task(6, '累计打造4件装备', asks('equipsMade', 4), FORGE, item('精制强化石', 10)),
            task(7, '2座建筑达到2星', asks('buildingsAtStar', 2, 2), TWO_STARS, item('黄金宝箱', 1)),
        ],
    },
];

/** Each chapter has a hundred ids. */
export const taskId = (chapter: number, number: number): number => 1_205_000 + 100 * chapter + number;

/** The id of a task, for tables that speak of it. */
export function taskNamed(chapter: number, detail: string): number {
    // The chapter is needed because texts repeat: '打开1个宝箱' stands in chapters 1, 2 and 3. A
    // chapter out of range gives undefined here and ends in the error below, like an unknown text.
    const found = chapters[chapter - 1]?.tasks.find((one) => one.detail === detail);
    if (!found) throw new Error(`no task "${detail}" in chapter ${chapter}`);
    // Built from the task's own number, not its place, so reordering a chapter leaves ids alone.
    // '防线推进到第6关' comes first in chapter 2 but has number 8: 1205000 + 200 + 8 = 1205208. Numbers
    // must stay unique in a chapter and below 100, where the ids of the next one begin.
    return taskId(chapter, found.number);
}

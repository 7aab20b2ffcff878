/** What people say when something has just happened: to all, and those whose force it is about among themselves. */
interface News {
    all: readonly string[];
    own: readonly string[];
}

export const news = {
    /** {force} has taken {city}: its members speak of what they have won. */
    cityWon: {
        all: [
            '{city}丢了？我表哥在那边看水塔。 / 水塔还在，旗换了。',
            '{city}换旗了，走商的说要绕两天的路。 / 绕到什么时候？ / >绕到旗再换回来。',
            '{force}拿下了{city}。那边有热水吗？ / 有，得自己烧。',
            '{city}那边的烟往咱们这儿飘。 / 谁赢了？ / >{force}。 / 那我先收衣服。',
            '从{city}逃过来的人说，门是自己开的。 / 门不会自己开。 / 锁是我卖给他们的，当时就说了不退。',
            '谁在{city}？报个平安。 / 平安，就是换了个人收租。',
            '恭喜{force}。{city}的屋顶漏水，先说一声。 / 漏哪间？ / >最大的那间，他们肯定先挑它。',
            '我在{city}住过两年，楼下的馄饨，唉。 / 现在归{force}了。 / >馄饨摊也归？',
            '听说{force}进{city}以后，先去排了面包队。 / 那是正规军。',
            '{city}的钟响了，{force}敲的。 / 敲了几下？ / >不会敲，一直没停。',
            '{force}又多了个{city}，地图得重印了。 / 别印，拿铅笔改，明天还得改。',
            '有人从{city}寄了明信片来，邮票是旧旗，邮戳是新旗。 / 写的什么？ / >“一切照旧。”',
        ],
        own: [
            '{city}是咱们的了。 / 我去换锁。 / >先换旗，锁明天。',
            '谁第一个进的{city}？ / 我，门槛绊的。',
            '{city}的仓库里有什么？ / 三箱蜡烛，一箱没拆的贺卡。 / >贺卡上写什么？ / <“恭喜乔迁”。',
            '{city}缺人驻守，去的带床被子。 / 带哪床？ / >带你舍不得丢的那床。',
            '刚到{city}，锅还是热的。 / 他们走得急？ / >走得急，饭做得好。',
        ],
    },

    /** {city} has fallen to {force}: those speak who held it before. */
    cityLost: {
        all: [],
        own: [
            '{city}没守住。 / 人都回来了吗？ / >都回来了。 / <那就不算丢。',
            '{city}丢了，备用钥匙还在我这儿。 / {force}肯定换锁了。 / >后门他们找不着。',
            '从{city}撤下来的，热水房有粥。 / 收到，还有三个人走在后面。 / >慢慢走，粥多。',
            '{force}占了{city}，咱们什么时候去拿回来？ / 等他们把屋顶修好。',
        ],
    },

    /** {name} leads {force} from now on. */
    president: {
        all: [
            '{force}的总统是{name}了。 / 认识吗？ / >不认识，名字挺好记。',
            '{name}当总统了，上任第一件事是什么？ / 找椅子。',
            '恭喜{name}。{force}的账本很厚，慢慢看。 / 先从欠条那页看起。',
            '听说{name}上任没讲话，先去东墙站了一班岗。 / 那比讲话强。',
        ],
        own: [
            '{name}是总统了，食堂给留了靠窗的位子。 / 那扇窗没玻璃。 / >通风。',
            '{name}，当总统了，说两句？ / 先让人把饭吃完。',
            '以后听{name}的。今晚怎么安排？ / 总统刚坐下，让他先喝口水。',
        ],
    },

    /** {name} has won the tournament. */
    champion: {
        all: [
            '王者争霸是{name}赢了。 / 一千多人打到只剩一个？ / >嗯，剩下的都在排队看伤。',
            '恭喜{name}。奖杯能装水吗？ / 能。我押的第二名，正好接眼泪。',
            '我押的{name}，押对了。 / 赢了多少？ / >够请你喝一碗热水。',
            '{name}拿了冠军，回家第一句话说什么？ / “饭好了没有？”',
        ],
        own: [],
    },

    /** {force} holds the capital. */
    capital: {
        all: [
            '首府归{force}了。 / 他们今晚别想睡，光换灯泡就得换到天亮。',
            '{force}拿了首府，练兵和研究都快了。 / 我们什么快了？ / >心跳。',
            '首府的旗定下来了，是{force}的。 / 定几天？ / >定到下次开打。',
        ],
        own: [
            '首府是咱们的了。 / 谁去把大门口的鞋捡一捡，打仗跑丢的。 / 有一只是我的，找了一晚上。',
            '首府楼顶风大，旗多钉两颗钉子。 / 钉了四颗。 / >辛苦，下来吃饭。',
        ],
    },

    /** {name} has come to live here. */
    newcomer: {
        all: [
            '来了个新市长，叫{name}。 / 城里有墙，有热汤，就缺市长。 / >汤是哪天的？',
            '{name}到了。谁去把市政厅的桌子擦一擦？ / 擦了半张，够坐了。',
            '听说{name}是走来的。 / 走了多久？ / >七年，换了四双鞋。 / 先让人坐下。',
            '门口名册上多了个名字，{name}。 / 用什么笔写的？ / >钢笔。 / 那就是不走了。',
        ],
        own: [
            '{name}来了，自己人。热水在左手边，别问右手边是什么。 / 右手边也是热水，去年的。',
            '新人{name}到了，谁带着认认路？ / 我带，我也想认认。',
            '{name}，有事在这儿喊一声，总有人醒着。 / 白天也有人醒着，就是不太情愿。',
        ],
    },
} satisfies Record<string, News>;

export type Topic = keyof typeof news;

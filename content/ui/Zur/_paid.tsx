/*
 * Holds the pieces of a screen that offers a paid track: its title, its gains, and the strip with
 * the button. They keep no state, but show and hide by page groups of the component they are put
 * into. PAID supplies two of these groups; 一键领取 and 手机 are not among them and have to come from
 * elsewhere. While 激活 is 否, Gains has an extra panel and Activation shows its button; at 是 the
 * panel goes, and 一键领取 decides between TakeAll and a plain text.
 */
import type { Elements } from '#tools/ui/markup';
import { TakeAll } from '../公用0组件/_takeAll';

/** Whether levels that were reached have something to give. */
export const PAID = { 激活: ['否', '是'], 待领: ['无', '有'] };

/**
 * PassTitle prints a line for each, in this order, and nothing here puts them into effect. Its
 * column has no fixed height, so another entry makes the title taller.
 */
export const USES = ['每一级多领一份奖励', '荒野探险：第二名英雄免钻石'];

/**
 * Shared by list_now and list_ready, which stand side by side at the same height of 130;
 * list_later has an item of its own.
 */
const ITEM = 'ui://公用0组件/组件_公用_物品_名称_小';
/**
 * Wraps a placement as the single override for 手机=横. The return type keeps the pair a tuple;
 * inferred, it would widen to an array of strings and objects.
 */
const onPages = (place: object): [['手机=横', object]] => [['手机=横', place]];
/**
 * For the two upper panels. Without the annotation this would be a number[] and lose its length of
 * four.
 */
const PAD: [number, number, number, number] = [0, 0, 10, 0];

/**
 * Without h the column grows into the space left; with one, grow is 0. An h of 0 counts as missing
 * for grow. With halves, 手机=横 clears h and pins the column to all four edges, with 702 for the
 * upper row on the left and 702 for the later gains on the right, so the parent needs a width of
 * at least 1404 to keep them apart.
 */
interface GainsOptions {
    /** Its height, where it doesn't take what is left. */
    h?: number;
    /** Sideways it has two halves. */
    halves?: boolean;
}

/** What the paid track gives at once, what levels have ready, and what later ones will bring. */
export const Gains = ({ h, halves }: GainsOptions) => (
    <column
        self="stretch"
        gap={14}
        h={h}
        grow={h ? 0 : 1}
        on={halves ? onPages({ left: 0, right: 0, top: 0, bottom: 0, h: undefined }) : []}
    >
        <row self="stretch" gap={14} on={halves ? onPages({ left: 0, top: 0, w: 702 }) : []}>
            <column bg="panel" w={190} align="center" gap={14} pad={PAD} when="激活=否">
                <use of="ui://公用0组件/组件_小标题" title="激活就到手" self="stretch" />
                <list name="list_now" item={ITEM} dir="row" gap={16} w={98} h={130} />
            </column>
            <column bg="panel" grow={1} align="center" gap={14} pad={PAD}>
                <use
                    of="ui://公用0组件/组件_小标题"
                    title="等级已到，激活后就能领"
                    self="stretch"
                    on={[['激活=是', { title: '现在就能领' }]]}
                />
                <box self="stretch" h={130}>
                    <list
                        name="list_ready"
                        item={ITEM}
                        dir="row"
                        gap={16}
                        left={20}
                        right={20}
                        h={130}
                        when="待领=有"
                    />
                    <text size={24} color="dim" align="center" left={0} right={0} top={48} when="待领=无">
                        再升一级，这里就有了
                    </text>
                </box>
            </column>
        </row>
        <column
            bg="panel"
            self="stretch"
            grow={1}
            align="center"
            gap={12}
            pad={[0, 0, 4, 0]}
            on={halves ? onPages({ right: 0, w: 702, top: 0, bottom: 0 }) : []}
        >
            <use of="ui://公用0组件/组件_小标题" title="升级后还能领取" self="stretch" />
            <list
                name="list_later"
                item="ui://公用0组件/组件_公用_物品_名称"
                dir="wrap"
                columns={5}
                gap={8}
                columnGap={9}
                w={636}
                grow={1}
            />
        </column>
    </column>
);

/** Its name, for how long it is valid, and what else it is good for. */
export const PassTitle = () => (
    <column at={[26, 10]} w={620} gap={6}>
        <row gap={20} align="end">
            <text size={44} color="gold" outline>
                高级战令
            </text>
            <text name="text_season" size={24} color="text" outline w={360}>
                赛季1内有效，剩56天
            </text>
        </row>
        {USES.map((use) => (
            <text size={24} outline self="stretch">
                {use}
            </text>
        ))}
    </column>
);

/** Sells the paid track, and then takes what it brings. */
export const Activation = ({ on }: Pick<Elements['box'], 'on'>) => (
    <box self="stretch" h={92} on={on}>
        <row self="stretch" h={92} justify="center" align="center" when="激活=否">
            <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_激活" title="激活" w={360} />
        </row>
        <TakeAll when="一键领取=有 & 激活=是" />
        <text size={28} color="gold" align="center" self="stretch" when="激活=是 & 一键领取=无">
            高级战令已激活
        </text>
    </box>
);

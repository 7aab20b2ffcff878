import type { Condition, Element, Elements, Picture } from '#tools/ui/markup';
import { besideTabs, Rows } from '../公用0组件/_sideways';

type Children = Element | (Element | false | undefined)[];

interface OfferHeadOptions {
    src?: Picture;
    title: string;
    h?: number;
    /** Its share of what a tall phone has left; what is below it has 1, or nothing. */
    tall?: number;
    when?: Condition;
    /** Where the picture shows what matters, when there isn't room for all of it. */
    focus?: [x: number, y: number];
    /** The goods below take the whole width: sideways it stands beside the buttons of the tabs. */
    low?: boolean;
    /** What code calls the picture and the title, where it sets them. */
    names?: { picture: string; title?: string };
    /** What stands on the picture, beside its words. */
    more?: Children;
    children?: Children;
}

/** What a `Tab` offers: a picture with its name, and in short what one gets. Sideways it has what the left half has left. */
export const OfferHead = ({
    src,
    title,
    h = 300,
    tall,
    when,
    focus = [0.72, 0.85],
    low,
    names,
    more,
    children,
}: OfferHeadOptions) => (
    <box self="stretch" h={h} grow={tall ?? 0} when={when} on={low ? besideTabs : [['手机=横', { grow: 1 }]]}>
        <loader name={names?.picture} src={src} left={0} right={0} top={0} bottom={0} fit="cover" focus={focus} />
        {more}
        <column at={[26, 24]} w={420} gap={12}>
            <text name={names?.title} size={44} color="gold" outline>
                {title}
            </text>
            {!low && children}
        </column>
        {low && (
            <column at={[26, 94]} w={420} gap={12} on={[['手机=横', { at: [230, 26] }]]}>
                {children}
            </column>
        )}
    </box>
);

/** A headline, and below it what belongs together. Several share the room that a tall screen has. */
export const Part = ({ title, children }: { title: string; children?: Children }) => (
    <column bg="panel" self="stretch" grow={1} align="center">
        <use of="ui://公用0组件/组件_小标题" title={title} self="stretch" />
        <column grow={1} justify="center" align="center" gap={12} pad={[12, 0, 16, 0]}>
            {children}
        </column>
    </column>
);

/** Six kinds of goods, three in a line. */
export const SixGoods = ({ name }: { name: string }) => (
    <list name={name} item="ui://公用0组件/组件_公用_物品_名称_侧" dir="wrap" gap={10} columnGap={7} w={682} h={194} />
);

/** Rewards one below the other, and beside each other where there is room. */
export const Rewards = () => <Rows item="ui://活动/组件_活动_行" gap={12} />;

/** Where a suit glows, under whatever stands there and around it. */
export const SuitGlow = ({
    end = '',
    ...place
}: Pick<Elements['box'], 'at' | 'right' | 'bottom' | 'on'> & { end?: string }) => (
    <box w={2} h={2} touchable={false} {...place}>
        <use of="ui://活动/组件_活动_特效节点" name={`套装下层${end}`} at={[0, 0]} scale={1.5} />
        <use of="ui://活动/组件_活动_特效节点" name={`套装上层${end}`} at={[0, 0]} scale={1.5} />
    </box>
);

/** The same in the light of an `OfferHead`. */
export const SuitLight = () => <SuitGlow right={197} bottom={56} on={[['手机=横', { right: 175, bottom: 96 }]]} />;

/** Where the sign of a skill floats in the light of an `OfferHead`. */
export const SkillPlace = ({ bottom }: { bottom: number }) => (
    <use
        of="ui://公用节点/节点"
        name="comEmpty"
        right={242}
        bottom={bottom}
        when="类型=技能"
        on={[['手机=横', { right: 247, bottom: 400 }]]}
    />
);

/** What the suit does, in the corner of its picture. */
export const SuitButton = () => (
    <use
        of="ui://公用0组件/按钮_公用_蓝_小"
        name="按钮_套装属性"
        title="套装属性"
        right={16}
        top={16}
        when="类型=套装"
    />
);

/** How long a run still lasts. */
export const TimeLeft = ({ name = '文本_时间' }: { name?: string }) => (
    <text name={name} size={24} rich outline>
        {'剩余[color=#ffd76e]{time}[/color]'}
    </text>
);

/** Goods for sale, as in the shops: as many in a line as fit. */
export const ShopCards = ({ name = 'list', when }: { name?: string; when?: Condition }) => (
    <list
        name={name}
        item="ui://商店/组件_商店_商品"
        dir="wrap"
        gap={12}
        columnGap={12}
        grow={1}
        self="stretch"
        when={when}
    />
);

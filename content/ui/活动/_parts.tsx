import type { Condition, Element, Picture } from '#tools/ui/markup';

type Children = Element | (Element | false | undefined)[];

interface OfferHeadOptions {
    src: Picture;
    title: string;
    h?: number;
    children?: Children;
}

/** What a `Tab` offers: a picture with its name, and in short what one gets. */
export const OfferHead = ({ src, title, h = 300, children }: OfferHeadOptions) => (
    <box self="stretch" h={h} on={[['手机=横', { h: Math.min(h, 240) }]]}>
        <loader src={src} left={0} right={0} top={0} bottom={0} fit="cover" />
        <column at={[26, 24]} w={420} gap={12}>
            <text size={44} color="gold" outline>
                {title}
            </text>
            {children}
        </column>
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

/** Six kinds of goods in a line. */
export const GoodsLine = ({ name }: { name: string }) => (
    <list name={name} item="ui://公用0组件/组件_公用_物品_名称_小" dir="row" gap={16} w={636} h={128} />
);

/** Rewards one below the other. */
export const Rewards = () => <list name="list" item="ui://活动/组件_活动_行" gap={12} grow={1} self="stretch" />;

/** Where a suit glows, under whatever stands there and around it. */
export const SuitGlow = ({ at, end = '' }: { at: [x: number, y: number]; end?: string }) => (
    <box at={at} w={2} h={2} touchable={false}>
        <use of="ui://活动/组件_活动_特效节点" name={`套装下层${end}`} at={[0, 0]} scale={1.5} />
        <use of="ui://活动/组件_活动_特效节点" name={`套装上层${end}`} at={[0, 0]} scale={1.5} />
    </box>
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

/** Goods for sale, as in the shops. */
export const ShopCards = ({ name = 'list', when }: { name?: string; when?: Condition }) => (
    <list
        name={name}
        item="ui://商店/组件_商店_商品"
        dir="wrap"
        columns={3}
        gap={12}
        columnGap={12}
        grow={1}
        self="stretch"
        when={when}
    />
);

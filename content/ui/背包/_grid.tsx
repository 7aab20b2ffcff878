import type { Address } from '#tools/ui/markup';

/** The goods of a page of the bag, as many in a line as fit. */
export const Grid = ({
    name = 'list',
    item = 'ui://公用0组件/组件_公用_物品_名称',
}: {
    name?: string;
    item?: Address;
}) => <list name={name} item={item} dir="wrap" gap={18} columnGap={24} grow={1} self="stretch" />;

/** In a wide window a page of the bag takes all of it. */
export const WIDE = { pages: { 手机: ['竖', '横'] }, inner: 1424 };

/** In place of a page's goods when there are none, with the way to where they come from. */
export const Nothing = ({ title, way }: { title: string; way: string }) => (
    <column left={0} right={0} top={120} gap={24} align="center" when="空=是">
        <use of="ui://公用0组件/组件_空状态" title={title} />
        <use of="ui://公用0组件/按钮_公用_黄" name="btn_way" title={way} w={240} />
    </column>
);

export const Page = ({ empty, way, item }: { empty: string; way: string; item?: Address }) => (
    <com w={702} h={1000} pages={{ ...WIDE.pages, 空: ['否', '是'] }} on={[['手机=横', { w: WIDE.inner }]]}>
        <column pad={[18, 3, 0, 3]} grow={1} self="stretch">
            <Grid item={item} />
        </column>
        <Nothing title={empty} way={way} />
    </com>
);

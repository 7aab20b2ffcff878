/** The goods of a page of the bag, as many in a line as fit. Code brings the note when there are none. */
export const Grid = ({ name = 'list' }: { name?: string }) => (
    <list
        name={name}
        item="ui://公用0组件/组件_公用_物品_名称"
        dir="wrap"
        gap={18}
        columnGap={24}
        grow={1}
        self="stretch"
    />
);

/** In a wide window a page of the bag takes all of it. */
export const WIDE = { pages: { 手机: ['竖', '横'] }, inner: 1424 };

export const Page = ({ empty }: { empty: string }) => (
    <com w={702} h={1000} pages={{ ...WIDE.pages, 空: ['否', '是'] }} on={[['手机=横', { w: WIDE.inner }]]}>
        <column pad={[18, 3, 0, 3]} grow={1} self="stretch">
            <Grid />
        </column>
        <use of="ui://公用0组件/组件_空状态" title={empty} left={0} right={0} top={120} when="空=是" />
    </com>
);

/** The goods of a page of the bag, five in a line. Code brings the note when there are none. */
export const Grid = ({ name = 'list' }: { name?: string }) => (
    <list
        name={name}
        item="ui://公用0组件/组件_公用_物品_名称"
        dir="wrap"
        columns={5}
        gap={18}
        columnGap={24}
        grow={1}
    />
);

export const Page = ({ empty }: { empty: string }) => (
    <com w={702} h={1000} pages={{ 空: ['否', '是'] }}>
        <column pad={[18, 3, 0, 3]} grow={1}>
            <Grid />
        </column>
        <use of="ui://公用0组件/组件_空状态" title={empty} at={[151, 320]} when="空=是" />
    </com>
);

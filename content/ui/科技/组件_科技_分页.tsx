const Page = ({ at, children }: { at: 0 | 1; children: string }) => (
    <use
        of="ui://公用0组件/按钮_分页"
        name={`page${at}`}
        title={children}
        w={200}
        on={[[`c_page=${at}|2`, { pages: { 选中: '是' } }]]}
    />
);

// The two pages of the tree. In a wide window both are open, side by side.
export default (
    <com w={702} h={60} pages={{ c_page: ['0', '1', '2'] }} on={[['c_page=2', { w: 1452 }]]}>
        <row gap={4} on={[['c_page=2', { gap: 750 - 200 }]]}>
            <Page at={0}>城市发展</Page>
            <Page at={1}>军备科技</Page>
        </row>
        <image src="ui://公用皮肤/fill-gold" left={0} right={0} bottom={0} h={4} />
    </com>
);

const Way = ({ name, title, page }: { name: string; title: string; page: string }) => (
    <use
        of="ui://公用0组件/按钮_分页"
        name={name}
        title={title}
        grow={1}
        picks={`页签=${page}`}
        on={[[`页签=${page}` as never, { pages: { 选中: '是' } }]]}
    />
);

// What each way to recruit brings, and how likely.
export default (
    <com w={702} h={940} bg="dialog" pages={{ 页签: ['1', '2', '3'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="招募概率" self="stretch" />
        <row pad={[18, 24, 0, 24]} gap={12}>
            <Way name="btn_tab_normal_hero" title="普通招募" page="1" />
            <Way name="btn_tab_high_hero" title="高级招募" page="2" />
            <Way name="btn_tab_epic_hero" title="特别招募" page="3" />
        </row>
        <box name="节点_分页" left={24} right={24} top={160} bottom={24} />
    </com>
);

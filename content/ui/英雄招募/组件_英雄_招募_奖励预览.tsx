// What each way to recruit brings, and how likely.
export default (
    <com w={702} h={940} bg="dialog" pages={{ 页签: ['1', '2', '3'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="招募概率" self="stretch" />
        <row pad={[18, 24, 0, 24]} gap={12}>
            <use of="ui://公用0组件/按钮_分页" name="btn_tab_normal_hero" title="普通招募" grow={1} picks="页签=1" />
            <use of="ui://公用0组件/按钮_分页" name="btn_tab_high_hero" title="高级招募" grow={1} picks="页签=2" />
            <use of="ui://公用0组件/按钮_分页" name="btn_tab_epic_hero" title="特别招募" grow={1} picks="页签=3" />
        </row>
        <box name="节点_分页" left={24} right={24} top={160} bottom={24} />
    </com>
);

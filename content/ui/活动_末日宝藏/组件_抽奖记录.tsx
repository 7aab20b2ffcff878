// What the wheel has brought.
export default (
    <com w={660} h={820} bg="dialog" pages={{ 空: ['否', '是'] }} on={[['空=是', { h: 440 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="抽奖记录" self="stretch" />
        <column pad={[18, 24, 24, 24]} grow={1}>
            <list name="list" item="ui://活动_末日宝藏/组件_抽奖记录_行" gap={8} grow={1} self="stretch" when="空=否" />
            <box grow={1} justify="center" align="center" when="空=是">
                <use of="ui://公用0组件/组件_空状态" title="还没转过，试试手气" />
            </box>
        </column>
    </com>
);

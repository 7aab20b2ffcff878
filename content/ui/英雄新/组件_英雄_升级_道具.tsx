// A book, how many there are of it, and what it teaches.
export default (
    <com
        w={159}
        h={196}
        bg="inset"
        pages={{ c_quality: ['0', '1', '2', '3', '4', '5', '6'] }}
        pad={[10, 4, 8, 4]}
        gap={4}
        align="center"
    >
        <use of="ui://公用0组件/组件_公用_物品" name="com_item" />
        <text
            name="title"
            size={24}
            align="center"
            self="stretch"
            on={[
                ['c_quality=1', { color: '绿' }],
                ['c_quality=2', { color: '蓝' }],
                ['c_quality=3', { color: '紫' }],
                ['c_quality=4', { color: '橙' }],
                ['c_quality=5|6', { color: '红' }],
            ]}
        >
            新兵手册
        </text>
        <text name="number" size={24} color="dim" align="center" self="stretch">
            +100
        </text>
    </com>
);

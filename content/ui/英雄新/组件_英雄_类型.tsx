// The three kinds of heroes, and what each does as a second general.
export default (
    <com w={702} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="英雄类型" self="stretch" />
        <column pad={[18, 21, 30, 21]} gap={14}>
            <text size={24} color="dim" wrap self="stretch">
                类型不分强弱。英雄担任副将时，会按自己的类型带来一个主动技能。
            </text>
            <list name="list" item="ui://英雄新/组件_英雄_类型_行" gap={12} h={816} self="stretch" />
        </column>
    </com>
);

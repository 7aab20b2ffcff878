/** How many items to use, and the button that does. Pages of its component: 使用 可, 不可. */
export const UseSome = () => (
    <column gap={20} self="stretch">
        <use of="ui://公用0组件/组件_数量" name="slider_num" self="stretch" />
        <text name="text_selectnum" size={24} rich self="center">
            {'使用 [color=#ffd76e]{use}[/color]/{max}'}
        </text>
        <use
            of="ui://公用0组件/按钮_公用_黄"
            name="btn_use"
            title="使用"
            w={260}
            self="center"
            on={[['使用=不可', { grayed: true }]]}
        />
    </column>
);

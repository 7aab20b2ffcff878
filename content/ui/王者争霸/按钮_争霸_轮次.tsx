// One round of the tournament, in the bar below its screens.
export default (
    <button
        w={92}
        h={88}
        bg="tab-off"
        pages={{ 选中: ['否', '是'] }}
        on={[['选中=是', { bg: 'tab-on' }]]}
        justify="center"
    >
        <text name="title" size={24} align="center" self="stretch" color="dim" on={[['选中=是', { color: 'white' }]]}>
            第1轮
        </text>
    </button>
);

export default (
    <button
        w={170}
        h={72}
        bg="side-off"
        on={[['选中=是', { bg: 'side-on' }]]}
        pages={{ 选中: ['否', '是'] }}
        justify="center"
    >
        <text name="title" size={24} align="center" self="stretch" color="dim" on={[['选中=是', { color: 'white' }]]}>
            赛季一
        </text>
    </button>
);

export default (
    <button
        w={44}
        h={44}
        mode="check"
        selectedBy="状态"
        pages={{ 状态: ['未选', '已选'] }}
        justify="center"
        align="center"
    >
        <box w={36} h={36} bg="check-off" on={[['状态=已选', { bg: 'check-on' }]]} />
    </button>
);

// The plate of a tab.
export default (
    <button w={228} h={64} mode="radio" selectedBy="状态" pages={{ 状态: ['未选', '已选'] }}>
        <box bg="tab-off" left={0} right={0} top={0} bottom={0} on={[['状态=已选', { bg: 'tab-on' }]]} />
    </button>
);

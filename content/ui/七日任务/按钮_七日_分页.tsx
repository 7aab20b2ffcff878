// The plate of one of a day's pages.
export default (
    <button w={228} h={88} pages={{ 选中: ['否', '是'] }}>
        <box bg="tab-off" left={0} right={0} top={8} bottom={8} on={[['选中=是', { bg: 'tab-on' }]]} />
    </button>
);

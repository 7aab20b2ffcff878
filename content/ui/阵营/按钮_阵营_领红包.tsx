// Takes all red packets at once.
export default (
    <button w={240} h={72} pages={{ 变灰: ['否', '是'] }}>
        <box bg="btn-red" left={0} right={0} top={0} bottom={0} on={[['变灰=是', { bg: 'btn-dark' }]]} />
        <text size={28} align="center" outline left={12} right={12} top={16}>
            领取红包
        </text>
    </button>
);

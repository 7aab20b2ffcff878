// Leads to the store; says so when nothing is missing any more.
export default (
    <button w={300} h={88} pages={{ 变灰: ['否', '是'] }}>
        <box bg="btn-gold" left={0} right={0} top={0} bottom={0} on={[['变灰=是', { bg: 'btn-dark' }]]} />
        <text name="title" size={32} align="center" outline left={12} right={12} top={20}>
            98元
        </text>
    </button>
);

// Takes what a level gives, or leads to what is missing for it.
export default (
    <button w={132} h={88} pages={{ 变灰: ['否', '是'] }}>
        <box bg="btn-gold" left={0} right={0} top={8} bottom={8} on={[['变灰=是', { bg: 'btn-dark' }]]} />
        <text name="title" size={24} align="center" outline left={6} right={6} top={28}>
            领取
        </text>
    </button>
);

// The tactic that the hero uses.
export default (
    <button w={84} h={104} pages={{ 激活: ['否', '是'], 战术配置: ['未激活', '未配置', '已配置'] }}>
        <image src="ui://公用皮肤/btn-round" at={[4, 0]} w={76} h={76} />
        <loader name="icon" at={[12, 8]} w={60} h={60} when="战术配置=已配置" />
        <image src="ui://公用0组件/符号_锁" at={[24, 18]} w={36} h={36} tint="dim" when="战术配置=未激活" />
        <image name="tag" src="ui://公用0组件/符号_加" at={[24, 18]} w={36} h={36} tint="gold" when="战术配置=未配置" />
        <text name="文本_战术" size={24} align="center" outline at={[-8, 74]} w={100}>
            普通战术
        </text>
    </button>
);

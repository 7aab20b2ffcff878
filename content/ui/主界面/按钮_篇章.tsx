// The chapter that the player is in, how far he has come, and what comes next.
export default (
    <button h={88} sound="dianji1" dir="row" align="center" pad={[0, 30, 0, 8]} gap={10} pages={{ 红点: ['无', '有'] }}>
        <image src="ui://公用皮肤/soft" left={-120} right={-60} top={-14} bottom={-14} />
        <image src="ui://主界面/功能_篇章" w={44} h={44} />
        <column>
            <row gap={12}>
                <text name="title" size={24} color="gold" outline maxW={220}>
                    第14篇 好铁
                </text>
                <text name="text_pro" size={24} color="quiet" outline>
                    {'{cur}/{max}'}
                </text>
                <image src="ui://公用皮肤/dot" w={24} h={24} when="红点=有" />
            </row>
            <row gap={12}>
                <text name="text_desc" size={24} color="white" maxW={310} outline>
                    用机枪击中丧尸40次
                </text>
                <text name="text_now" size={24} color="quiet" outline>
                    12/40
                </text>
            </row>
        </column>
    </button>
);

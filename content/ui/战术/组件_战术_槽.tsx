// One of the tactics that a hero knows.
export default (
    <com
        w={212}
        h={300}
        bg="inset"
        on={[['激活=是', { bg: 'inset-lit' }]]}
        pages={{ 激活: ['否', '是'], 品质: ['1', '2', '3', '4', '5', '6'], 查看: ['否', '是'] }}
        pad={[16, 10, 12, 10]}
        gap={10}
        align="center"
    >
        <image src="ui://公用皮肤/select" left={0} right={0} top={0} bottom={0} when="查看=是" />
        <loader name="icon" w={104} h={104} />
        <text name="文本_战术名" size={24} align="center" self="stretch">
            闪电战术 LV.3
        </text>
        <use of="ui://战术/按钮_战术_激活" name="按钮_激活" />
        <use of="ui://公用1/公用_按钮_空" name="按钮_查看" left={0} right={0} top={0} h={170} />
    </com>
);

/** The gun's level, and how far it is to the next one. */
export default (
    <com w={190} h={72} bg="fade" pad={[6, 16, 10, 16]} gap={4} pages={{ 可升级: ['否', '是'] }}>
        <row gap={8} align="center">
            <image src="icon:sentry-gun" w={30} h={30} tint="dim" />
            <text name="文本_等级" size={24} color="gold" outline grow={1}>
                LV.1
            </text>
            <image src="icon:upgrade" w={26} h={26} tint="green" when="可升级=是" keep />
        </row>
        <use of="ui://主城地图/进度条_机枪" name="组件_进度条" />
    </com>
);

// What helps in the city today, one thing after the other.
export default (
    <com w={750} h={1334} pages={{ 增益: ['无', '有'] }}>
        <box h={212} />
        <row w={250} h={32} pad={[0, 10, 0, 12]} gap={6} align="center" when="增益=有">
            <image src="ui://公用皮肤/pill" left={6} right={0} top={0} bottom={0} alpha={0.8} />
            <image src="icon:upgrade" w={22} h={22} tint="green" />
            <text name="文本_增益" size={24} color="green" outline grow={1}>
                砖窑收入+50%
            </text>
        </row>
    </com>
);

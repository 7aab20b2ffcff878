// What helps in the city today, one thing after the other.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'], 增益: ['无', '有'] }}>
        <row
            left={104}
            top={108}
            h={32}
            gap={6}
            align="center"
            when="增益=有"
            on={[['手机=横', { left: 374, top: 46 }]]}
        >
            <image src="icon:upgrade" w={22} h={22} tint="green" />
            <text name="文本_增益" size={24} color="white" outline>
                砖窑收入+50%
            </text>
        </row>
    </com>
);

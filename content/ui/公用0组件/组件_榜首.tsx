/** Whoever leads a ranking, in the light of the stadium: beside the list in a wide window. */
export default (
    <com w={626} h={560} pages={{ 榜首: ['无', '有'] }}>
        <loader src="file:王者争霸_赛场" left={0} right={0} top={0} bottom={0} fit="cover" />
        <image src="ui://公用皮肤/glow" left={33} top={0} w={560} h={560} alpha={0.7} />
        <loader name="icon" left={0} right={0} top={40} bottom={0} fit="inside" when="榜首=有" />
        <box left={0} right={0} top={0} bottom={0} align="center" justify="center" when="榜首=无">
            <image src="icon:trophy-cup" w={240} h={240} tint="gold" />
        </box>
        <image src="ui://公用皮肤/fade-bottom" left={0} right={0} bottom={0} h={170} />
        <row left={20} right={20} bottom={20} gap={14} align="center" justify="center" when="榜首=有">
            <image src="icon:laurel-crown" w={56} h={56} tint="gold" />
            <text name="text_name" size={36} color="gold" outline maxW={420}>
                市长
            </text>
        </row>
    </com>
);

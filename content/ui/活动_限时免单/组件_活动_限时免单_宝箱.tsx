import { Badge } from '../公用0组件/_button';

// A box for so many purchases; a tap opens it, or shows what is in it.
export default (
    <com w={130} h={104} pages={{ 宝箱: ['未开', '开'], 购买次数: ['不够', '够', '领完'], 红点: ['无', '有'] }}>
        <image src="ui://公用皮肤/glow" at={[15, -14]} w={100} h={100} when="购买次数=够" />
        <image src="icon:locked-chest" tint="amber" at={[30, 2]} w={70} h={70} when="宝箱=未开" />
        <image src="icon:open-treasure-chest" tint="dim" at={[30, 2]} w={70} h={70} when="宝箱=开" />
        <text name="textTimes" size={24} align="center" left={0} right={0} bottom={2}>
            {'{time}/{total}单'}
        </text>
        <use of="ui://公用1/公用_按钮_空" name="按钮_空" at={[0, 0]} w={130} h={104} />
        <Badge right={14} top={0} />
    </com>
);

import { Portrait } from './_parts';

// A building with its stars, for comparing one star with the next.
export default (
    <com w={260} bg="inset" opaque={false} align="center" pad={[8, 8, 14, 8]} gap={8} pages={{ 特效: ['无', '有'] }}>
        <image src="ui://公用皮肤/select" left={0} right={0} top={0} bottom={0} when="特效=有" />
        <text name="文本_名字" size={24} align="center" w={230}>
            废品站
        </text>
        <Portrait size={200} />
    </com>
);

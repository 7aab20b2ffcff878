import { SuitGlow } from '../活动/_parts';

const Place = ({ title, end }: { title: string; end: string }) => (
    <column w={290} h={360} bg="inset" align="center" pad={[14, 0, 0, 0]}>
        <text size={24} color="gold">
            {title}
        </text>
        <clip src="ui://行军队列/铁骑_正面" at={[-5, 4]} w={300} h={300} />
        <SuitGlow at={[145, 250]} end={end} />
    </column>
);

// How the suit glows on the march: with three pieces, and with all five.
export default (
    <com w={660} bg="dialog">
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="特效展示" self="stretch" />
        <row pad={[24, 28, 32, 28]} justify="between">
            <Place title="穿戴3件" end="_1" />
            <Place title="穿戴5件" end="_2" />
        </row>
    </com>
);

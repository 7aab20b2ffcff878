import { RankRow } from '../公用0组件/_ranking';

// A place among the rich; whoever earns a prize there has a box.
export default (
    <RankRow
        others="其它"
        pages={{ 宝箱类型: ['1', '2', '3', '4'] }}
        below={
            <text name="文本_积分" size={24} color="amber" self="stretch">
                积分:1500
            </text>
        }
    >
        <box name="load" w={88} h={88}>
            <image
                src="icon:locked-chest"
                at={[14, 14]}
                w={60}
                h={60}
                tint="gold"
                on={[
                    ['宝箱类型=2', { tint: 0xc9d4de }],
                    ['宝箱类型=3', { tint: 0xd9935c }],
                    ['宝箱类型=4', { tint: 'dim' }],
                ]}
            />
        </box>
        <use of="ui://公用0组件/按钮_公用_蓝_小" name="按钮_奖励预览" title="奖励" />
    </RankRow>
);

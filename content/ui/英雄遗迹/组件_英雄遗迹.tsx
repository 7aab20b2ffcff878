import { Page } from '../公用0组件/_sideways';
import { READY, TakeAll } from '../公用0组件/_takeAll';

// The way through the relics, two stages to a row, and two rows side by side in a wide window.
export default (
    <Page pages={READY} on={[['手机=横', { w: 1504 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="英雄遗迹" self="stretch" />
        <row pad={[12, 24, 8, 24]} gap={10} align="center" self="stretch">
            <image src="ui://公用0组件/星" w={36} h={36} tint="gold" />
            <text name="文本_总星数" size={28} color="gold" outline grow={1}>
                12/170
            </text>
            <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} />
        </row>
        <column grow={1} self="stretch" pad={[0, 24, 16, 24]}>
            <list name="list" item="ui://英雄遗迹/组件_英雄遗迹_行" dir="wrap" gap={0} grow={1} self="stretch" />
            <TakeAll />
        </column>
    </Page>
);

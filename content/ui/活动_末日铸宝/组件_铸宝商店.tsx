import { ShopCards } from '../活动/_parts';

// What helps to forge, for diamonds.
export default (
    <com w={750} h={1080} bg="dialog" pages={{ 手机: ['竖', '横'] }} on={[['手机=横', { w: 1226, h: 750 }]]}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="铸宝商店" self="stretch" />
        <column pad={[16, 24, 24, 24]} grow={1}>
            <ShopCards />
        </column>
    </com>
);

import { Ranking } from '../公用0组件/_ranking';

const Place = ({ name, title }: { name: string; title: string }) => (
    <use of="ui://首府战/组件_首府战_城门" name={name} title={title} />
);

/** How the war goes at the capital and its gates, and who of the own force fights best. */
export default (
    <com w={702} h={700} gap={10} pages={{ 手机: ['竖', '横'], 列表: ['有', '无'] }}>
        <row gap={10} self="stretch" justify="between">
            <Place name="city_1201" title="首府" />
            <Place name="city_1202" title="东门" />
            <Place name="city_1203" title="北门" />
            <Place name="city_1204" title="西门" />
            <Place name="city_1205" title="南门" />
        </row>
        <use of="ui://公用0组件/组件_小标题" title="本阵营歼敌榜" self="stretch" />
        <Ranking row="ui://首府战/组件_首府战_排行_行" none="还没有人上榜" />
    </com>
);

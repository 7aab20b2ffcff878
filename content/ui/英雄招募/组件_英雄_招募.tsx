import { Page } from '../公用0组件/_sideways';
import { SIDEWAYS, WayToRecruit } from './_way';

// Three ways to recruit heroes.
export default (
    <Page on={[[SIDEWAYS, { w: 1548 }]]}>
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <use of="ui://公用0组件/组件_全屏框" name="com_pub_layer" title="英雄招募" self="stretch" />
        <column
            pad={[20, 24, 20, 24]}
            gap={20}
            grow={1}
            self="stretch"
            justify="center"
            on={[[SIDEWAYS, { pad: [8, 16, 8, 16], gap: 10 }]]}
        >
            <column gap={20} grow={1} self="stretch">
                <WayToRecruit n={3} title="特别招募" tag="tag-red" promise="最稀有的人也会应召" />
                <WayToRecruit n={2} title="高级招募" tag="tag-gold" promise="橙色英雄也会应召" />
                <WayToRecruit n={1} title="普通招募" tag="tag-dark" promise="电力也能招募" />
            </column>
            <row gap={20} align="center" self="center">
                <use of="ui://公用0组件/按钮_公用_灰" name="按钮_招募_预览" title="招募概率" w={240} />
                <use of="ui://公用0组件/按钮_说明" name="按钮_说明" w={64} h={64} />
            </row>
        </column>
    </Page>
);

import { BAR_HEIGHT } from './_bottomBar';

// What to do next, at the left over the bottom bar.
export default (
    <com w={750} h={1334} pages={{ 篇章: ['有', '无'], 任务: ['无', '有'], 红点: ['无', '有'] }}>
        <column left={8} bottom={BAR_HEIGHT + 54} gap={8}>
            <box when="任务=有">
                <use of="ui://主界面/按钮_任务" name="按钮_任务" />
                <use
                    of="ui://公用0组件/组件_红点"
                    name="组件_红点"
                    right={-6}
                    top={-8}
                    when="红点=有"
                    touchable={false}
                />
            </box>
            <use of="ui://主界面/组件_篇章" name="组件_篇章" when="篇章=有" />
        </column>
    </com>
);

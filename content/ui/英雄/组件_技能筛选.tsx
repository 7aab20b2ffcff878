// Shows only the fragments of heroes who know certain skills.
export default (
    <com w={660} bg="dialog" pages={{ 技能: ['有', '无'] }}>
        <use of="ui://公用0组件/组件_弹窗框" name="com_pub_layer" title="按技能筛选" self="stretch" />
        <column pad={[20, 28, 30, 28]} gap={16} align="center">
            <list
                name="list"
                item="ui://英雄/组件_技能筛选_技能"
                dir="wrap"
                columns={4}
                gap={12}
                columnGap={14}
                w={604}
                h={640}
                when="技能=有"
            />
            <box w={604} h={420} justify="center" align="center" when="技能=无">
                <use of="ui://公用0组件/组件_空状态" title="有英雄碎片才能筛选技能" />
            </box>
            <row gap={20}>
                <use of="ui://公用0组件/按钮_公用_灰_大" name="按钮_清空" title="清空" w={260} />
                <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_确定" title="确定" w={260} />
            </row>
        </column>
    </com>
);

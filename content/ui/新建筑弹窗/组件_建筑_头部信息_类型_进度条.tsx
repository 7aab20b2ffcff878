/** What barracks train, and how far they have come. */
export default (
    <com w={0} h={0} pages={{ 兵种类型: ['无', '500001', '500002', '500003', '500004'], 训练: ['否', '是'] }}>
        <box
            at={[-119, -25]}
            w={50}
            h={50}
            bg="glass"
            align="center"
            justify="center"
            when="兵种类型=500001|500002|500003|500004"
        >
            <image
                src="icon:guards"
                w={32}
                h={32}
                tint="amber"
                on={[
                    ['兵种类型=500002', { src: 'icon:full-motorcycle-helmet' }],
                    ['兵种类型=500003', { src: 'icon:crossbow' }],
                    ['兵种类型=500004', { src: 'icon:battle-tank' }],
                ]}
            />
        </box>
        <use of="ui://新建筑弹窗/进度条_训练" name="prg_traim" at={[-52, 20]} when="训练=是" keep />
    </com>
);

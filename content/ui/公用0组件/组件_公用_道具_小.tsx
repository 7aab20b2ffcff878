export default (
    <com
        w={92}
        h={92}
        bg="q-white"
        pages={{ 品质: ['白', '绿', '蓝', '紫', '橙'] }}
        on={[
            ['品质=绿', { bg: 'q-green' }],
            ['品质=蓝', { bg: 'q-blue' }],
            ['品质=紫', { bg: 'q-purple' }],
            ['品质=橙', { bg: 'q-orange' }],
        ]}
    >
        <loader name="icon" src="icon:medal" at={[14, 8]} w={64} h={64} />
        <text name="text_num" size={20} outline right={8} bottom={4}>
            1
        </text>
    </com>
);

export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'] }}>
        <use
            of="ui://公用0组件/组件_资源栏_长"
            name="组件_资源栏"
            left={94}
            top={2}
            on={[['手机=横', { left: 370, top: 8 }]]}
        />
    </com>
);

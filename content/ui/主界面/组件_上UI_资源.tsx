export default (
    <com w={750} h={1334}>
        <row pad={[7, 12, 0, 12]}>
            <use of="ui://公用0组件/组件_资源栏_长" name="组件_资源栏" />
        </row>
    </com>
);

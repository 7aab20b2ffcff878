// The strip behind the amounts at the top.
export default (
    <com w={750} h={1334}>
        <column bg="bar" self="stretch">
            <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
            <box h={62} />
        </column>
    </com>
);

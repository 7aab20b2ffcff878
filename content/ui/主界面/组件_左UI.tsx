// The column of activities at the left edge, from the top.
export default (
    <com w={750} h={1334}>
        <use of="ui://公用节点/节点" name="组件_容器" at={[4, 330]} />
    </com>
);

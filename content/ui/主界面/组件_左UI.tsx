import { BAR_HEIGHT } from './_bottomBar';

// The column of activities at the left edge, from the top; it ends above what is stacked below it.
export default (
    <com w={750} h={1334}>
        <use of="ui://公用节点/节点" name="组件_容器" left={4} top={330} bottom={BAR_HEIGHT + 400} />
    </com>
);

import { Candidates } from './_members';

export default <Candidates title="任命" name="list_rank" item="ui://阵营/组件_阵营_阵营职务_任命_行" />;

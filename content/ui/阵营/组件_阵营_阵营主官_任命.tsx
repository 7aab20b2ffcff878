import { Candidates } from './_members';

/** Members who can govern a city. */
export default (
    <Candidates title="任命执政官" name="list_player" item="ui://阵营/组件_阵营_阵营主官_任命_行" condition />
);

/**
 * Plays the marching infantry figure seen from the front, as clip ani_0.
 */
export default (
    <com>
        <clip name="ani_0" src="ui://行军队列/漫游者_正面" />
    </com>
);

/**
 * Plays the marching rider figure seen from behind, as clip ani_0.
 */
export default (
    <com>
        <clip name="ani_0" src="ui://行军队列/铁骑_背面" />
    </com>
);

// What a finger meets of a stage.
export default <button w={300} h={200} />;

// What a finger meets of a stage.
export default <button w={320} h={272} />;

using QvCore.Puzzle.Ingame;

namespace Game.Board.States;

/// <summary>The way of one block in a fall.</summary>
/// <param name="IsInStep">Whether blocks step sideways in its column, so that it has to keep step with all the others there.</param>
internal readonly record struct QvRenderBlockStateArgsFullStepDown(List<QV3MBlock.Record> MovePath, float Delay, float TimeScale, bool IsInStep);

using QvCore.Puzzle.Ingame;

namespace Game.Board.States;

/// <summary>The way of one block in a fall that somebody looks at turn by turn.</summary>
internal readonly record struct QvRenderBlockStateArgsDebugFullStepDown(List<QV3MBlock.Record> MovePath);

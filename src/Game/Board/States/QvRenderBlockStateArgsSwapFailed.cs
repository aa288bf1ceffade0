using QvCore.Puzzle.Common;

namespace Game.Board.States;

/// <summary>The neighbour's cell, and the time there and back.</summary>
internal readonly record struct QvRenderBlockStateArgsSwapFailed(QVCoordinate Dest, float MoveTime, bool Forward);

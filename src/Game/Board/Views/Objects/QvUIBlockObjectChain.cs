using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The chain that hits break.</summary>
public sealed class QvUIBlockObjectChain() : QvUIBlockObjectCover(BlockCoveredType.Chain);

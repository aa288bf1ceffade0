using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The golden chain that nothing breaks.</summary>
public sealed class QvUIBlockObjectChainUnbroken() : QvUIBlockObjectCover(BlockCoveredType.ChainUnbroken);

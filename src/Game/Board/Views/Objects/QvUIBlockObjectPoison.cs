using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The bottle of poison.</summary>
public sealed class QvUIBlockObjectPoison() : QvUIBlockObjectThemed(BlockTypeExt.Poison);

using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The paper charm.</summary>
public sealed class QvUIBlockObjectCharm() : QvUIBlockObjectThemed(BlockTypeExt.Charm);

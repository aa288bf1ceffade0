using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The shining book.</summary>
public sealed class QvUIBlockObjectBible() : QvUIBlockObjectThemed(BlockTypeExt.Bible);

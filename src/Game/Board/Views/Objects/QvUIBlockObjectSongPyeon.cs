using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>The rice cake.</summary>
public sealed class QvUIBlockObjectSongPyeon() : QvUIBlockObjectThemed(BlockTypeExt.SongPyeon);

using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>The blocks of all matches of one step.</summary>
internal sealed class QvPuzzleRenderProcessorDataMatchedBlockDestroyList() : BlockListData(QvPuzzleRenderProcessorType.MatchedBlockDestroyList);

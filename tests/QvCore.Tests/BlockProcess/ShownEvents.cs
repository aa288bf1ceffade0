/*
 * Stands in for the display: RulesOnBoard hands it to the rules, whose calls land in plain lists
 * in the order they were made. The lists are not emptied on reading, unlike the messages, so they
 * cover the whole life of the board.
 */
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.RenderProcess;

namespace QvCore.Tests.BlockProcess;

/// <summary>A presentation that only keeps a record of what it was told to show.</summary>
internal sealed class ShownEvents : QvRenderProcess
{
    public List<string> Sounds { get; } = [];

    public List<(uint BlockId, float Delay)> Animations { get; } = [];

    public List<(QVCoordinate Src, QVCoordinate Dest, int CellCount, bool IsTap)> Hints { get; } = [];

    public List<float> ChangeDelays { get; } = [];

    public List<bool> DestroySounds { get; } = [];

    /// <summary>
    /// The delay is dropped, so tests can check which sounds play and in what order, but not when.
    /// </summary>
    public override void PlaySound(string clipName, float delayTime) => Sounds.Add(clipName);

    public override void PlayAnimation(uint blockID, BlockTypeExt blockTypeExt, float delayTime) => Animations.Add((blockID, delayTime));

    /// <summary>
    /// Both overloads fill the same list, so an entry does not tell whether the block or its cover
    /// was animated.
    /// </summary>
    public override void PlayAnimation(uint blockID, BlockCoveredType blockCoveredType, float delayTime) => Animations.Add((blockID, delayTime));

    public override void PlayBlockDestroyList(List<QV3MBlockExtInfo> destroyList, float delayTime, bool isNeedSound = true) =>
        DestroySounds.Add(isNeedSound);

    public override void PlayChangeSpecialBlock(QvPuzzleChunkType chunkType, QV3MBlockExtInfo info, QVVector3 startWorldPosition, float delayTime) =>
        ChangeDelays.Add(delayTime);

    /// <summary>
    /// The possible cells are kept as a count, which leaves the entries comparable by value when
    /// tests look for distinct hints.
    /// </summary>
    public override void PlayPossibleMatchUI(QVCoordinate srcCell, QVCoordinate destCell, List<QVCoordinate> possibleMatchCoordList,
        QVBlockMatchType matchType, bool isActiveSelectBlock) =>
        Hints.Add((srcCell, destCell, possibleMatchCoordList.Count, isActiveSelectBlock));
}

using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.RenderProcess;

namespace Tests.Shared;

/// <summary>Shows nothing, but remembers the last move that the puzzle hinted at. A slow one keeps the rules waiting as a screen would.</summary>
internal sealed class HintRecorder(bool isSlow) : QvRenderProcess
{
    private int _frame;

    public QVCoordinate Source { get; private set; }

    public QVCoordinate Target { get; private set; }

    public bool HasHint { get; set; }

    public override bool RunsPhasesOn => isSlow;

    public override bool IsBlockDirecting() => isSlow && _frame % 3 != 0;

    public override float GetDelayProcessUpdateTime() => isSlow ? 0.1f : 0;

    public override float GetNormalBlockDestroySwapDelay() => isSlow ? 0.45f : 0;

    public override void Update() => _frame++;

    public override void PlayPossibleMatchUI(
        QVCoordinate srcCell, QVCoordinate destCell, List<QVCoordinate> possibleMatchCoordList, QVBlockMatchType matchType, bool isActiveSelectBlock)
    {
        Source = srcCell;
        Target = destCell;
        HasHint = true;
    }
}

using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.RenderProcess;

namespace QvCore.Tests.Puzzle;

/// <summary>Shows nothing and waits for nothing, but remembers the last move that the puzzle hinted at.</summary>
internal sealed class HintRecorder : QvRenderProcess
{
    public QVCoordinate Source { get; private set; }

    public QVCoordinate Target { get; private set; }

    public bool HasHint { get; set; }

    public override void PlayPossibleMatchUI(
        QVCoordinate srcCell, QVCoordinate destCell, List<QVCoordinate> possibleMatchCoordList, QVBlockMatchType matchType, bool isActiveSelectBlock)
    {
        Source = srcCell;
        Target = destCell;
        HasHint = true;
    }
}

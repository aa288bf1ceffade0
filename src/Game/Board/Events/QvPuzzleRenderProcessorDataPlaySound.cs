using QvCore.Puzzle.Common;

namespace Game.Board.Events;

/// <summary>A clip that is due together with something on the board.</summary>
internal sealed class QvPuzzleRenderProcessorDataPlaySound() : QvPuzzleRenderProcessorData(QvPuzzleRenderProcessorType.PlaySound)
{
    public string ClipName { get; private set; } = "";

    public void SetClipName(string clipName) => ClipName = clipName;
}

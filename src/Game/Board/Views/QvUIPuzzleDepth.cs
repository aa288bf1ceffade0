using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Views;

/// <summary>The sorting order of the board, and those of all that is drawn below and above it.</summary>
public sealed class QvUIPuzzleDepth : Component
{
    public int StandDepth { get; set; }

    /// <summary>For parts of blocks that lie over all neighbours. The board's main view hands them in.</summary>
    [NotInLayout]
    public Canvas? BlockCanvas1 { get; set; }

    [NotInLayout]
    public Canvas? BlockCanvas2 { get; set; }

    [NotInLayout]
    public Canvas? BlockCanvas3 { get; set; }

    public int FxLowDepth => StandDepth + 1;

    public int FxMediumDepth => StandDepth + 5;

    public int FxHighDepth => StandDepth + 10;

    public int PuzzleBGDepth => StandDepth - 8;

    protected override void OnStarted()
    {
        var canvas = GameObject.GetInParents<Canvas>();
        if (canvas != null) StandDepth = canvas.SortingOrder;
    }

    public void SetStandardDepth(int stand) => StandDepth = stand;
}

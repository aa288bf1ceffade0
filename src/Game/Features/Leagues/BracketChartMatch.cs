using Game.Ui;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>Where two players meet. The way of whoever wins turns golden.</summary>
public sealed class BracketChartMatch : ContentViewBase
{
    [Bind] private GameObject _line1Win;
    [Bind] private GameObject _line2Win;
    [Bind] private GameObject _wayWin;

    /// <param name="winner">1 for the upper of the two, 2 for the lower; 0 while nobody has won.</param>
    public void UpdateWinSlot(int winner)
    {
        _line1Win.SetActive(winner == 1);
        _line2Win.SetActive(winner == 2);
        _wayWin.SetActive(winner > 0);
    }
}

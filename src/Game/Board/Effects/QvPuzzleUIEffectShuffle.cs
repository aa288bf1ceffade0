using System.Numerics;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>A whirl and a sign tell that the board is shuffled.</summary>
public sealed class QvPuzzleUIEffectShuffle() : TimedEffect(2.233f)
{
    [Bind] private CanvasGroup _shuffleWidget;
    [Bind] private Transform _shuffleParent;

    public void StartAnimation(Vector2 position)
    {
        _shuffleWidget.Alpha = 0;
        _shuffleParent.Position = position;
    }
}

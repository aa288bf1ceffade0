using System.Numerics;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Showings.Practice;

/// <summary>The name of the map, the turn, and the combo with its record.</summary>
public sealed class PracticeCounters : Component
{
    [Bind] private Text _txtMap;
    [Bind] private Text _txtTurn;
    [Bind] private Text _txtBest;
    [Bind] private Text _txtCombo;
    [Bind] private ClipPlayer _turnPop;
    [Bind] private ClipPlayer _bestPop;
    [Bind] private ClipPlayer _comboPop;

    private int _best;

    public void Begin(string mapTitle)
    {
        _txtMap.Value = mapTitle;
        _comboPop.JumpToEnd();
    }

    public void ShowTurn(int turn)
    {
        _txtTurn.Value = $"Turn {turn}";
        _turnPop.Play();
    }

    /// <param name="combo">The matches that came by themselves after the player's own.</param>
    public void ShowCombo(int combo)
    {
        if (combo > _best)
        {
            _best = combo;
            _txtBest.Value = $"Best combo {combo}";
            _bestPop.Play();
        }

        _txtCombo.Value = combo == 1 ? "Combo!" : $"Combo x{combo}!";

        // It grows with the cascade, but never beyond the screen.
        _txtCombo.Transform.Scale = new Vector2(MathF.Min(1, 0.56f + (combo * 0.055f)));
        _comboPop.Play();
    }
}

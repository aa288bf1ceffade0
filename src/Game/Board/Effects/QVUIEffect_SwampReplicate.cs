using System.Numerics;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>A swamp slops over into the next cell, or splashes in its own. The template slops to the left.</summary>
public sealed class QVUIEffect_SwampReplicate() : TimedEffect(1.5f)
{
    [Bind] private GameObject _spread;
    [Bind] private GameObject _splash;

    public void Set(Vector2 origin, Vector2 toward)
    {
        bool spreads = toward != origin;
        SetWorldPosition(origin);
        Transform.Rotation = spreads ? QvPuzzleMath.Heading(toward - origin) - 180 : 0;
        _spread.SetActive(spreads);
        _splash.SetActive(!spreads);
    }
}

using System.Numerics;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>A bolt from a colour gem to one of the blocks that it takes.</summary>
public sealed class QvPuzzleUIEffectBlockCandyLightning() : TimedEffect(2)
{
    [Bind] private Transform _scaleTransform;
    [Bind] private LightningBolt[] _bolts;

    public void StartAnimation(Vector2 target, Vector2 candy)
    {
        SetWorldPosition(candy);
        var way = Transform.ToLocal(target);
        _scaleTransform.Rotation = QvPuzzleMath.Heading(way);
        foreach (var bolt in _bolts) bolt.Strike(way.Length());
    }
}

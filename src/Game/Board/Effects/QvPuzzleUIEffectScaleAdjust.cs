using System.Numerics;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>Keeps its object at one size on the screen, however far the board is scaled down: for lettering.</summary>
public sealed class QvPuzzleUIEffectScaleAdjust : Component
{
    [Bind] private float _scaleFactor = 1;

    protected override void OnShown() => Adjust();

    protected override void OnFrame() => Adjust();

    private void Adjust()
    {
        var above = GameObject.Parent == null ? Matrix3x2.Identity : GameObject.Parent.Transform.WorldMatrix;
        var scale = new Vector2(new Vector2(above.M11, above.M12).Length(), new Vector2(above.M21, above.M22).Length());
        if (scale.X > 0 && scale.Y > 0) Transform.Scale = new Vector2(_scaleFactor) / scale;
    }
}

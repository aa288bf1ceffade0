using System.Numerics;

namespace Game.Board.Effects;

/// <summary>A swamp slops over into the next cell. The template slops to the left.</summary>
public sealed class QVUIEffect_SwampReplicate() : TimedEffect(1.5f)
{
    public void Set(Vector2 origin, Vector2 toward)
    {
        SetWorldPosition(origin);
        Transform.Rotation = QvPuzzleMath.Heading(toward - origin) - 180;
    }
}

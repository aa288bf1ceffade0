using System.Collections;
using System.Numerics;
using QvEngine;

namespace Game.Ui.Widgets;

/// <summary>Turns something that points up towards a place at once, and lets it swing back later.</summary>
public sealed class RotationTowardSlerp : Component
{
    private const float ElasticTime = 0.4f;
    private const float Up = 90;

    private Transform? _me;

    /// <param name="target">On the screen.</param>
    public void Set(Vector2 target, Transform turned)
    {
        _me = turned;
        StopAllRoutines();
        var way = target - turned.Position;
        if (way != default) turned.Rotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - Up;
    }

    public void Release()
    {
        if (_me is { } turned) StartRoutine(SwingBack(turned));
    }

    private static IEnumerator SwingBack(Transform turned)
    {
        // The shorter way round.
        float from = MathF.IEEERemainder(turned.Rotation, 360);
        for (float time = 0; time < ElasticTime && turned.GameObject != null;)
        {
            yield return null;
            time += Time.Delta;
            turned.Rotation = from * (1 - MathF.Sin(Math.Min(1, time / ElasticTime) * MathF.PI / 2));
        }
    }
}

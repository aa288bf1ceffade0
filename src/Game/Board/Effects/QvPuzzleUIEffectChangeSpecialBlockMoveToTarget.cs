using System.Numerics;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Animation.Emitters;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Board.Effects;

/// <summary>Carries a hero's skill to the block that it changes: it draws back, flies an arc, and its line shrinks into the block.</summary>
public sealed class QvPuzzleUIEffectChangeSpecialBlockMoveToTarget() : TimedEffect(0.2f)
{
    /// <summary>Its particles ride on the head of the flight.</summary>
    [Bind] private Particles? _particleSystem;

    [Bind] private Polyline[]? _lineRenderer;

    /// <summary>What flies, nose up.</summary>
    [Bind] private Transform[]? _trToMove;

    [Bind] private float _waitEndDelayTime = 0.15f;
    [Bind] private int _linePositionCount = 20;

    /// <summary>How far the arc bends to one side, in units of the screen.</summary>
    [Bind] private float _curveFactor = 96;

    [Bind] private Curve _particleMoveCurve = Curve.Linear();

    private Vector2 _start;
    private Vector2 _drawBack;
    private Vector2 _bend;
    private Vector2 _target;
    private bool _hasArrived;

    public void Set(Vector2 start, Vector2 target, BlockType blockType)
    {
        var way = target - start;
        var side = way.Length() <= 1e-5f ? Vector2.Zero : Vector2.Normalize(new Vector2(-way.Y, way.X)) * _curveFactor;
        if (Chance.Next() < 0.5f) side = -side;
        (_start, _drawBack, _bend, _target) = (start, start - (way / 2) + side, start + (way / 3) + side, target);
        _hasArrived = false;

        var color = ColorOf(blockType);
        foreach (var line in _lineRenderer.AsSpan())
        {
            (line.IsOnScreen, line.PointCount) = (true, Math.Max(2, _linePositionCount));
            if (line.Blend == Blend.Normal) line.Color *= color;
        }

        if (_particleSystem != null)
        {
            (_particleSystem.StartColor, _particleSystem.StaysBehind) = (color, true);
            _particleSystem.Emit(1);
        }

        Do_Update();
    }

    protected override void Do_Update()
    {
        if (_hasArrived) Shrink();
        else Fly();
    }

    private Vector2 PointAt(float way) => QvPuzzleMath.CubicBezier(_start, _drawBack, _bend, _target, way);

    private void Fly()
    {
        float time = Duration > 0 ? MathF.Min(UpdateTime / Duration, 1) : 1;
        float way = _particleMoveCurve.Evaluate(time);
        var head = PointAt(way);
        if (_particleSystem != null)
            foreach (ref var particle in _particleSystem.Live)
                (particle.Position, particle.Remaining) = (head, ((1 - time) * Duration) + _waitEndDelayTime);
        DrawLine(0, way);
        foreach (var rider in _trToMove.AsSpan())
        {
            rider.Position = head;
            rider.Rotation = QvPuzzleMath.Heading(PointAt(way + 0.01f) - PointAt(way - 0.01f)) - 90;
        }

        if (time >= 1) (_hasArrived, UpdateTime) = (true, 0);
    }

    private void Shrink()
    {
        float time = _waitEndDelayTime > 0 ? MathF.Min(UpdateTime / _waitEndDelayTime, 1) : 1;
        DrawLine(time, 1);
        if (time >= 1) DelayHide();
    }

    /// <summary>The head is always the line's last point, so that its picture does not turn round on arrival.</summary>
    private void DrawLine(float from, float to)
    {
        foreach (var line in _lineRenderer.AsSpan())
        {
            var points = line.Points;
            for (int i = 0; i < points.Length; i++) points[i] = PointAt(float.Lerp(from, to, i / (points.Length - 1f)));
        }
    }
}

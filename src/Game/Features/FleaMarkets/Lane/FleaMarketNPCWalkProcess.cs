/*
 * Moves an actor in a line at constant speed by the time passed since the start, so 256 units take
 * 2 seconds at any frame rate.
 */
using System.Numerics;
using QvEngine;
using static Game.Features.FleaMarkets.Lane.FleaMarketNPCBase;

namespace Game.Features.FleaMarkets.Lane;

/// <summary>A straight way to a place. Who stands there already takes no step.</summary>
internal sealed class FleaMarketNPCWalkProcess(FleaMarketNPCBase actor, Vector2 towardPosition, Action? nextAction) : FleaMarketNPCActionProcess(actor, nextAction)
{
    private const float MoveSpeed = 128;
    private const float ReachCheckValue = 1;

    private Vector2 _start;
    private float _seconds;
    private float _time;

    public override void StartProcess()
    {
        _start = Actor.Place;
        var way = towardPosition - _start;
        // Leaves _seconds at 0: the first update then sets the exact place and is done, and
        // EndProcess leaves the animation alone.
        if (way.LengthSquared() <= ReachCheckValue) return;
        _seconds = way.Length() / MoveSpeed;
        Actor.LookAlong(way.X);
        Actor.PlayAnimation(ActType.Walk);
    }

    public override bool UpdateProcess()
    {
        _time += Time.Delta;
        // Ends on the target itself, since the last frame may overshoot.
        Actor.Place = _time < _seconds ? Vector2.Lerp(_start, towardPosition, _time / _seconds) : towardPosition;
        return _time >= _seconds;
    }

    public override void EndProcess()
    {
        if (_seconds > 0) Actor.PlayAnimation(ActType.Idle);
        base.EndProcess();
    }
}

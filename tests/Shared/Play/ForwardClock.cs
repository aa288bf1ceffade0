using Game.Battle.Flow;
using Game.Services.Network;
using Game.Shell;
using QvEngine;

namespace Tests.Shared.Play;

/// <summary>A server's clock that a test can put forward. Battles pass faster than in any hand, so it goes ahead by each of their frames.</summary>
public sealed class ForwardClock : TimeProvider
{
    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(Time.Step);

    public TimeSpan Ahead { get; set; }

    /// <summary>To be called after each frame, in whatever loop a test makes them.</summary>
    public static void Follow()
    {
        if (ServerLink.PassTime is { } pass && GameService.Instance.SceneController is { IsBusy: false } scenes && scenes.GetCurScene() is IngameScene) pass(Frame);
    }

    public void Pass(TimeSpan time) => Ahead += time;

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Ahead;
}

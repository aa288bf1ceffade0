using System.Globalization;
using Game.Battle.Flow;
using Game.Services.Network;
using Game.Shell;
using QvEngine;

namespace Tests.Shared.Play;

/// <summary>
/// A server's clock that a test can put forward. Battles pass faster than in any hand, so it goes ahead by each of their frames.
/// It begins on an ordinary Wednesday: guilds' wars, leagues and feasts stand the same whenever the tests run. <c>TEST_START=2027-02-28T23:50Z</c> tries another moment.
/// </summary>
public sealed class ForwardClock : TimeProvider
{
    private static readonly TimeSpan Frame = TimeSpan.FromSeconds(Time.Step);

    private static readonly TimeSpan Shift =
        DateTimeOffset.Parse(Environment.GetEnvironmentVariable("TEST_START") ?? "2027-01-13T10:00Z", CultureInfo.InvariantCulture) - DateTimeOffset.UtcNow;

    public TimeSpan Ahead { get; set; }

    /// <summary>A minute after the next midnight.</summary>
    public DateTimeOffset NextDay => GetUtcNow().UtcDateTime.Date.AddDays(1).AddMinutes(1);

    /// <summary>To be called after each frame, in whatever loop a test makes them.</summary>
    public static void Follow()
    {
        if (ServerLink.PassTime is { } pass && GameService.Instance.SceneController is { IsBusy: false } scenes && scenes.GetCurScene() is IngameScene) pass(Frame);
    }

    public void Pass(TimeSpan time) => Ahead += time;

    public override DateTimeOffset GetUtcNow() => base.GetUtcNow() + Shift + Ahead;
}

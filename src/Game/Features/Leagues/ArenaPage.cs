using Game.Services;
using Game.Ui.Pages;
using Game.Ui.Widgets;

namespace Game.Features.Leagues;

/// <summary>A page of the arena, which changes when a time has come.</summary>
public abstract class ArenaPage : Page
{
    /// <summary>A time that is over already when it comes is asked for again no sooner: the server may need a moment.</summary>
    private const float SecondsBetweenQuestions = 5;

    public override void Close()
    {
        CancelCalls();
        base.Close();
    }

    protected static string WithTitle(string title, TimeSpan left) => $"{title} {Countdown.Hours(left)}";

    /// <summary>Counts down, and then asks how things stand.</summary>
    protected void Count(Countdown clock, long endMs, Action ask, Func<TimeSpan, string>? write = null) =>
        clock.Begin(Math.Max(endMs, 1), Util.GetTimeMs(endMs) > TimeSpan.Zero ? ask : () => CallLater(SecondsBetweenQuestions, ask), write);

    /// <inheritdoc cref="Count(Countdown, long, Action, Func{TimeSpan, string})"/>
    protected void Count(Countdown clock, long endMs, Action ask, string title) => Count(clock, endMs, ask, left => WithTitle(title, left));

    protected static void Go(Func<Task> way) => _ = ArenaContent.Go(way);
}

using Game.Data;
using Game.Services;
using Game.Services.Texts;
using Game.Ui;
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

    protected static string WithTitle(string title, TimeSpan left) => $"{title} {Countdown.PlainHours(left)}";

    /// <summary>Counts down, and then asks how things stand.</summary>
    protected void Count(Countdown clock, long endMs, Action ask, Func<TimeSpan, string>? write = null) =>
        clock.Begin(Math.Max(endMs, 1), UIUtils.IsValidRestTime(endMs) ? ask : () => CallLater(SecondsBetweenQuestions, () => AskIfSeen(ask)), write ?? Countdown.PlainHours);

    /// <inheritdoc cref="Count(Countdown, long, Action, Func{TimeSpan, string})"/>
    protected void Count(Countdown clock, long endMs, Action ask, string title) => Count(clock, endMs, ask, left => WithTitle(title, left));

    /// <summary>
    /// Asks at midnight too when a league goes on longer: new tries come each day. When it passes while another page lies over this one, that is on
    /// the way back.
    /// </summary>
    protected static void CountDay(Countdown midnight, long endMs, Action ask)
    {
        const long Second = 1000;
        long nextDay = Util.GetNextDayTimeStampMilliseconds();
        if (!midnight.IsRunning && endMs > nextDay + Second) midnight.Begin(nextDay, ask);
    }

    /// <summary>Counts down, and then leaves. A page that comes back too late is open before it goes.</summary>
    protected void CountToClose(Countdown clock, long endMs, string title) => clock.Begin(Math.Max(endMs, 1), CloseNext, left => WithTitle(title, left));

    protected void CloseNext() => CallLater(0, Close);

    /// <summary>Until no battle may begin any more, which is a while before the stage is over.</summary>
    /// <param name="title">What is said in front of the time.</param>
    /// <param name="over">Runs at once when that time has come already.</param>
    internal static void CountBattles(Countdown clock, long endMs, string title, Action over)
    {
        long lastMs = endMs - (long)TopHonorDataManager.GetTopHonerBattleTimeOver().TotalMilliseconds;
        if (!UIUtils.IsValidRestTime(lastMs)) over();
        else clock.Begin(lastMs, over, left => WithTitle(title, left));
    }

    /// <summary>Until the stage is over, when no battle may begin any more: the last ones may still be under way.</summary>
    internal static void CountLastBattles(Countdown clock, long endMs, Action over)
    {
        string text = LocalText.GetString("Top_Honor_Battle_Time_Over");
        clock.Begin(Math.Max(endMs, 1), over, _ => text);
    }

    protected static void Go(Func<Task> way) => _ = ArenaContent.Go(way);

    /// <summary>By now another page may lie over this one. A match that has begun there would count as left, and on the way back the page counts anew.</summary>
    private void AskIfSeen(Action ask)
    {
        if (IsActiveAndEnabled) ask();
    }
}

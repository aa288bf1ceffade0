using System.Collections;
using Game.Services;
using Game.Shell;
using QvApiModels.Event;
using QvEngine;
using QvEngine.Routines;
using QvMetaTable.Defines;

namespace Game.Data;

/// <content>
/// The time spent in the game, which events, missions and passes count: once a minute the server hears that the player is there. Time without
/// the focus does not count.
/// </content>
public sealed partial class EventDataManager
{
    private const float SecondsBetweenTouches = 60;

    private Routine? _coAccessTimeEvent;
    private double? _focusCurTime;
    private double _focusAccumulatedTime;

    /// <summary>The server has counted another stretch of the player's time.</summary>
    public event Action? AccessTimeCounted;

    public bool IsFocusCheck { get; private set; } = true;

    /// <summary>Whether the events are known and the player's minutes count. The start passes over it when the server breaks down.</summary>
    public bool HasBegun { get; private set; }

    public static TimeSpan GetTime(long endTime) => Util.GetTimeMs(endTime);

    public static TimeSpan GetCurrentTime() => TimeSpan.FromMilliseconds(Util.GetCurrentTimeStampMilliseconds());

    /// <summary>
    /// The game's clock, less the time for which the player was away. It stands still while the computer sleeps, and the server does not count that
    /// time either.
    /// </summary>
    public TimeSpan GetCurrentTimeExcludingFocusTime() => TimeSpan.FromSeconds((_focusCurTime ?? Time.UnscaledNow) - _focusAccumulatedTime);

    public void SetFocusCheck(bool isValue)
    {
        if (!HasBegun) return;
        IsFocusCheck = isValue;
        if (isValue && _focusCurTime is { } left) _focusAccumulatedTime += Time.UnscaledNow - left;
        _focusCurTime = isValue ? null : Time.UnscaledNow;
    }

    /// <summary>Tells the server that the player is there. Only it knows whether somebody still counts the minutes.</summary>
    /// <param name="reset">Whether the server counts from now on, and not from the last time.</param>
    public void OnReqEventAccessTimeTouch(bool reset)
    {
        if (!HasBegun) return;
        SetFocusCheck(true);
        GameService.Instance.NetworkHandler.Event.EventAccessTimeTouchAsyncRetryOnFail(reset, _ => AccessTimeCounted?.Invoke());
    }

    /// <summary>The player's minutes count from now on, for all events that run.</summary>
    public void Begin(Action? done) =>
        GameService.Instance.NetworkHandler.Event.EventAccessTimeTouchAsync(true, _ => OnReqGetUserAllEventMissionsAsync(done, true));

    public void RestartAccessTimeRoutine()
    {
        StopRoutine(_coAccessTimeEvent);
        _coAccessTimeEvent = StartRoutine(Co_AccessTimeEvent());
    }

    private void BeginWith(EventInfoResponse events)
    {
        if (events.EventInfo?.Exists(static info => info.EventType == GetEventTypeConvert(EventType.Trade)) == true) LoadEventTradeBadge();
        HasBegun = true;
        SetFocusCheck(true);
    }

    private IEnumerator Co_AccessTimeEvent()
    {
        while (true)
        {
            yield return Wait.RealSeconds(SecondsBetweenTouches);
            if (IsFocusCheck) OnReqEventAccessTimeTouch(false);
        }
    }
}

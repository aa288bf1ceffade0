using System.Numerics;
using QvEngine.Drawing;

namespace QvEngine.Input;

/// <summary>
/// Brings every touch to the object under it, in the frame in which it happens. Of an object and those above it, the nearest that answers
/// a kind of touch gets it; so a label lets its button be pressed, and a button lets its list be dragged.
/// </summary>
public static class TouchDispatcher
{
    /// <summary>Somebody who taps something else at the same place sooner has hardly seen that it is another thing.</summary>
    public const double ChangeSeconds = 1.2;

    /// <summary>How far a finger may slip and still tap.</summary>
    private const float Slip = 12;

    /// <summary>How soon and how near the second tap of a double tap comes.</summary>
    private const double RepeatSeconds = 0.3;
    private const float RepeatReach = 60;

    /// <summary>Somebody who taps again sooner has not looked in between.</summary>
    private const double LookSeconds = 0.5;

    private static bool _enabled = true;
    private static (double At, Vector2 Place) _lastTap = NoTap;
    private static (double Until, Vector2 Place) _repeat;
    private static (double At, Vector2 Place, GameObject? On) _lastClick = NoClick;
    private static double _lastTurn = double.NegativeInfinity;

    /// <summary>Off: no object gets any touch. For a lock that several may ask for there is <see cref="TouchBlock"/>.</summary>
    public static bool Enabled
    {
        get => _enabled;
        set
        {
            _enabled = value;
            if (!value) CancelAll();
        }
    }

    /// <summary>The object that answered the last press, or null when it went to none.</summary>
    public static GameObject? Selected { get; private set; }

    /// <summary>
    /// A window that is not the game's own, such as a store's. While it is there it can be touched whatever the game has locked, since the
    /// game may well wait for its answer. It covers the whole screen.
    /// </summary>
    public static GameObject? ForeignWindow { get; set; }

    /// <summary>When the finger last came down after a rest, wherever that was. What has come since then may not have been looked at.</summary>
    public static double RestedUntil { get; private set; }

    /// <summary>When the finger began to tap on and on where it still does. What has come there since then has not been looked at.</summary>
    public static double TapsSince { get; private set; }

    /// <summary>How long the finger had rested when it came down last; endless when it came from elsewhere.</summary>
    public static double RestBefore { get; private set; } = double.PositiveInfinity;

    private static (double At, Vector2 Place) NoTap => (double.NegativeInfinity, default);

    private static (double At, Vector2 Place, GameObject? On) NoClick => (double.NegativeInfinity, default, null);

    private static bool IsOpen => (_enabled && !TouchBlock.IsAnyOpen) || ForeignWindow != null;

    /// <summary>
    /// What lies where the player tapped last means something else from now on. The second half of a double tap is not meant for that, and a finger that
    /// still rests there clicks nothing when it goes. Where another thing has come in place of what was clicked, the second half is ignored without this:
    /// it is for what stays, such as a row that is filled anew, and for places that answered no tap before.
    /// </summary>
    public static void IgnoreRepeat()
    {
        _repeat = (_lastTap.At + RepeatSeconds, _lastTap.Place);
        foreach (var touch in InputState.Touches) touch.Targets = touch.Targets with { Click = null, Hold = null };
    }

    /// <summary>Whether the finger has just tapped another thing at this place, which has made way for this one.</summary>
    internal static bool HasJustTappedElse(GameObject here, Vector2 place) => !ReferenceEquals(_lastClick.On, here) && FollowsClick(place, ChangeSeconds);

    /// <summary>This object takes touches from now on. A finger that was put down on it too early, and still lies there or moves, counts as well.</summary>
    public static void Welcome(GameObject opened)
    {
        foreach (var touch in InputState.Touches)
        {
            if (!touch.IsUnanswered || !touch.IsDown || !IsOpen) continue;
            var under = HitTest.Top(touch.Start);
            if (under == null || !under.IsWithin(opened)) continue;
            Begin(touch, under);
            touch.Over = HitTest.Top(touch.Position);
        }
    }

    /// <summary>The object that a tap there would click, or null.</summary>
    internal static GameObject? ClickedAt(Vector2 place) => IsOpen ? Answering<ITouchClick>(HitTest.Top(place)) : null;

    internal static void Down(Touch touch)
    {
        double rest = Time.UnscaledNow - _lastTap.At;
        RestBefore = Vector2.Distance(touch.Position, _lastTap.Place) < RepeatReach ? rest : double.PositiveInfinity;
        if (rest >= LookSeconds) RestedUntil = Time.UnscaledNow;
        if (RestBefore >= LookSeconds) TapsSince = Time.UnscaledNow;
        var on = IsOpen ? HitTest.Top(touch.Position) : null;
        if (IsRepeat(touch.Position))
        {
            // It may still become a swipe, or scroll a list.
            Selected = null;
            (touch.Over, touch.IsUnanswered, touch.Targets) = (on, on == null, new TouchTargets { First = on });
        }
        else Begin(touch, on);

        // Now, since a click that sends the text may end in this very frame. Until then the last syllable can be open.
        if (TextEntry.Writer != null && TextEntry.Writer.GameObject != Selected) TextEntry.Writer.Unfocus();
    }

    /// <summary>Once a frame while the touch is down, and once more before it ends.</summary>
    internal static void Stay(Touch touch)
    {
        // A block that spares a touch leaves it its objects.
        if (!IsOpen && touch.Targets.First == null) return;
        if (touch.Delta != default) Move(touch);
        var hold = touch.Targets.Hold;
        if (hold == null || !IsDue(hold, touch)) return;

        // An answered hold is no click any more.
        touch.Targets = touch.Targets with { Hold = null, Click = null };
        Send<ITouchHold>(hold, touch, static (on, touch) => on.OnTouchHold(touch));
    }

    internal static void Up(Touch touch)
    {
        var targets = touch.Targets;
        touch.Targets = default;
        _lastTap = (Time.UnscaledNow, touch.Position);

        // Under a pointer that stands still the wheel may have brought something else.
        if (_lastTurn >= touch.Since) touch.Over = HitTest.Top(touch.Position);
        Send<ITouchPress>(targets.Press, touch, static (on, touch) => on.OnTouchUp(touch));
        if (targets.Drag != null)
        {
            var dragged = targets.Drag;
            Send<ITouchDrop>(Answering<ITouchDrop>(HitTest.Top(touch.Position, dragged)), touch, (on, touch) => on.OnDrop(touch, dragged));
            Send<ITouchDrag>(dragged, touch, static (on, touch) => on.OnDragEnd(touch));
        }
        else if (targets.Click != null && Answering<ITouchClick>(touch.Over) == targets.Click)
        {
            _lastClick = (Time.UnscaledNow, touch.Position, targets.Click);
            Send<ITouchClick>(targets.Click, touch, static (on, touch) => on.OnTouchClick(touch));
        }

        Send<ITouchHover>(targets.Hover, touch, static (on, touch) => on.OnTouchExit(touch));
    }

    /// <summary>Ends a touch without a click or a drop.</summary>
    internal static void Cancel(Touch touch)
    {
        var targets = touch.Targets;
        touch.Targets = default;
        touch.IsUnanswered = false;
        Send<ITouchPress>(targets.Press, touch, static (on, touch) => on.OnTouchUp(touch));
        Send<ITouchDrag>(targets.Drag, touch, static (on, touch) => on.OnDragEnd(touch));
        Send<ITouchHover>(targets.Hover, touch, static (on, touch) => on.OnTouchExit(touch));
    }

    internal static void CancelAll()
    {
        foreach (var touch in InputState.Touches) Cancel(touch);
    }

    internal static void Wheel(Vector2 position, float notches, bool isSideways)
    {
        if (!IsOpen) return;
        _lastTurn = Time.UnscaledNow;
        Send<ITouchWheel, (float Notches, bool IsSideways)>(
            Answering<ITouchWheel>(HitTest.Top(position)), (notches, isSideways), static (on, turn) => on.OnWheel(turn.Notches, turn.IsSideways));
    }

    internal static void Reset()
    {
        (_enabled, Selected, ForeignWindow, _lastTap, _lastClick, _repeat) = (true, null, null, NoTap, NoClick, default);
        (RestedUntil, TapsSince, RestBefore, _lastTurn) = (0, 0, double.PositiveInfinity, double.NegativeInfinity);
    }

    private static bool FollowsClick(Vector2 place, double seconds) =>
        Time.UnscaledNow < _lastClick.At + seconds && Vector2.Distance(place, _lastClick.Place) < RepeatReach;

    /// <summary>Whether this is the second half of a double tap whose first half has changed what lies there.</summary>
    private static bool IsRepeat(Vector2 place) =>
        (Time.UnscaledNow < _repeat.Until && Vector2.Distance(place, _repeat.Place) < RepeatReach) ||
        (FollowsClick(place, RepeatSeconds) && HasMadeWay(_lastClick.On));

    /// <summary>Whether what was clicked last is gone, or lies below something else. If it has only moved, the player goes on with what came after it.</summary>
    private static bool HasMadeWay(GameObject? clicked) =>
        clicked == null || !clicked.ActiveInHierarchy ||
        (clicked.Transform.Contains(_lastClick.Place) && Answering<ITouchClick>(HitTest.Top(_lastClick.Place)) != clicked);

    private static void Begin(Touch touch, GameObject? on)
    {
        touch.Over = on;
        var press = Answering<ITouchPress>(on);
        var click = Answering<ITouchClick>(on);
        var hover = Answering<ITouchHover>(on);
        Selected = press == null ? click : press;
        touch.IsUnanswered = Selected == null;
        touch.Targets = new TouchTargets(on, press, click, Answering<ITouchHold>(on), hover, null, false);
        Send<ITouchHover>(hover, touch, static (on, touch) => on.OnTouchEnter(touch));
        Send<ITouchPress>(press, touch, static (on, touch) => on.OnTouchDown(touch));
    }

    private static void Move(Touch touch)
    {
        touch.Over = HitTest.Top(touch.Position);
        var old = touch.Targets.Hover;
        var hover = Answering<ITouchHover>(touch.Over);
        if (hover != old)
        {
            touch.Targets = touch.Targets with { Hover = hover };
            Send<ITouchHover>(old, touch, static (on, touch) => on.OnTouchExit(touch));
            Send<ITouchHover>(hover, touch, static (on, touch) => on.OnTouchEnter(touch));
        }

        if (!touch.Targets.HasMoved && Vector2.DistanceSquared(touch.Position, touch.Start) > Slip * Slip) BeginDrag(touch);
        Send<ITouchDrag>(touch.Targets.Drag, touch, static (on, touch) => on.OnDrag(touch));
    }

    private static void BeginDrag(Touch touch)
    {
        var (press, click) = (touch.Targets.Press, touch.Targets.Click);
        var drag = FindDragged(touch.Targets.First, touch);

        // What is dragged is not clicked, and a button is let go when the list around it begins to scroll.
        if (drag != null) click = null;
        bool letsGo = drag != null && press != drag;
        touch.Targets = touch.Targets with { Press = letsGo ? null : press, Click = click, Hold = null, Drag = drag, HasMoved = true };
        if (letsGo) Send<ITouchPress>(press, touch, static (on, touch) => on.OnTouchUp(touch));
        Send<ITouchDrag>(drag, touch, static (on, touch) => on.OnDragBegin(touch));
    }

    private static GameObject? FindDragged(GameObject? from, Touch touch)
    {
        for (var here = Answering<ITouchDrag>(from); here != null; here = Answering<ITouchDrag>(here.Parent))
            foreach (var component in here.Components)
                if (component is ITouchDrag drag && component.IsActiveAndEnabled && drag.TakesDrag(touch)) return here;
        return null;
    }

    private static bool IsDue(GameObject hold, Touch touch)
    {
        foreach (var component in hold.Components)
            if (component is ITouchHold asks && Time.UnscaledNow - touch.Since >= asks.HoldSeconds) return true;
        return false;
    }

    /// <summary>The nearest object, from here upwards, with an active component of this kind. Groups that do not react are passed by.</summary>
    private static GameObject? Answering<T>(GameObject? from)
    {
        GameObject? found = null;
        for (var here = from; here != null; here = here.Parent)
        {
            if (here.Get<CanvasGroup>() is { IsShown: true, IsInteractable: false }) found = null;
            else if (found == null && HasActive<T>(here)) found = here;
        }

        return found;
    }

    private static bool HasActive<T>(GameObject here)
    {
        foreach (var component in here.Components)
            if (component is T && component.IsActiveAndEnabled && (component is not TouchTrigger trigger || trigger.Answers<T>())) return true;
        return false;
    }

    private static void Send<T>(GameObject? to, Touch touch, Action<T, Touch> call) => Send<T, Touch>(to, touch, call);

    private static void Send<T, TWhat>(GameObject? to, TWhat what, Action<T, TWhat> call)
    {
        if (to == null) return;
        for (int i = 0; i < to.Components.Length; i++)
        {
            var component = to.Components[i];
            if (!component.IsActiveAndEnabled || component is not T answering) continue;
            try
            {
                call(answering, what);
            }
            catch (Exception error)
            {
                Log.Error(component, typeof(T).Name, error);
            }

            // The answer may have destroyed the object, or the component itself.
            if (to == null) return;
        }
    }
}

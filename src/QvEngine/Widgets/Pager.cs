using System.Numerics;

namespace QvEngine.Widgets;

/// <summary>
/// Pages side by side, of which one at a time stands in the view: it always comes to rest on a whole page. Pages narrower than the view stand
/// in its middle, and their neighbours are seen at its sides.
/// </summary>
public sealed class Pager : ScrollView
{
    private const float ThrowSpeed = 300;
    private const double SecondsBetweenPushes = 0.2;

    private bool _isChanging;

    /// <summary>What the wheel has turned of the next notch. Touchpads and fine wheels tell of small parts.</summary>
    private float _turned;

    /// <summary>How far two fingers on a touchpad have pushed to a side, and when they were last heard of.</summary>
    private (float Notches, double At) _push;

    public Pager() => (Horizontal, Vertical, Rolls) = (true, false, false);

    /// <summary>The player took hold of the pages, or code moves them.</summary>
    public event Action? ChangeStarted;

    /// <summary>It is decided which page comes to rest.</summary>
    public event Action<int>? PageChanged;

    /// <summary>The page stands.</summary>
    public event Action<int>? ChangeEnded;

    /// <summary>From one page to the next. 0 for the width of the view.</summary>
    public float PageWidth { get; set; }

    /// <summary>How long a page takes to its place.</summary>
    public float Seconds { get; set; } = 0.25f;

    /// <summary>The page that stands in the view or is on its way there.</summary>
    public int Current { get; private set; }

    /// <summary>All active children of the content are pages.</summary>
    public int Count
    {
        get
        {
            int count = 0;
            foreach (var page in Content.GameObject.Children)
                if (page.ActiveSelf) count++;
            return count;
        }
    }

    private float Step => PageWidth > 0 ? PageWidth : Transform.Width;

    /// <summary>Moves to a page. The events come even when it stands there already.</summary>
    public void GoTo(int page)
    {
        if (!_isChanging) Begin();
        Current = Math.Clamp(page, 0, Math.Max(0, Count - 1));
        PageChanged?.Invoke(Current);
        GlideTo(new Vector2(Current * Step, 0), Seconds, End);
    }

    public void Next() => GoTo(Current + 1);

    public void Previous() => GoTo(Current - 1);

    /// <summary>Places pages that were added or removed, and shows one of them at once. Nobody is told.</summary>
    public void Arrange(int page = 0)
    {
        int count = 0;
        float edge = MathF.Max(0, (Transform.Width - Step) / 2);
        foreach (var child in Content.GameObject.Children)
            if (child.ActiveSelf) LayoutGroup.Put(child, 0, edge + (count++ * Step) + ((Step - child.Transform.Width) / 2), child.Transform.Width);
        Content.Width = (count * Step) + (2 * edge);
        Current = Math.Clamp(page, 0, Math.Max(0, count - 1));
        _isChanging = false;
        Offset = new Vector2(Current * Step, 0);
    }

    /// <inheritdoc />
    protected internal override void OnStarted()
    {
        if (Count > 0 && !_isChanging) Arrange(Current);
    }

    /// <summary>Whoever comes back finds a whole page.</summary>
    protected internal override void OnHidden()
    {
        base.OnHidden();
        if (_isChanging) Arrange(Current);
    }

    /// <summary>One page for each notch. Those on the way are told of too: some are only made when one comes to them.</summary>
    private protected override void Turn(float notches, bool isSideways)
    {
        if (isSideways)
        {
            Push(notches);
            return;
        }

        int way = -Math.Sign(notches);
        _turned = Math.Sign(_turned) == way ? _turned - notches : -notches;
        for (; MathF.Abs(_turned) >= 1; _turned -= way)
            if (Current + way >= 0 && Current + way < Count) GoTo(Current + way);
    }

    /// <summary>One page for each push: a touchpad tells of many notches, and of more when the fingers have left it.</summary>
    private void Push(float notches)
    {
        float before = Time.UnscaledNow - _push.At < SecondsBetweenPushes ? _push.Notches : 0;
        _push = (before + notches, Time.UnscaledNow);
        int next = Current - Math.Sign(notches);
        if (MathF.Abs(before) < 1 && MathF.Abs(_push.Notches) >= 1 && next >= 0 && next < Count) GoTo(next);
    }

    private protected override void OnHeld()
    {
        if (!_isChanging) Begin();
    }

    private protected override void OnLetGo(Vector2 speed)
    {
        int nearest = (int)MathF.Round(Offset.X / Step);
        bool isThrown = MathF.Abs(speed.X) > ThrowSpeed && nearest == Current;
        GoTo(isThrown ? Current + MathF.Sign(speed.X) : nearest);
    }

    private void Begin()
    {
        _isChanging = true;
        ChangeStarted?.Invoke();
    }

    private void End()
    {
        _isChanging = false;
        ChangeEnded?.Invoke(Current);
    }
}

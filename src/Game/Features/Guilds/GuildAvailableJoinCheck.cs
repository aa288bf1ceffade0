using Game.Ui;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>A key that founds or joins a guild. Who has just left one sees it grey until the time is over, and still gets an answer.</summary>
public sealed class GuildAvailableJoinCheck : ContentViewBase
{
    /// <summary>The server's clock is looked at every second, because a computer that sleeps stops all waits.</summary>
    private const float Look = 1;

    [Bind] private Button _btn;

    private DelayedCall? _waiting;

    /// <summary>Hears whether the player may.</summary>
    [NotInLayout]
    public Action<bool>? ClickEvent { get; set; }

    public string Text
    {
        set => _btn.Text = value;
    }

    public void UpdateView()
    {
        _waiting?.Cancel();
        float left = (float)DataManager.Guild.GetAvailableJointTime().TotalSeconds;
        _btn.LooksEnabled = left <= 0;
        _waiting = left > 0 ? CallLater(MathF.Min(left, Look), UpdateView) : null;
    }

    protected override void OnStarted() => _btn.Clicked += () => ClickEvent?.Invoke(_btn.LooksEnabled);

    protected override void OnHidden() => _waiting?.Cancel();
}

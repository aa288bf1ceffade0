using Game.Ui;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>A key that founds or joins a guild. Who has just left one sees it grey until the time is over, and still gets an answer.</summary>
public sealed class GuildAvailableJoinCheck : ContentViewBase
{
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
        var left = DataManager.Guild.GetAvailableJointTime();
        _btn.LooksEnabled = left <= TimeSpan.Zero;
        _waiting = left > TimeSpan.Zero ? CallLater((float)left.TotalSeconds, UpdateView) : null;
    }

    protected override void OnStarted() => _btn.Clicked += () => ClickEvent?.Invoke(_btn.LooksEnabled);

    protected override void OnHidden() => _waiting?.Cancel();
}

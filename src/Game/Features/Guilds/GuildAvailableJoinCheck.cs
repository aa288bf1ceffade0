using Game.Ui;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>A key that founds or joins a guild. Who has just left one sees it grey until the time is over, and still gets an answer.</summary>
public sealed class GuildAvailableJoinCheck : ContentViewBase
{
    [Bind] private Button _btn;
    [Bind] private Countdown _wait;

    /// <summary>Hears whether the player may.</summary>
    [NotInLayout]
    public Action<bool>? ClickEvent { get; set; }

    public string Text
    {
        set => _btn.Text = value;
    }

    public void UpdateView()
    {
        var left = DataManager.Guild.GetAvailableJointTime();
        _btn.LooksEnabled = left <= TimeSpan.Zero;
        _wait.Begin(_btn.LooksEnabled ? 0 : Countdown.After(left), UpdateView);
    }

    protected override void OnStarted() => _btn.Clicked += () => ClickEvent?.Invoke(_btn.LooksEnabled);
}

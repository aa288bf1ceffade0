using Game.Shell;
using Game.Ui;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Lobby.Outside;

/// <summary>The lights around the tent, as long as a parade is in town.</summary>
public sealed class AdventFx : ContentViewBase
{
    [Bind] private GameObject _goFx;
    [Bind] private Countdown _next;

    /// <summary>What is known may be days old, and a parade is announced only shortly before it comes. So an empty street is asked about.</summary>
    public void UpdateView()
    {
        DataManager.Advent.SetAdventLobbyInProgress();
        Show();
        if (DataManager.Advent.GetAdventLobbyCount() == 0) GameService.Instance.NetworkHandler.InBackground(() => _ = DataManager.Advent.GetLobbyAsync(Show, null));
    }

    private void Show()
    {
        if (this == null) return;
        var advent = DataManager.Advent;
        bool isRunning = advent.GetAdventLobbyCount() > 0;
        long change = isRunning ? advent.GetAdventLobbies().Max(static lobby => lobby.EndAt) : advent.GetStartAdventLobbies().FirstOrDefault()?.StartAt ?? 0;
        _goFx.SetActive(isRunning);
        _next.Begin(UIUtils.IsValidRestTime(change) ? change : 0, UpdateView);
    }
}

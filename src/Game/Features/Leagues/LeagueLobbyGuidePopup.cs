using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>All rules of the league.</summary>
public sealed class LeagueLobbyGuidePopup : Popup
{
    [Bind] private Text _txtTitle;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        UpdateView();
    }

    private void UpdateView() => _txtTitle.Value = LocalText.GetString("League_Lobby_Guide_Title");
}

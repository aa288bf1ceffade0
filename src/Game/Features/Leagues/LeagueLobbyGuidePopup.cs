using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Leagues;

/// <summary>All rules of the league.</summary>
public sealed class LeagueLobbyGuidePopup : Popup
{
    private const int Rules = 10;

    [Bind] private Text _txtTitle;
    [Bind] private Text _txtBody;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        UpdateView();
    }

    private void UpdateView()
    {
        _txtTitle.Value = LocalText.GetString("League_Lobby_Guide_Title");
        _txtBody.Value = string.Join('\n', Enumerable.Range(1, Rules).Select(static number => LocalText.GetString($"League_Lobby_Guide_Body_{number}")));
    }
}

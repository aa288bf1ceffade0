using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Results;

/// <summary>A match that is worth points.</summary>
public abstract class PointResultPopup : MatchResultPopup
{
    [Bind] private Text _txtWinningPoint;
    [Bind] private Button _backBtn;

    protected void ShowPoints(string text) => _txtWinningPoint.Value = text;

    protected override void OnStarted() => _backBtn.Clicked += Leave;

    protected override void Leave() => ResultShow.Leave(this, static scene => scene.ToLobbyContent());
}
